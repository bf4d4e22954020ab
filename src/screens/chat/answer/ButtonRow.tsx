import Box from '@mui/material/Box';
import type { ReactNode } from 'react';

/** Buttons on the person's side of the chat. */
export function ButtonRow({ label, children }: { label: string; children: ReactNode }) {
  return (
    <Box
      role="group"
      aria-label={label}
      sx={{ display: 'flex', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'end', gap: 1 }}
    >
      {children}
    </Box>
  );
}
