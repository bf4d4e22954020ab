import Box from '@mui/material/Box';
import type { ReactNode } from 'react';
import { SelectField, type SelectFieldProps } from '@/screens/admin/frames/browse/SelectField';

/** A `SelectField` that shrinks to share its line. */
export function Picker<Value extends string>(props: SelectFieldProps<Value>) {
  return <SelectField {...props} sx={{ flex: '1 1 105px', minWidth: 0, maxWidth: 260 }} />;
}

/** A page's filters, which share one line also on a phone. */
export function PickerRow({ children }: { children: ReactNode }) {
  return (
    <Box sx={{ display: 'flex', flex: '1 1 340px', gap: 1, maxWidth: 620, minWidth: 0, marginBlock: 0.5 }}>
      {children}
    </Box>
  );
}
