import type { UserRecord } from '../records/user';

/** How many chats a person has had. */
export const chatsOf = (user: Pick<UserRecord, 'dialogueCounter'>): number => user.dialogueCounter ?? 0;

/** A person's experience points. */
export const experienceOf = (user: Pick<UserRecord, 'engagementCounter'>): number =>
  Math.max(user.engagementCounter ?? 0, 0);
