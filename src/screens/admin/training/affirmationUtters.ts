/** The bot's utterance classes that affirm or compliment. */
export const AFFIRMATION_UTTERS = [
  'utter_inform_advice',
  'utter_compliment_accomplishments',
  'utter_compliment_short',
  'utter_affirm_challenge',
  'utter_affirm_disappointment',
  'utter_affirm_indicator',
  'utter_affirm_rapport_extended',
  'utter_affirm_activity',
  'utter_affirm_intention',
  'utter_affirm_assessment',
];
