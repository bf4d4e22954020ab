import Typography from '@mui/material/Typography';
import type { ReactNode, RefCallback } from 'react';

interface Props {
  ref?: RefCallback<HTMLElement>;
  hidden?: boolean;
  children: ReactNode;
}

/** Tips between the bubbles, under their caption. A screen reader finds them, but is not interrupted by them. */
export function TipsStrip({ ref, hidden, children }: Props) {
  return (
    <div ref={ref} hidden={hidden} aria-live="off">
      <Typography variant="body2" color="textSecondary" sx={{ marginBottom: 0.5, fontWeight: 600 }}>
        Tips
      </Typography>
      {children}
    </div>
  );
}
