import Typography from '@mui/material/Typography';
import type { ReactNode } from 'react';

/** Tips between the bubbles, under their caption. A screen reader finds them, but is not interrupted by them. */
export function TipsStrip({ hidden, children }: { hidden?: boolean; children: ReactNode }) {
  return (
    <div hidden={hidden} aria-live="off">
      <Typography variant="body2" color="textSecondary" sx={{ marginBottom: 0.5, fontWeight: 600 }}>
        Tips
      </Typography>
      {children}
    </div>
  );
}
