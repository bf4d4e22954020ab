import { ANY_TOPIC, type Intent } from '@cloud/agents/parser/createParser';
import { sentimentClassOf } from '@cloud/agents/parser/sentimentClassOf';
import { lines } from './line';
import { TOPICS } from './topics';

/** By the prefix of its intents: a sentiment class, and the class of the lines that acknowledge it. */
const KINDS = {
  inform_sentiment: ['inform_positive_short', 'utter_compliment_short'],
  inform_accomplishment: ['inform_positive_long', 'utter_compliment_accomplishments'],
  inform_indicator: ['inform_neutral_short', 'utter_affirm_indicator'],
  inform_conclusions: ['inform_neutral_long', 'utter_affirm_rapport_extended'],
  inform_challenge: ['inform_negative_short', 'utter_affirm_challenge'],
  inform_failurereason: ['inform_negative_long', 'utter_affirm_disappointment'],
  inform_activity: ['inform_intention_short', 'utter_affirm_activity'],
  inform_intention: ['inform_intention_long', 'utter_affirm_intention'],
  question_conclusions: ['question', 'utter_inform_advice'],
  request_consulting: ['chat', 'utter_inform_advice'],
} as const;
type Kind = keyof typeof KINDS;

const EVERYDAY_EXAMPLES: Record<Kind, string[]> = {
  inform_sentiment: ['great', 'I feel good', 'pretty happy', 'not bad'],
  inform_accomplishment: ['I finished something important today', 'It went better than I expected'],
  inform_indicator: ['work', 'the usual', 'yes', 'no', 'maybe'],
  inform_conclusions: ['It depends on how the morning goes', 'I noticed that it is the same every week'],
  inform_challenge: ['not great', 'terrible', 'it is hard', 'meh'],
  inform_failurereason: ['I did not get to what I planned', 'Everything went wrong from the start'],
  inform_activity: ['I will try', 'I should start'],
  inform_intention: ['I will take one step today', 'I want to finish my main task'],
  question_conclusions: ['What should I do?', 'Why is that?'],
  request_consulting: ['I need some advice', 'Please help me with this'],
};

function intent(kind: Kind, path: string, title: string, examples: string[], response?: string): Intent {
  const [sentiment, responseClass] = KINDS[kind];
  const name = `${kind}_${path}`;
  return {
    intent: name,
    class: name,
    sentiment,
    description: `${title}: ${kind.split('_')[1]} (${sentiment})`,
    intentTitle: title,
    active: true,
    tenses: ['default', 'future', 'past'],
    examples,
    responses: response ? [response] : [],
    responseUtterances: [responseClass],
  };
}

export const INTENTS = [
  ...(Object.keys(KINDS) as Kind[]).map((kind) =>
    intent(kind, ANY_TOPIC, 'Everyday', EVERYDAY_EXAMPLES[kind]),
  ),
  ...Object.entries(TOPICS).flatMap(([path, topic]) => {
    const { title, challenges, failure } = topic;
    const words = topic.words.split(' ').filter((word) => !challenges.includes(word));
    const complaints = words.filter((word) => sentimentClassOf(word) === 'inform_negative_short');
    return [
      intent(
        'inform_indicator',
        path,
        title,
        words.filter((word) => !complaints.includes(word)),
      ),
      intent('inform_challenge', path, title, [...challenges, ...complaints], failure[1]),
      intent('inform_conclusions', path, title, ...topic.observation),
      intent('inform_failurereason', path, title, ...failure),
      intent('inform_accomplishment', path, title, ...topic.success),
      intent('inform_intention', path, title, ...topic.intention),
      intent('question_conclusions', path, title, ...topic.question),
    ];
  }),
];

export const TOPIC_FOLLOW_UPS = Object.entries(TOPICS).flatMap(([path, { followUp }]) =>
  lines(
    'utter_ask_habit_insight',
    {
      leadership: ['asIntent'],
      category: ['asIntent'],
      intents: [`inform_challenge_${path}`, `inform_failurereason_${path}`],
    },
    [followUp, 'A difficulty gets smaller when you look at one part of it closely.'],
  ),
);
