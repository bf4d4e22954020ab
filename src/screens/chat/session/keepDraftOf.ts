import { keepDraft, readDraft } from '@/core/data/drafts';
import type { Chat } from './Chat';
import { hasEnded } from './chatView';

/** Keeps the half-written answer on the device for as long as the dialogue runs, and brings back an earlier visit's. */
export function keepDraftOf(chat: Chat, dialogueId: string): void {
  const subject = `chat/${dialogueId}`;
  const { user, draft } = chat.getState();
  if (!draft) chat.setState({ draft: readDraft(user.uid, subject) ?? '' });

  chat.lifetime.hold('draft', () =>
    chat.subscribe((state, before) => {
      if (state.draft && hasEnded(state.dialogue)) return chat.setState({ draft: '' });
      if (state.draft !== before.draft) keepDraft(user.uid, subject, state.draft || undefined);
    }),
  );
}
