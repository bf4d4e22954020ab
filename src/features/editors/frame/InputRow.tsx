import Box from '@mui/material/Box';
import Stack from '@mui/material/Stack';
import Typography from '@mui/material/Typography';
import type { ReactNode } from 'react';

interface Props {
  label: ReactNode;
  /** For a label that is only a number. */
  isNarrow?: boolean;
  children: ReactNode;
}

/** Inputs of a dialog, with a label at their left. On a phone it stands above them. */
export function InputRow({ label, isNarrow, children }: Props) {
  return (
    <Box sx={{ display: 'flex', flexWrap: 'wrap', alignItems: 'baseline', gap: 1 }}>
      <Typography variant="body2" sx={{ flex: isNarrow ? '0 0 20px' : '1 1 140px' }}>
        {label}
      </Typography>
      <Stack sx={{ flex: isNarrow ? 1 : '3 1 240px', minWidth: 0, gap: 1.5 }}>{children}</Stack>
    </Box>
  );
}
