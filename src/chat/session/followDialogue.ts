/*
 * Mirrors the dialogue and its messages from the database into the chat's state through two
 * listeners. Each runs in keepListening, which notes a failure in `failing` and listens again
 * after 1200 ms; the next confirmed data clears that note. Data that is not yet confirmed may come
 * from the device.
 */
import { orderBy, query, watch, watchAll, where } from '@/core/data/gateway/database';
import { toChatMessage } from '../transcript/ChatMessage';
import type { Chat, ChatState } from './Chat';
import { takeAnswerSoon } from './pace';

const LISTEN_AGAIN_MS = 1200;

/**
 * Writes only on a change, so that a run of confirmed snapshots does not produce a new `failing`
 * object each time.
 */
export function noteFailing(chat: Chat, what: keyof ChatState['failing'], fails: boolean): void {
  const { failing } = chat.getState();
  if (Boolean(failing[what]) !== fails) chat.setState({ failing: { ...failing, [what]: fails } });
}

/** Keeps the dialogue and its messages current for as long as the chat is open. */
export function followDialogue(chat: Chat, id: string): void {
  const { gateway } = chat;

  keepListening(chat, 'dialogue', (fail) =>
    watch(
      gateway.dialogue(id),
      (record, confirmed) => {
        // An unconfirmed absence may mean only that the device lacks the record, so it is passed
        // over; a confirmed one counts as a failure and leads to another try.
        if (!record) return confirmed ? fail(new Error('The dialogue is missing.')) : undefined;
        if (confirmed) noteFailing(chat, 'dialogue', false);
        chat.setState({ dialogue: { ...record, id }, dialogueConfirmed: confirmed });
      },
      fail,
    ),
  );

  const conversation = query(
    gateway.messages(),
    where('userId', '==', chat.getState().user.uid),
    where('dialogueId', '==', id),
    where('messageFilter', '==', 'bot'),
    orderBy('createdAt'),
  );
  keepListening(chat, 'messages', (fail) =>
    watchAll(
      conversation,
      (rows, confirmed) => {
        const { messages, messagesConfirmed } = chat.getState();
        if (confirmed) noteFailing(chat, 'messages', false);
        // A listener that starts again speaks first from the device, which may hold less than we have shown.
        if (!confirmed && rows.length < messages.length) return;
        // Goes by count: a message edited in place, 3 rows before and 3 after, does not call
        // takeAnswerSoon.
        if (rows.length !== messages.length) takeAnswerSoon(chat);
        // `messagesConfirmed` stays true once set, even if a restarted listener answers from the
        // device first.
        chat.setState({
          messages: rows.map(toChatMessage),
          messagesConfirmed: messagesConfirmed || confirmed,
        });
      },
      fail,
    ),
  );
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
