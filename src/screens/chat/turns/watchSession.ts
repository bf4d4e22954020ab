import { resetsSoFar } from '../session/agentLine';
import type { Chat, Dialogue } from '../session/Chat';
import { hasEnded } from '../session/chatView';

/** Returns a test of whether the session still runs: this visit, a later one or another tab may end it meanwhile. */
export function watchSession(chat: Chat, dialogue: Dialogue): () => boolean {
  const resets = resetsSoFar(dialogue);
  const isEndedElsewhere = () => !hasEnded(dialogue) && hasEnded(chat.getState().dialogue);
  return () => resetsSoFar(dialogue) === resets && !isEndedElsewhere();
}
