import Button from '@mui/material/Button';
import type { ReactNode } from 'react';

/** Stands on the right, where a chat shows the person's own words. */
export function PageAnswer({ onClick, children }: { onClick(): void; children: ReactNode }) {
  return (
    <Button size="large" onClick={() => onClick()} sx={{ alignSelf: 'end', marginLeft: 'auto' }}>
      {children}
    </Button>
  );
}
