/*
 * Wraps its children in a count of the session user's `newMessages` that concern one content,
 * taking 0 where there is no such list.
 */
import type { ReactNode } from 'react';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import { UnreadCount } from '@/core/widgets/status/UnreadCount';

/** Counts the person's unread notices about one content. */
export function UnreadBadge({ contentId, children }: { contentId: string; children?: ReactNode }) {
  const unread = useSessionUser().newMessages?.filter((entry) => entry?.contentId === contentId).length;
  return <UnreadCount count={unread ?? 0}>{children}</UnreadCount>;
}
