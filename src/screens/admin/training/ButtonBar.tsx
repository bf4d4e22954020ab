import Box from '@mui/material/Box';
import type { ReactNode } from 'react';

/** Buttons and small fields side by side, on as many lines as they need. */
export function ButtonBar({ isAtEnd, children }: { isAtEnd?: boolean; children: ReactNode }) {
  const justifyContent = isAtEnd ? 'end' : 'start';
  return (
    <Box
      sx={{
        display: 'flex',
        flexWrap: 'wrap',
        alignItems: 'center',
        justifyContent,
        gap: 1,
        marginBlock: 1.5,
      }}
    >
      {children}
    </Box>
  );
}
