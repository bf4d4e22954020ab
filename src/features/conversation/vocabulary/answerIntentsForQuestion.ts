import { swapIntentPrefix } from './intentName';

type Kind = 'indicator' | 'activity' | 'sentiment' | 'challenge';

/** The kinds of answer that a class of questions follows up; some differ by the mood that the question is for. */
const FOLLOWED_UP: Record<string, { any: Kind[]; negative?: Kind[]; positive?: Kind[] }> = {
  utter_ask_activity: { any: ['activity'] },
  utter_ask_awareness: { any: ['indicator', 'activity'] },
  utter_ask_priorities: { any: ['indicator', 'activity'] },
  utter_ask_preparation: { any: ['indicator', 'activity'] },
  utter_ask_goal_habit: { any: ['indicator', 'activity', 'challenge'] },
  utter_ask_rapport_extended: {
    any: ['indicator', 'activity'],
    negative: ['indicator', 'challenge'],
    positive: ['indicator', 'sentiment'],
  },
  utter_ask_improvement: {
    any: ['activity'],
    negative: ['indicator', 'challenge', 'activity'],
    positive: ['activity', 'sentiment'],
  },
  utter_ask_achievement: { any: ['sentiment'], positive: ['indicator', 'sentiment'] },
  utter_ask_highlight: { any: ['sentiment'], positive: ['indicator', 'sentiment'] },
  utter_ask_habit_insight: { any: ['indicator', 'activity'], negative: ['indicator', 'challenge'] },
  utter_ask_expectation: { any: ['challenge', 'indicator', 'activity'] },
  utter_ask_challenges: { any: ['challenge'] },
};

/** The intents that a question about `baseIntent` stores as those which it follows up. */
export function answerIntentsForQuestion(baseIntent: string, utteranceClass: string, mood = 'default') {
  if (baseIntent.length <= 3) return [];
  const row = FOLLOWED_UP[utteranceClass];
  const byMood = mood === 'negative' || mood === 'positive' ? row?.[mood] : undefined;
  return (byMood ?? row?.any ?? ['indicator']).map((kind) => swapIntentPrefix(`inform_${kind}`, baseIntent));
}
