/** Which buttons stand under a question. */

import { cutText } from '@/core/data/cutText';
import type { UserRecord } from '@/core/data/records/user';
import type { Tab } from '../session/Chat';
import type { ChatMessage } from '../transcript/ChatMessage';

/**
 * Counts the characters of a title, without the ' ...' that is added after a cut.
 */
const LONGEST_LABEL = 19;
const GUIDED_QUESTIONS = ['utter_ask_quiz', 'utter_ask_improvement', 'utter_ask_preparation'];
/** What only the person can know, or is no question. */
const NOTHING_TO_TELL =
  /ask_(progress|(goal_)?assessment|highlight|habit_insight|challenge|rapport|achievement|mindset|feedback|reflection)|_check|_cta|utter_inform_openchat/;
const NOTHING_TO_SKIP = /_check|utter_inform_openchat/;

/**
 * Mentoring counts as wanted unless it is explicitly false, so a user without any features has it.
 */
export const wantsMentoring = ({ features }: UserRecord): boolean => features?.mentormode !== false;

/** A direct example is sent at once; any other is a beginning, for the answer field. */
export function exampleAnswers(question: ChatMessage | undefined, user: UserRecord) {
  const buttons = question?.isCoach && wantsMentoring(user) ? (question.buttons ?? []) : [];
  return buttons
    .filter(({ title, payload }) => title.length > 2 && payload.length > 2 && !payload.startsWith('/'))
    .map(({ title, payload }) => {
      // Sent unseen, a direct example must say exactly what its button says: the same payload, and
      // a title short enough to show whole. 19 characters still pass, 20 do not.
      const isDirect = payload === title && title.length <= LONGEST_LABEL;
      // A title that has dots already is neither cut nor given more.
      const label = isDirect || title.includes('...') ? title : `${cutText(title, LONGEST_LABEL)} ...`;
      return { label, payload, isDirect };
    });
}

export type QuickAction = 'How can I ...?' | 'Guide me' | 'Tell me' | 'Continue coaching' | 'Skip';

export function quickActions(question: ChatMessage | undefined, tab: Tab, user: UserRecord): QuickAction[] {
  // The last class counts. Without one this is '', which rules out help but still allows 'Skip' in
  // the Coach tab.
  const utteranceClass = question?.utteranceClass.at(-1) ?? '';
  const mayHelp = wantsMentoring(user) && utteranceClass.length > 1;
  const mayGuide = mayHelp && tab === 'Coach' && GUIDED_QUESTIONS.includes(utteranceClass);
  // The order here is the order of the buttons. 'Guide me' and 'Tell me' exclude each other:
  // 'utter_ask_quiz' brings the first in the Coach tab and the second in the Mentor tab, where
  // `mayGuide` is false.
  const offers: [QuickAction, boolean][] = [
    ['How can I ...?', tab === 'Mentor'],
    ['Guide me', mayGuide],
    ['Tell me', mayHelp && !mayGuide && !NOTHING_TO_TELL.test(utteranceClass)],
    ['Continue coaching', tab === 'Mentor'],
    ['Skip', tab === 'Coach' && !NOTHING_TO_SKIP.test(utteranceClass)],
  ];
  return offers.filter(([, isOffered]) => isOffered).map(([action]) => action);
}
