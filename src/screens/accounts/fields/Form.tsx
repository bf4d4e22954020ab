import Stack from '@mui/material/Stack';
import type { ReactNode } from 'react';

/** A column of fields that Enter submits. The forms check their fields themselves, in their own words. */
export function Form({ onSubmit, children }: { onSubmit(): unknown; children: ReactNode }) {
  return (
    <Stack
      component="form"
      noValidate
      sx={{ gap: 1.5 }}
      onSubmit={(event) => {
        event.preventDefault();
        onSubmit();
      }}
    >
      {children}
    </Stack>
  );
}
