/*
 * Builds the intents the bot can recognise, and the follow-up questions for difficulties, from
 * tables of topics and advice. Everyday phrases, topics, advice and drafts all pass through one
 * builder, which names the intent and lays the staff's notes and training over the defaults. A
 * topic's single words are first sorted by sentiment, so that each lands in a fitting intent.
 */
import { ANY_TOPIC, type Intent } from '@cloud/agents/parser/createParser';
import { sentimentClassOf } from '@cloud/agents/parser/sentimentClassOf';
import { SENTIMENT_INTENT_PREFIXES } from '@/features/conversation/vocabulary/sentimentClasses';
import { ADVICE, EVERYDAY_QUESTIONS } from './advice';
import { INTENT_TRAINING, TOPIC_NOTES } from './intentTraining';
import { lines } from './line';
import { TOPICS } from './topics';

/** By sentiment class, the class of the lines that acknowledge it. */
const ACKNOWLEDGED_BY: Record<Kind, string> = {
  inform_positive_short: 'utter_compliment_short',
  inform_positive_long: 'utter_compliment_accomplishments',
  inform_neutral_short: 'utter_affirm_indicator',
  inform_neutral_long: 'utter_affirm_rapport_extended',
  inform_negative_short: 'utter_affirm_challenge',
  inform_negative_long: 'utter_affirm_disappointment',
  inform_intention_short: 'utter_affirm_activity',
  inform_intention_long: 'utter_affirm_intention',
  question: 'utter_inform_advice',
  chat: 'utter_inform_advice',
};
/**
 * Taken from the prefix table, so a sentiment class added there fails the type check until both
 * records keyed by Kind have an entry for it.
 */
type Kind = keyof typeof SENTIMENT_INTENT_PREFIXES;

/**
 * Splits at a bar or a line break and drops the spaces around it: 'a | b' gives 'a' and 'b'.
 * Without the trim, a text that opens with a line break would yield an empty first question.
 */
const questionsIn = (text: string) => text.trim().split(/\s*[|\n]\s*/);

const EVERYDAY_EXAMPLES: Record<Kind, string[]> = {
  inform_positive_short: ['great', 'I feel good', 'pretty happy', 'not bad'],
  inform_positive_long: ['I finished something important today', 'It went better than I expected'],
  inform_neutral_short: ['work', 'the usual', 'yes', 'no', 'maybe'],
  inform_neutral_long: ['It depends on how the morning goes', 'I noticed that it is the same every week'],
  inform_negative_short: ['not great', 'terrible', 'it is hard', 'meh'],
  inform_negative_long: ['I did not get to what I planned', 'Everything went wrong from the start'],
  inform_intention_short: ['I will try', 'I should start'],
  inform_intention_long: ['I will take one step today', 'I want to finish my main task'],
  question: questionsIn(EVERYDAY_QUESTIONS),
  chat: ['I need some advice', 'Please help me with this'],
};

/**
 * Examples and response are separate parameters so that a topic's pair of both can be spread
 * straight into the call. Without a response the intent gets an empty list, not a list holding
 * undefined.
 */
function intent(sentiment: Kind, path: string, title: string, examples: string[], response?: string): Intent {
  const prefix = SENTIMENT_INTENT_PREFIXES[sentiment];
  // No separator is added, so the prefix must end in its own underscore. The result is also the
  // key into INTENT_TRAINING, where a name that differs slightly finds nothing and adds nothing.
  const name = prefix + path;
  // Later spreads win: notes, shared by all intents of a path, override the defaults, and
  // training, meant for one name, overrides both.
  return {
    intent: name,
    class: name,
    sentiment,
    description: `${title}: ${prefix.split('_')[1]} (${sentiment})`,
    intentTitle: title,
    active: true,
    tenses: ['default', 'future', 'past'],
    examples,
    responses: response ? [response] : [],
    responseUtterances: [ACKNOWLEDGED_BY[sentiment]],
    ...TOPIC_NOTES[path],
    ...INTENT_TRAINING[name],
  };
}

/** Not switched on yet. */
const DRAFTS = [
  intent(
    'inform_negative_long',
    'life_money',
    'Money',
    ['The bills worry me every month'],
    'Money worries are hard to put down.',
  ),
  intent('inform_neutral_short', 'life_money', 'Money', ['rent', 'savings']),
  intent('inform_positive_long', 'life_home', 'Home', ['I finished tidying the whole flat']),
];

/**
 * A topic gives six intents, and up to nine with praise, step and request. Drafts are switched off
 * here because the builder sets active to true. Names must stay unique, since botDocuments.ts uses
 * them as paths and a later duplicate would replace the earlier one.
 */
export const INTENTS = [
  ...(Object.keys(ACKNOWLEDGED_BY) as Kind[]).map((kind) =>
    intent(kind, ANY_TOPIC, 'Everyday', EVERYDAY_EXAMPLES[kind]),
  ),
  ...Object.entries(TOPICS).flatMap(([path, topic]) => {
    const { title, challenges, failure } = topic;
    // Words already listed as challenges are taken out first, or they would appear twice among the
    // short negative examples.
    const words = topic.words.split(' ').filter((word) => !challenges.includes(word));
    // With words 'a b c', challenge 'b' and 'c' classed as negative, the neutral intent gets 'a'
    // and the negative one 'b' and 'c'.
    const complaints = words.filter((word) => sentimentClassOf(word) === 'inform_negative_short');
    return [
      intent(
        'inform_neutral_short',
        path,
        title,
        words.filter((word) => !complaints.includes(word)),
      ),
      intent('inform_negative_short', path, title, [...challenges, ...complaints], failure[1]),
      intent('inform_neutral_long', path, title, ...topic.observation),
      intent('inform_negative_long', path, title, ...failure),
      intent('inform_positive_long', path, title, ...topic.success),
      intent('inform_intention_long', path, title, topic.intention),
      ...(topic.praise ? [intent('inform_positive_short', path, title, ...topic.praise)] : []),
      ...(topic.step ? [intent('inform_intention_short', path, title, topic.step)] : []),
      ...(topic.request ? [intent('chat', path, title, ...topic.request)] : []),
    ];
  }),
  ...Object.entries(ADVICE).map(([path, { title, questions, answer }]) =>
    intent('question', path, title, questionsIn(questions), answer),
  ),
  ...DRAFTS.map((draft) => ({ ...draft, active: false })),
];

/**
 * Short and long difficulties of a topic share one follow-up. Both intent names are spelled out
 * here, so a changed prefix in the sentiment table has to be repeated in them.
 */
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
