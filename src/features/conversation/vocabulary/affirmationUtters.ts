/** The bot's utterance classes that affirm, compliment or advise, each with its label. */
export const AFFIRMATION_UTTER_LABELS: Record<string, string> = {
  utter_inform_advice: 'Answer Question/Tips',
  utter_compliment_accomplishments: 'Congratulate on achievements',
  utter_compliment_short: 'Compliment on positivity',
  utter_affirm_challenge: 'Understand challenge',
  utter_affirm_disappointment: 'Empathy on failure/disappointment',
  utter_affirm_indicator: 'Short indicator',
  utter_affirm_rapport_extended: 'Provide extra conclusion',
  utter_affirm_activity: 'Understand activity',
  utter_affirm_intention: 'Understand goal/intention',
  utter_affirm_assessment: 'utter_affirm_assessment',
};

/**
 * Derived from the labels, so a class added there joins this list by itself, in the order in which
 * the labels are written. The type is `string[]`, so the compiler does not notice a misspelt class
 * name.
 */
export const AFFIRMATION_UTTERS = Object.keys(AFFIRMATION_UTTER_LABELS);
