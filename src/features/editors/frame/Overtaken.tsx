/*
 * Draws the notice about overtaken values in a box that is rendered even when there are none,
 * since screen readers announce an alert more reliably when content enters an existing element;
 * the `:empty` rule keeps the unused box without border and spacing.
 */
import Box from '@mui/material/Box';
import Typography from '@mui/material/Typography';
import type { ReactNode } from 'react';

/** Shows the values that somebody else has stored under an open dialog. */
export function Overtaken({ children }: { children: ReactNode[] }) {
  return (
    <Box
      role="alert"
      sx={{ '&:not(:empty)': { marginBlock: 1, paddingTop: 1, borderTop: 1, borderColor: 'hairline' } }}
    >
      {children.length > 0 && (
        <>
          <Typography variant="body2">Somebody has changed this in the meantime. It is now:</Typography>
          <Box sx={{ maxHeight: '25dvh', overflowY: 'auto' }}>{children}</Box>
          <Typography variant="body2">Save again to replace it with yours, or cancel to leave it.</Typography>
        </>
      )}
    </Box>
  );
}
