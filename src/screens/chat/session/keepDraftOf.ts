import { keepDraft, readDraft } from '@/core/data/drafts';
import type { Chat, ChatState } from './Chat';
import { hasEnded } from './chatView';

/** What the device must not lose. A page can go at any moment, also while an answer is on its way into the database. */
const textOf = ({ draft, sending }: ChatState) => draft || sending;

/** The page before this one went after its answer was stored, but before it knew. */
const isSaid = ({ draft, messages }: ChatState) =>
  messages.findLast(({ isCoach }) => !isCoach)?.text.join('') === draft;

/** Keeps the half-written answer on the device for as long as the dialogue runs, and brings back an earlier visit's. */
export function keepDraftOf(chat: Chat, dialogueId: string): void {
  const subject = `chat/${dialogueId}`;
  const { user, draft } = chat.getState();
  if (!draft) chat.setState({ draft: readDraft(user.uid, subject) ?? '' });

  chat.lifetime.hold('draft', () =>
    chat.subscribe((state, before) => {
      const isOver = hasEnded(state.dialogue) || (before.messages.length === 0 && isSaid(state));
      if (state.draft && isOver) return chat.setState({ draft: '' });
      if (textOf(state) !== textOf(before)) keepDraft(user.uid, subject, textOf(state) || undefined);
    }),
  );
}
