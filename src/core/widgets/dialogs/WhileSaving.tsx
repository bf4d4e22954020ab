import Box from '@mui/material/Box';
import type { ReactNode } from 'react';

/** A dialog's content. While it is saved it takes no input, which the closing of the dialog would throw away. */
export function WhileSaving({ busy, children }: { busy: boolean | undefined; children: ReactNode }) {
  return (
    <Box
      inert={busy}
      sx={{
        display: 'contents',
        // Only a wait that one notices is shown.
        '&[inert] > *': { opacity: 0.6, transition: 'opacity 0.3s 1s' },
      }}
    >
      {children}
    </Box>
  );
}
