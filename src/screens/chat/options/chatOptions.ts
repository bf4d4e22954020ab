import { chatsOf } from '@/core/data/user/counters';
import { isInDanger } from '@/features/conversation/distress';
import type { ChatState } from '../session/Chat';
import { awaitsFirstAnswer, chatView, isQuestionOpen } from '../session/chatView';

const LAST_CHAT_WITH_TUTORIAL = 4;

export type ChatOption =
  | 'Skip Question'
  | 'Build Response'
  | 'Next Question'
  | 'Mentoring & Tips'
  | 'Show Results'
  | 'Open Settings'
  | 'Show Insights'
  | 'Open Tutorial';

/** The menu is for a question of a session that has begun. In danger there is none to skip, and no end to choose. */
export const offersOptions = (state: ChatState): boolean =>
  ['conversation', 'rating'].includes(chatView(state)) &&
  isQuestionOpen(state) &&
  !awaitsFirstAnswer(state) &&
  !isInDanger(state.messages);

/** The first is the nearest to the thumb. */
export function chatOptions({
  dialogue,
  tab,
  user,
}: Pick<ChatState, 'dialogue' | 'tab' | 'user'>): ChatOption[] {
  return [
    'Skip Question',
    ...(dialogue?.contentSelection?.length ? (['Build Response'] as const) : []),
    tab === 'Mentor' ? 'Next Question' : 'Mentoring & Tips',
    'Show Results',
    'Open Settings',
    chatsOf(user) > LAST_CHAT_WITH_TUTORIAL ? 'Show Insights' : 'Open Tutorial',
  ];
}
