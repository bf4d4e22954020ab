/** The classes of the question that opens a round. The app answers them with faces or a slider. */
export const OPENING_CLASSES = [
  'utter_ask_energy_level',
  'utter_ask_satisfaction_level',
  'utter_ask_assessment',
  'utter_ask_progress',
];

export const OPEN_CHAT_CLASS = 'utter_inform_openchat';
export const COMMITMENT_CLASS = 'utter_ask_goal_habit';
/** The second try, when the first answer was no commitment. */
export const SMALLER_COMMITMENT_CLASS = 'utter_ask_goal_smaller';

/** Asks for more where harm may be behind the words. */
export const CARE_CLASS = 'utter_ask_rapport_care';

/** How the day's promise went. The lines quote it as {promise}. */
export const PROMISE_CLASS = 'utter_ask_goal_assessment';

/** The agenda has no step of their own for these. They compete with its deepening question. */
export const FURTHER_DEEPENING_CLASSES = [
  'utter_ask_achievement',
  'utter_ask_expectation',
  'utter_ask_priority',
  'utter_ask_priorities',
];

/** What a round works through after its opening, in this order, each with the classes of its questions. */
const STEPS = {
  mindset: ['utter_ask_mindset'],
  awareness: ['utter_ask_awareness', 'utter_ask_reflection_topic'],
  activity: ['utter_ask_activity', 'utter_ask_quiz', PROMISE_CLASS],
  deepening: [
    'utter_ask_preparation',
    'utter_ask_challenges',
    'utter_ask_improvement',
    'utter_ask_highlight',
    ...FURTHER_DEEPENING_CLASSES,
  ],
  commitment: [COMMITMENT_CLASS],
  feedback: ['utter_ask_feedback'],
  end: ['utter_goodbye'],
};

/** A line of any of these may follow up an answer whose intent it names. */
export const FOLLOW_UP_CLASSES = [
  'utter_ask_rapport_extended',
  'utter_ask_habit_insight',
  ...STEPS.deepening,
];

/** One that is answered in words, unlike a remark or a rating. */
export const isOpenQuestion = (utteranceClass = '') =>
  /^utter_(recommend_advice_)?ask_/.test(utteranceClass) && !OPENING_CLASSES.includes(utteranceClass);

export type Step = keyof typeof STEPS;
export const STEP_ORDER = Object.keys(STEPS) as Step[];

/** The step that the latest round has come to, from the classes of all that the coach has said. */
export function stepReached(classes: string[]): Step | 'opening' | 'openChat' | undefined {
  for (const name of classes.toReversed()) {
    if (OPENING_CLASSES.includes(name)) return 'opening';
    if (name === OPEN_CHAT_CLASS) return 'openChat';
    const step = STEP_ORDER.find((candidate) => STEPS[candidate].includes(name));
    if (step) return step;
  }
  return undefined;
}
