/** A person's side of a written exchange with the coaches of a team, or ("default") with the service. */

import type { FirebaseGateway } from '@/core/data/gateway/createGateway';
import {
  arrayRemove,
  documentIn,
  limit,
  orderBy,
  query,
  serverTimestamp,
  set,
  update,
  type WithId,
  where,
} from '@/core/data/gateway/database';
import { fitList } from '@/core/data/gateway/fitList';
import { inBackground } from '@/core/data/inBackground';
import type { DialogueRecord } from '@/core/data/records/dialogue';
import type { SessionUser } from '@/core/data/records/user';
import { notifyUser } from '@/core/data/user/notifyUser';
import { nextMessage } from '@/features/conversation/nextMessage';

const SERVICE = 'default';
const NO_TOPIC = 'Messages and Notes';

/** `groupId` is always among the partners, or a conversation begun with it would never be found again. */
export function newestConversation(gateway: FirebaseGateway, user: SessionUser, groupId: string) {
  return query(
    gateway.dialogues(),
    where('userId', '==', user.uid),
    where('dialogueType', '==', 'SUPPORT'),
    where('coachId', 'in', fitList([...new Set([SERVICE, groupId, ...(user.groups ?? [])])])),
    orderBy('createdAt', 'desc'),
    limit(1),
  );
}

export const messagesOf = (gateway: FirebaseGateway, { id, userId }: WithId<DialogueRecord>) =>
  query(
    gateway.messages(),
    where('userId', '==', userId),
    where('dialogueId', '==', id),
    orderBy('createdAt'),
  );

interface Request {
  text: string;
  groupId: string;
  /** Without one that is still open, the text begins a new one. */
  conversation?: WithId<DialogueRecord>;
}

/** Stores the text and alerts the service. */
export async function sendSupportMessage(
  gateway: FirebaseGateway,
  user: SessionUser,
  { text, groupId, conversation }: Request,
): Promise<void> {
  const open = conversation?.dialogueEnded ? undefined : conversation;
  const dialogue = documentIn(gateway.dialogues(), open?.id);
  const username = user.username?.split('/')[0] || 'User';
  const place = { userId: user.uid, dialogueId: dialogue.id, groupId };
  const say = (words: string, fields: { isCoach: boolean; username?: string; addFollowUp?: false }) =>
    set(nextMessage(gateway), { ...place, ...fields, text: [words], createdAt: serverTimestamp() });

  // Single writes, since one batch would give all messages the same time. They leave the device in order.
  const writes = open
    ? [say(text, { isCoach: false, username })]
    : [
        set(dialogue, newConversation(user, groupId, username, text)),
        say('How can we help you?', { isCoach: true, addFollowUp: false }),
        ...[NO_TOPIC, text].map((words) => say(words, { isCoach: false, username, addFollowUp: false })),
      ];
  const { written } = notifyUser(
    gateway,
    { uid: SERVICE, username: open ? 'Customer Support' : 'User Service', emailNotifications: 'daily' },
    {
      context: text,
      comment: open?.title ?? NO_TOPIC,
      senderName: username,
      inAppMessage: { type: 'SUPPORT', coachId: SERVICE, ...place },
    },
  );
  inBackground(gateway, written, 'notifyUser');
  await Promise.all(writes);
}

const newConversation = (user: SessionUser, groupId: string, username: string, askHelp: string) =>
  ({
    userId: user.uid,
    coachId: groupId,
    dialogueType: 'SUPPORT',
    phase: 'created',
    title: NO_TOPIC,
    askHelp,
    username,
    createdAt: serverTimestamp(),
    currentCategory: user.currentCategory ?? '',
    currentLeadershipQuality: user.currentLeadershipQuality ?? '',
    todaysLeadershipQuality: user.todaysLeadershipQuality ?? '',
  }) as const;

export async function markAsRead(
  gateway: FirebaseGateway,
  user: SessionUser,
  dialogueId: string,
): Promise<void> {
  const unread = user.newMessages?.filter((entry) => entry.dialogueId === dialogueId) ?? [];
  if (unread.length > 0) await update(gateway.user(user.uid), { newMessages: arrayRemove(...unread) });
}
