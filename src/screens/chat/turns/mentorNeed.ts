import type { ChatState } from '../session/Chat';

const CALLS_FOR_MENTOR = ['request_consulting', 'question', 'request_help', 'reason_ignorance'];

/** The tab that the agent's reading of an answer calls for, and a moment to celebrate. The last intent decides. */
export function mentorNeed(
  intents: string[],
  failureToo = false,
): Partial<Pick<ChatState, 'tab' | 'moment'>> {
  const calls = failureToo ? [...CALLS_FOR_MENTOR, 'inform_failure'] : CALLS_FOR_MENTOR;
  const need: ReturnType<typeof mentorNeed> = {};
  for (const intent of intents.filter(({ length }) => length > 1)) {
    need.tab = calls.some((call) => intent.includes(call)) ? 'Mentor' : 'Coach';
    if (need.tab === 'Mentor' || intent.includes('inform_intention')) continue;
    if (intent.includes('inform_accomplishment')) need.moment = 'accomplishment';
    else if (intent.includes('inform_sentiment')) need.moment = 'happiness';
  }
  return need;
}
