/**
 * Names the kinds of answer the parser knows and ties them to descriptions and to intent names.
 * The wording that both description tables share stands once and is spread into each, so an edit
 * there changes both, while chat is worded separately in each. The prefix table uses the same
 * class keys, except that inform_measurement has a description and no prefix. The functions on
 * intent names work from the list of prefixes drawn from that table.
 */
const PLAIN_ANSWERS = {
  inform_positive_short: 'A positive response or sentiment that should lead to a follow-up question.',
  inform_positive_long: 'Information about an accomplishment or intention with description. NO follow-up.',
  inform_neutral_short: 'An indication about a topic or goal is provided and requires a follow-up question',
  inform_neutral_long: 'A conclusion about a topic is provided. NO follow-up.',
  inform_negative_short: 'A negative response or sentiment that requires a follow-up question.',
  inform_negative_long: 'A failure reason is provided. NO follow-up.',
};

/** The kinds of answer that the parser tells apart. */
export const SENTIMENT_DESCRIPTIONS: Record<string, string> = {
  ...PLAIN_ANSWERS,
  inform_intention_short: 'An action described that requires a follow-up question.',
  inform_intention_long: 'A goal or intention is defined.',
  question: 'A general question was asked.',
  chat: 'A request for consultation was given to the AI.',
  inform_measurement: 'Any numbers and dates.',
};

/** The statistics explain fewer classes, and one in other words. */
export const INTENT_CLASS_DESCRIPTIONS: Record<string, string> = {
  ...PLAIN_ANSWERS,
  chat: 'A question was asked.',
};

/** How the names of a class's intents begin. */
export const SENTIMENT_INTENT_PREFIXES = {
  inform_positive_short: 'inform_sentiment_',
  inform_positive_long: 'inform_accomplishment_',
  inform_neutral_short: 'inform_indicator_',
  inform_neutral_long: 'inform_conclusions_',
  inform_negative_short: 'inform_challenge_',
  inform_negative_long: 'inform_failurereason_',
  inform_intention_short: 'inform_activity_',
  inform_intention_long: 'inform_intention_',
  question: 'question_conclusions_',
  chat: 'request_consulting_',
} as const;

/**
 * Follows the order of the table, and so do the names from correspondingIntents. A prefix has to
 * be two words, each with its underscore, because intentPath drops just that much:
 * "inform_challenge_sleep" leaves "sleep".
 */
export const INTENT_PREFIXES: string[] = Object.values(SENTIMENT_INTENT_PREFIXES);
