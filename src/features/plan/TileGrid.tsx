import Box from '@mui/material/Box';
import type { ReactNode } from 'react';

/** Wide tiles: one a row on phones, else two, and one that is left over takes the whole row. */
export function TileGrid({ children }: { children: ReactNode }) {
  return (
    <Box sx={{ display: 'flex', flexWrap: 'wrap', gap: 1.5, '& > *': { flex: '1 1 max(260px, 40%)' } }}>
      {children}
    </Box>
  );
}
