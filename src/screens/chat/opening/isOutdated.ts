import { SESSION_KINDS } from '@/core/data/records/dialogue';
import { freshSession, sessionStatus } from '@/features/diary/sessionStatus';
import { sessionWindowStart } from '@/features/diary/sessionWindows';
import type { ChatState } from '../session/Chat';
import { awaitsFirstAnswer, chatView } from '../session/chatView';

/** Nothing was answered, and the next session is due: a phone may keep the evening's greeting open until the morning. */
export function isOutdated(state: ChatState): boolean {
  const { dialogue, dialog, draft, user } = state;
  const isUntouched =
    ['intro', 'rating'].includes(chatView(state)) && awaitsFirstAnswer(state) && !dialog && !draft;
  const timing = sessionStatus(user);
  const due = SESSION_KINDS.find((kind) => timing[`${kind}InTimeRange`]);
  if (!isUntouched || !dialogue?.createdAt || !due) return false;
  const goesOn = dialogue.id === user.currentDialogue && freshSession(user);
  return !goesOn && dialogue.createdAt.toDate() < sessionWindowStart(due, user);
}
