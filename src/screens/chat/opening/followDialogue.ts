import { query, startAt, type WithId, watch, watchAll } from '@/core/data/gateway/database';
import type { MessageRecord } from '@/core/data/records/message';
import type { Timestamp } from '@/core/data/records/Timestamp';
import { transcriptQuery } from '@/features/conversation/transcriptQuery';
import type { Chat, ChatState } from '../session/Chat';
import { hasEnded } from '../session/chatView';
import { breakSilence, takeAnswerSoon } from '../session/pace';
import { type ChatMessage, toChatMessage, unanswered } from '../transcript/ChatMessage';

const LISTEN_AGAIN_MS = 1200;
const LIVE_MESSAGES = 20;

export function noteFailing(chat: Chat, what: keyof ChatState['failing'], fails: boolean): void {
  const { failing } = chat.getState();
  if (Boolean(failing[what]) !== fails) chat.setState({ failing: { ...failing, [what]: fails } });
}

/** The database also reports a mere confirmation; that must not redraw the conversation while the coach types. */
const unlessSame = <T>(known: T, heard: T) =>
  JSON.stringify(known) === JSON.stringify(heard) ? known : heard;

/** Keeps the dialogue and its messages current for as long as the chat is open. */
export function followDialogue(chat: Chat, id: string): void {
  const { gateway } = chat;
  let hasHeardEnd = hasEnded(chat.getState().dialogue);

  keepListening(chat, 'dialogue', (fail) =>
    watch(
      gateway.dialogue(id),
      (record, confirmed) => {
        if (!record) return confirmed ? fail(new Error('The dialogue is missing.')) : undefined;
        if (confirmed) noteFailing(chat, 'dialogue', false);
        // An end shows at once. On a slow device the echo of an earlier write may still come after it.
        if (hasEnded(chat.getState().dialogue) && !hasHeardEnd && !hasEnded(record)) return;
        hasHeardEnd = hasEnded(record);
        const dialogue = unlessSame(chat.getState().dialogue, { ...record, id });
        chat.setState({ dialogue, dialogueConfirmed: confirmed });
      },
      fail,
    ),
  );
  followMessages(chat, id, []);
}

/**
 * The database client walks through all rows of a listener for each change. So in a long chat only the newest
 * messages stay live, from the time `since` on; the `settled` ones before them are kept as they were last seen.
 */
function followMessages(chat: Chat, dialogueId: string, settled: ChatMessage[], since?: Timestamp) {
  const newest = query(
    transcriptQuery(chat.gateway, chat.getState().user.uid, dialogueId),
    // Not a filter: that would leave out the messages whose server time is still to come.
    ...(since ? [startAt(since)] : []),
  );
  const settledIds = new Set(settled.map(({ uid }) => uid));
  let lastRows: WithId<MessageRecord>[] | undefined;

  function receive(rows: WithId<MessageRecord>[], confirmed: boolean) {
    const live = rows.filter(({ id }) => !settledIds.has(id)).map(toChatMessage);
    const before = chat.getState();
    const messages = rows === lastRows ? before.messages : [...settled, ...live];
    // A listener that starts again speaks first from the device, which may hold less than we have shown.
    if (!confirmed && messages.length < before.messages.length) return;
    lastRows = rows;
    if (messages.length !== before.messages.length) takeAnswerSoon(chat);
    const missed = before.missed && !messages.at(-1)?.isCoach;
    chat.setState({ messages, missed, messagesConfirmed: before.messagesConfirmed || confirmed });
    if (unanswered(messages)[0]?.uid !== unanswered(before.messages)[0]?.uid) breakSilence(chat);
    if (!confirmed) return;

    noteFailing(chat, 'messages', false);
    if (live.length <= 2 * LIVE_MESSAGES) return;
    followMessages(
      chat,
      dialogueId,
      messages.slice(0, -LIVE_MESSAGES),
      messages.at(-LIVE_MESSAGES)?.createdAt,
    );
  }

  keepListening(chat, 'messages', (fail) => watchAll(newest, receive, fail));
}

function keepListening(
  chat: Chat,
  name: 'dialogue' | 'messages',
  listen: (fail: (error: Error) => void) => () => void,
) {
  function fail(error: Error) {
    console.warn(`Lost the chat's ${name}`, error);
    noteFailing(chat, name, true);
    chat.lifetime.after(name, LISTEN_AGAIN_MS, () => keepListening(chat, name, listen));
  }
  chat.lifetime.hold(name, () => listen(fail));
}
