import type { InAppMessage, UserRecord } from '@/core/data/records/user';

/** The person's unread entries that agree with `wanted`: those of a type, a team or a conversation. */
export const unreadOf = ({ newMessages }: UserRecord, wanted: InAppMessage): InAppMessage[] =>
  (newMessages ?? []).filter((entry) =>
    Object.entries(wanted).every(([field, value]) => entry?.[field as keyof InAppMessage] === value),
  );

/** What a screen reader says for a control with a badge. */
export const spokenName = ({ label, unread }: { label: string; unread: number }): string =>
  unread > 0 ? `${label}, ${unread} unread` : label;
