/** A written exchange between a person and the coaches of a team, or the service: its queries and deeds. */

import { cutText } from '@/core/data/cutText';
import type { FirebaseGateway } from '@/core/data/gateway/createGateway';
import {
  arrayRemove,
  batch,
  deleteField,
  documentIn,
  getKnown,
  limit,
  orderBy,
  query,
  serverTimestamp,
  set,
  update,
  type WithId,
  where,
} from '@/core/data/gateway/database';
import { inBackground } from '@/core/data/inBackground';
import { isDocumentId } from '@/core/data/isDocumentId';
import type { DialogueRecord } from '@/core/data/records/dialogue';
import type { Person } from '@/core/data/records/user';
import { asText } from '@/core/data/storedText';
import { textsIn } from '@/core/data/storedValues';
import { cutName, displayName } from '@/core/data/user/names';
import { notifyUser } from '@/core/data/user/notifyUser';
import { teamsOf } from '@/core/data/user/teamsOf';
import { nextMessage } from '@/features/conversation/nextMessage';
import { isAnonymous } from '../teams/clientName';
import { unreadOf } from '../unread';
import { SERVICE, type Told, toOwners, toService, writesAsCoach } from './sides';

export type Conversation = WithId<DialogueRecord>;

const NO_TOPIC = 'Messages and Notes';
/** The messages have the whole texts. An inbox loads these, so the rules keep them short. */
const LONGEST_TITLE = 200;
const LONGEST_QUESTION = 2000;
const ENDED = { phase: 'session_ended', dialogueEnded: true } as const;

export const newestConversation = (gateway: FirebaseGateway, userId: string, keys: string[]) =>
  query(
    gateway.dialogues(),
    where('userId', '==', userId),
    where('dialogueType', '==', 'SUPPORT'),
    where('coachId', 'in', keys),
    orderBy('createdAt', 'desc'),
    limit(1),
  );

export const messagesOf = (gateway: FirebaseGateway, { id, userId }: Conversation) =>
  query(
    gateway.messages(),
    where('userId', '==', userId),
    where('dialogueId', '==', id),
    orderBy('createdAt'),
  );

/** The team that a conversation with this `coachId` is held with; none where it is the service. */
export const teamOf = (gateway: FirebaseGateway, coachId: string | undefined) =>
  coachId !== SERVICE && isDocumentId(coachId) ? gateway.group(coachId) : undefined;

/** What the screen that writes knows. */
export interface Setting {
  /** The screen's key, which goes into messages and unread entries: a team's code, "default" or "Latest". */
  groupId: string;
  /** The record of the conversation's user. */
  user?: Person;
}

interface Request extends Setting {
  question?: string;
  topic?: string;
}

/** Begins a conversation under the key `groupId`: the writer's own, or as a coach that of `user`. */
export async function createSupportDialogue(
  gateway: FirebaseGateway,
  writer: Person,
  { groupId, user, question, topic }: Request,
): Promise<void> {
  const userId = user?.uid ?? writer.uid;
  const asCoach = writesAsCoach(writer, userId);
  const askHelp = question?.trim() || 'Please help me';
  const title = topic?.trim() || NO_TOPIC;
  const username = cutName(user?.username) || (!asCoach && displayName(writer.username)) || 'user';
  const senderName = asCoach ? writer.username : username;
  const dialogue = documentIn(gateway.dialogues());
  const place = { userId, groupId, dialogueId: dialogue.id };
  const say = (words: string, author: Author) =>
    set(nextMessage(gateway), { ...message(place, author, words), addFollowUp: false });

  // Single writes, since one batch would give all messages the same time. They leave the device in order.
  const writes = [
    set(dialogue, {
      userId,
      coachId: groupId,
      dialogueType: 'SUPPORT',
      phase: 'created',
      title: cutText(title, LONGEST_TITLE),
      askHelp: cutText(askHelp, LONGEST_QUESTION),
      username,
      createdAt: serverTimestamp(),
      currentCategory: writer.currentCategory ?? '',
      currentLeadershipQuality: writer.currentLeadershipQuality ?? '',
      todaysLeadershipQuality: writer.todaysLeadershipQuality ?? '',
    }),
    asCoach ? undefined : say('How can we help you?', { isCoach: true }),
    ...[title, askHelp].map((words) => say(words, authorOf(writer, userId, senderName))),
  ];
  tell(gateway, writer, { place, coachId: groupId, user, title, words: askHelp, senderName });
  await Promise.all(writes);
}

interface Reply extends Setting {
  conversation: Conversation;
  text: string;
  /** From the chat box, which leaves the conversation's record as it is. */
  inPassing?: boolean;
}

/** Stores the text, which brings the conversation to the top of the active ones, and tells the other side. */
export async function sendSupportMessage(
  gateway: FirebaseGateway,
  writer: Person,
  { conversation, text, inPassing, groupId, user }: Reply,
): Promise<void> {
  const words = text.trim();
  if (!words) return;
  const { id: dialogueId, userId, coachId } = conversation;
  const title = asText(conversation.title) || NO_TOPIC;
  const place = { userId, groupId, dialogueId };
  const senderName = displayName(writer.username) || 'User';
  const said = message(place, authorOf(writer, userId, senderName), words);

  const stored = batch(gateway, (writes) => {
    if (inPassing) return writes.set(nextMessage(gateway), said);
    writes.set(nextMessage(gateway), { ...said, addFollowUp: false });
    writes.update(gateway.dialogue(dialogueId), {
      createdAt: serverTimestamp(),
      phase: 'created',
      dialogueEnded: deleteField(),
    });
  });
  const serviceName = inPassing ? 'Customer Support' : undefined;
  tell(gateway, writer, { place, coachId, user, title, words, senderName, serviceName });
  await stored;
}

export const archiveDialogue = (gateway: FirebaseGateway, dialogueId: string) =>
  batch(gateway, (writes) => {
    writes.update(gateway.dialogue(dialogueId), ENDED);
    writes.merge(gateway.dialoguePostprocess(dialogueId, 'dialogueEnded'), ENDED);
  });

export async function markAsRead(
  gateway: FirebaseGateway,
  reader: Person,
  dialogueId: string,
): Promise<void> {
  const unread = unreadOf(reader, { dialogueId });
  if (unread.length > 0) await update(gateway.user(reader.uid), { newMessages: arrayRemove(...unread) });
}

type Place = Record<'userId' | 'groupId' | 'dialogueId', string>;
type Author = { isCoach: boolean; coachId?: string; username?: string };

const authorOf = (writer: Person, userId: string, username: string | undefined): Author =>
  writesAsCoach(writer, userId)
    ? { isCoach: true, coachId: writer.uid, username }
    : { isCoach: false, username };

const message = (place: Place, author: Author, words: string) => ({
  ...place,
  ...author,
  text: [words],
  createdAt: serverTimestamp(),
});

interface News extends Omit<Setting, 'groupId'> {
  place: Place;
  /** Of the conversation. */
  coachId: string | undefined;
  title: string;
  words: string;
  senderName?: string;
  serviceName?: string;
}

/**
 * Follows the message at once, so that without a connection both wait on the device. The owners of a team are told
 * by the team's record, whichever screen the person writes on.
 */
function tell(gateway: FirebaseGateway, writer: Person, news: News) {
  const { place, coachId, user, title, words, senderName, serviceName } = news;
  const uid = place.userId;

  async function notify(receivers: Told[], signedBy = senderName, groupId = place.groupId) {
    const alerts = receivers.map((each) =>
      notifyUser(gateway, each.receiver, {
        context: words,
        comment: title,
        senderName: signedBy,
        inAppMessage: { type: 'SUPPORT', coachId: each.coachId, ...place, groupId },
      }),
    );
    await Promise.all(alerts.map(({ written }) => written));
  }

  async function notifyUserSide() {
    // The record of somebody who has left the team is refused. The unread entry still reaches them.
    const record = user ?? (await getKnown(gateway.user(uid)).catch(() => undefined));
    await notify([{ receiver: { ...record, uid }, coachId: writer.uid }]);
  }

  async function notifyCoachSide() {
    const team = teamOf(gateway, coachId);
    const owners = team ? toOwners(writer, textsIn((await getKnown(team))?.owner)) : [];
    if (owners.length === 0) return notify([toService(serviceName)]);
    // Coaches see no full name of an anonymous member, nor of somebody who has left.
    const isNamed = !isAnonymous(writer) && teamsOf(writer).includes(asText(coachId));
    // Their mark stands on the tab of the team.
    await notify(owners, isNamed ? senderName : '', coachId);
  }

  const told = writesAsCoach(writer, uid) ? notifyUserSide() : notifyCoachSide();
  inBackground(gateway, told, 'notifyUser');
}
