/** What each sentiment class of an intent means, and whether the bot follows it up. */
export const INTENT_CLASS_DESCRIPTIONS: Record<string, string> = {
  inform_positive_short: 'A positive response or sentiment that should lead to a follow-up question.',
  inform_positive_long: 'Information about an accomplishment or intention with description. NO follow-up.',
  inform_neutral_short: 'An indication about a topic or goal is provided and requires a follow-up question',
  inform_neutral_long: 'A conclusion about a topic is provided. NO follow-up.',
  inform_negative_short: 'A negative response or sentiment that requires a follow-up question.',
  inform_negative_long: 'A failure reason is provided. NO follow-up.',
  chat: 'A question was asked.',
};
