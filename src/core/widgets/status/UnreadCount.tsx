import Badge from '@mui/material/Badge';
import type { ReactNode } from 'react';

const IN_LINE = { alignItems: 'center', gap: 0.75, '& > span': { position: 'static', transform: 'none' } };

/** A red count after a label. At the label's corner a tab would clip it, and a card's edge run through it. */
export function UnreadCount({ count, children }: { count: number; children?: ReactNode }) {
  if (count === 0) return children;
  return (
    <Badge color="error" badgeContent={count} slotProps={{ badge: { 'aria-hidden': false } }} sx={IN_LINE}>
      {children}{' '}
    </Badge>
  );
}
