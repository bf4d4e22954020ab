import { stripValueVariant } from '@/core/data/catalogue/lookups';
import { batch, documentIn, type Fields, serverTimestamp, type Writes } from '@/core/data/gateway/database';
import { isKeptOnDevice } from '@/core/data/gateway/keptOnDevice';
import { inBackground } from '@/core/data/inBackground';
import type { MessageRecord } from '@/core/data/records/message';
import { nextMessage } from '@/features/conversation/nextMessage';
import type { Chat, Dialogue } from '../session/Chat';
import { addUnheard, dropUnheard, type UnheardAnswer, unheardIn } from '../session/unheard';

type Said = Partial<Fields<MessageRecord>> & Pick<MessageRecord, 'isCoach' | 'text'>;

/** One batch that the conversation does not wait for: it shows at once, and offline it waits on the device. */
export const write = ({ gateway }: Chat, collect: (writes: Writes) => void): void =>
  inBackground(gateway, batch(gateway, collect), 'chat');

/** The same for what a turn hangs on. Tells whether the device has kept it: a full one does not. */
export function writeTurn({ gateway }: Chat, collect: (writes: Writes) => void): Promise<boolean> {
  const written = batch(gateway, collect);
  inBackground(gateway, written, 'chat');
  return isKeptOnDevice(gateway, written);
}

interface Answer extends Pick<UnheardAnswer, 'tell'> {
  text: string;
  /** For the person's request that is none of their own words. */
  utteranceClass?: string;
  /** What goes back into the field when the answer is not kept; the turn is then theirs again. */
  typed: string;
}

/** Stores the person's answer, for `tellUnheard`. What `alongside` writes stands or falls with it. */
export async function writeAnswer(
  chat: Chat,
  dialogue: Dialogue,
  { text, utteranceClass, typed, tell }: Answer,
  alongside: (writes: Writes, messageId: string) => void,
): Promise<boolean> {
  const said = { isCoach: false, text: [text] };
  let uid = '';
  chat.setState({ sending: typed });
  const isKept = await writeTurn(chat, (writes) => {
    uid = addMessage(chat, writes, dialogue, { ...said, utteranceClass });
    addUnheard(dialogue.id, {
      message: { uid, ...said, utteranceClass: utteranceClass ? [utteranceClass] : [] },
      tell,
    });
    alongside(writes, uid);
  });
  if (!isKept) {
    dropUnheard(dialogue.id, ({ message }) => message.uid === uid);
    chat.setState({ draft: typed, takesAnswer: true });
  }
  chat.setState({ sending: undefined });
  return isKept;
}

/**
 * The coach's reply to the first unheard answer. Those that were written since are filed anew behind it, or it would seem
 * to reply to them too. Tells whether the device has kept it all.
 */
export async function writeReply(
  chat: Chat,
  dialogue: Dialogue,
  collect: (writes: Writes) => void,
): Promise<boolean> {
  const [answer, ...later] = unheardIn(dialogue.id);
  const filed = new Map(later.map((each) => [each, each.message]));
  const isKept = await writeTurn(chat, (writes) => {
    collect(writes);
    for (const each of later) {
      const { uid, text, utteranceClass } = each.message;
      writes.remove(chat.gateway.message(uid));
      const said = { isCoach: false, text, utteranceClass: utteranceClass[0] };
      each.message = { ...each.message, uid: addMessage(chat, writes, dialogue, said) };
    }
  });
  if (later.length > 0) chat.setState(({ firstUnheard = answer?.message.uid }) => ({ firstUnheard }));
  if (!isKept) for (const [each, message] of filed) each.message = message;
  return isKept;
}

export const timezoneOf = (chat: Chat): string => chat.getState().user.timezone || 'UTC';

/** Returns the id of the new message. */
export function addMessage(chat: Chat, writes: Writes, dialogue: Dialogue, said: Said): string {
  const message = nextMessage(chat.gateway);
  writes.set(message, {
    userId: dialogue.userId,
    dialogueId: dialogue.id,
    createdAt: serverTimestamp(),
    messageFilter: 'bot',
    timezone: timezoneOf(chat),
    ...said,
  });
  return message.id;
}

/** The experience point that an answer earns. */
export function addPoint(chat: Chat, writes: Writes, dialogue: Dialogue, messageId: string, words: string) {
  const { currentCategory, currentLeadershipQuality } = chat.getState().user;
  writes.set(documentIn(chat.gateway.insightsEngagement(), messageId), {
    points: 1,
    type: 'chat',
    userId: dialogue.userId,
    createdAt: serverTimestamp(),
    leadership_category: currentCategory,
    leadership_quality: [stripValueVariant(currentLeadershipQuality ?? '')],
    dialogueId: dialogue.id,
    messageId,
    message: [words],
  });
}

/**
 * The same for an answer that got its reply. An answer that is told again may have its point already, so it is a write of
 * its own: the reply must not be refused with it.
 */
export const givePoint = (chat: Chat, dialogue: Dialogue, messageId: string, words: string): void =>
  write(chat, (writes) => addPoint(chat, writes, dialogue, messageId, words));

/** The coach's reply in a running session, filed under the person's modules. */
export function addCoachTurn(
  chat: Chat,
  writes: Writes,
  dialogue: Dialogue,
  { text, utteranceClass, buttons }: { text: string[] } & Pick<MessageRecord, 'utteranceClass' | 'buttons'>,
) {
  if (text.length === 0) return;
  const { currentCategory, currentLeadershipQuality, todaysLeadershipQuality } = chat.getState().user;
  const modules = [currentLeadershipQuality, todaysLeadershipQuality].flatMap((module) => module || []);
  addMessage(chat, writes, dialogue, {
    isCoach: true,
    // Stored turns have always ended each sentence with a blank.
    text: text.map((sentence) => `${sentence} `),
    utteranceClass,
    buttons,
    leadership_category: currentCategory,
    leadership_quality: stripValueVariant(modules),
  });
}
