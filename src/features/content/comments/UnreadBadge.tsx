import Badge from '@mui/material/Badge';
import type { ReactNode } from 'react';
import { useSessionUser } from '@/core/data/session/useSessionUser';

/** Counts the person's unread notices about one content. */
export function UnreadBadge({ contentId, children }: { contentId: string; children?: ReactNode }) {
  const unread = useSessionUser().newMessages?.filter((entry) => entry?.contentId === contentId).length;
  if (!unread) return children;
  return (
    <Badge badgeContent={unread} color="error" sx={{ paddingRight: 1.25 }}>
      {children}
    </Badge>
  );
}
