/**
 * Holds what is known about the classes of the bot's lines: the wording for authors in one table,
 * and several lists that group or order the class names for different uses. The table and the
 * lists are joined only by the class name, a plain string, so a misspelt name still compiles. A
 * class may stand in a list without an entry in the table, as utter_ask_task does, or in more than
 * one list, as utter_ask_goal_habit does. classTitle looks a class up in the table and falls back
 * to the class name, so it can be given a class from either place.
 */
export interface UtteranceClassInfo {
  /**
   * Shown to authors as the first half of a title, and left out for the classes that carry a
   * label. It does not decide which list a class belongs to: utter_ask_mindset reads "Lead
   * Question" here and still stands in RESPONSE_QUESTION_UTTERS. Changing the type of an entry
   * therefore changes its title only, and the lists have to be edited separately.
   */
  type?: 'Lead Question' | 'Response Question';
  /**
   * The short second half of a title. It need not resemble the class: utter_ask_quiz is called
   * "Power Question", and utter_ask_habit_insight "Background/Context". Code that has to recognise
   * a class should compare the key of the table, since this text is wording for people and may be
   * changed freely.
   */
  name?: string;
  /**
   * A longer explanation of when a line of this class fits, which classTitle leaves out. In the
   * table it comes together with type and name, so an entry has either all three or only a label.
   * The interface marks every field as optional and doesn't enforce that, so a new entry has to
   * keep to it by itself.
   */
  description?: string;
  /** A class that is no coaching question has this in place of the other three. */
  label?: string;
}

/** What authors are told about the classes of the bot's lines. */
export const UTTERANCE_CLASS_INFO: Record<string, UtteranceClassInfo> = {
  utter_ask_mindset: {
    type: 'Lead Question',
    name: 'Mindset',
    description: "A general question that is asking about a general daily status 'e.g. What's up?'",
  },
  utter_ask_awareness: {
    type: 'Lead Question',
    name: 'Awareness/Thoughts',
    description: 'DAILY reflective question on awareness and new insights related to module',
  },
  utter_ask_activity: {
    type: 'Lead Question',
    name: 'Tasks/Activities',
    description: 'DAILY activity question on upcoming or previous activities related to module',
  },
  utter_ask_quiz: {
    type: 'Lead Question',
    name: 'Power Question',
    description: 'Any ONCE-A-WHILE big question related to module',
  },
  utter_ask_rapport_extended: {
    type: 'Response Question',
    name: 'Clarification',
    description: 'Simple question that looks deeper into the user response related to the user topic',
  },
  utter_ask_preparation: {
    type: 'Response Question',
    name: 'Preparation',
    description: "Next steps that help to get open tasks done related to the user's topic",
  },
  utter_ask_improvement: {
    type: 'Response Question',
    name: 'Improvements',
    description: "What improvement activity is needed from the user's perspective related to the user topic",
  },
  utter_ask_highlight: {
    type: 'Response Question',
    name: 'Highlights',
    description: "What was a related highlight related to the user's topic",
  },
  utter_ask_priorities: {
    type: 'Response Question',
    name: 'Priority',
    description: "Define a priority related to the user's topic",
  },
  utter_ask_achievement: {
    type: 'Response Question',
    name: 'Achievement',
    description: "What was achieved by the user related to the user's topic",
  },
  utter_ask_expectation: {
    type: 'Response Question',
    name: 'Expectation',
    description: "What is expected by the user related to the user's topic",
  },
  utter_ask_challenges: {
    type: 'Response Question',
    name: 'Challenges',
    description: "What challenges is the user facing related to the user's topic",
  },
  utter_ask_habit_insight: {
    type: 'Response Question',
    name: 'Background/Context',
    description: "Ask for more context information of the user related to the user's topic",
  },
  utter_ask_goal_habit: {
    type: 'Lead Question',
    name: 'Commitments',
    description: 'At the end of the chat ask user for a commitment related to the module',
  },
  utter_ask_energy_level: {
    type: 'Lead Question',
    name: 'Morning Mood',
    description: 'Start a morning chat with asking about the current mood or How are you?../.',
  },
  utter_ask_assessment: {
    type: 'Lead Question',
    name: 'Rating/Assessment',
    description:
      "Start a chat with rating or assessment related to module 'e.g. How do you rate your current...?'",
  },
  utter_ask_progress: {
    type: 'Lead Question',
    name: 'Progress Made',
    description: 'Start an evening chat with asking about progress instead of How are you?...',
  },
  utter_ask_satisfaction_level: {
    type: 'Lead Question',
    name: 'Evening Satisfaction',
    description:
      'Start an evening chat with asking about the current satisfaction with the day or How was your day?../.',
  },
  utter_welcome_to_program: { label: 'INTRO - Welcome to Program' },
  utter_ask_feedback: { label: 'QUESTION - Any Feedback - Ask for feedback at the end of the chat' },
  utter_inform_leadership_quality_phase: {
    label: 'INTRO - Move to Module - Introduction sentence to next phase in conversation',
  },
  utter_recommend_advice_ask_further: {
    label: 'Advice Nugget - Give a piece of advice and ask a related follow-up on the advice',
  },
  utter_inform_todays_leadership_quality_phase: { label: 'INTRO - Move to Extra Module - Introduction' },
  utter_inform_priority_phase: { label: 'INTRO - Move to action Module - Introduction' },
  utter_inform_mindset_phase: {
    label: 'INTRO - Start mindset check - Prepare for the first mindset question',
  },
  utter_affirm_greeting: { label: 'BRIDGE - Finished the mindset phase' },
  utter_confirm_content: { label: 'BRIDGE - Finished the awareness phase' },
  utter_confirm_assessment: { label: 'BRIDGE - Finished the extra assessment phase' },
};

/** A module asks these by itself. */
export const LEAD_QUESTION_UTTERS = [
  'utter_ask_assessment',
  'utter_ask_energy_level',
  'utter_ask_satisfaction_level',
  'utter_ask_progress',
  'utter_ask_awareness',
  'utter_ask_activity',
  'utter_ask_quiz',
  'utter_ask_goal_habit',
];

/** These follow up an answer. "utter_ask_priority" is a class of its own beside "utter_ask_priorities". */
export const RESPONSE_QUESTION_UTTERS = [
  'utter_ask_rapport_extended',
  'utter_ask_habit_insight',
  'utter_ask_highlight',
  'utter_ask_achievement',
  'utter_ask_improvement',
  'utter_ask_expectation',
  'utter_ask_challenges',
  'utter_ask_preparation',
  'utter_ask_priority',
  'utter_recommend_advice_ask_further',
  'utter_ask_mindset',
  'utter_ask_goal_habit',
];

/** The classes in which the wizard looks for similar questions. */
export const QUESTION_UTTER_ORDER = [
  'utter_ask_mindset',
  'utter_ask_assessment',
  'utter_ask_awareness',
  'utter_ask_activity',
  'utter_ask_quiz',
  'utter_ask_rapport_extended',
  'utter_ask_preparation',
  'utter_ask_improvement',
  'utter_ask_highlight',
  'utter_ask_priorities',
  'utter_ask_achievement',
  'utter_ask_expectation',
  'utter_ask_challenges',
  'utter_ask_habit_insight',
  'utter_ask_goal_habit',
  'utter_ask_progress',
];

/** The order in which a module's lines are shown: roughly that of a chat. */
export const UTTERANCE_CLASSES = [
  'utter_ask_energy_level',
  'utter_ask_satisfaction_level',
  'utter_welcome_to_priming',
  'utter_welcome_to_reflection',
  'utter_welcome_to_program',
  'utter_inform_mindset_phase',
  'utter_affirm_greeting',
  'utter_inform_leadership_quality_phase',
  'utter_inform_todays_leadership_quality_phase',
  'utter_confirm_content',
  'utter_inform_skill_assessment_phase',
  'utter_confirm_assessment',
  'utter_ask_mindset',
  'utter_ask_awareness',
  'utter_ask_leadership_quality_question',
  'utter_ask_quiz',
  'utter_ask_second_leadership_quality_question',
  'utter_ask_assessment',
  'utter_confirm_priorities',
  'utter_inform_priority_phase',
  'utter_ask_activity',
  'utter_ask_task',
  'utter_ask_priority',
  'utter_ask_priority_highest',
  'utter_ask_priority_question',
  'utter_ask_priority_highest_task',
  'utter_ask_priorities',
  'utter_ask_priorities_today',
  'utter_ask_goal_today',
  'utter_inform_goal_phase',
  'utter_ask_goal',
  'utter_ask_goal_assessment',
  'utter_ask_goal_habit',
  'utter_ask_relation_priority_goal',
  'utter_inform_cta_phase',
  'utter_ask_cta_activities',
  'utter_final_question',
  'utter_ask_feedback',
  'utter_ask_help',
  'utter_ask_reflection_topic',
  'utter_ask_mental_note',
  'utter_ask_rapport_extended',
  'utter_ask_habit_insight',
  'utter_ask_improvement',
  'utter_ask_achievement',
  'utter_ask_expectation',
  'utter_ask_challenges',
  'utter_ask_satisfaction_reason',
  'utter_ask_highlight',
  'utter_ask_preparation',
  'utter_ask_mindset_more',
  'utter_ask_mood_more',
  'utter_happy',
  'utter_inform_program_session_end',
  'utter_ask_more_question_check_quiz',
  'utter_ask_more_question_check_goal',
  'utter_ask_more_question_check_cta',
];

/** "Lead Question - Mindset", or the class itself where authors are told no name. */
export function classTitle(utteranceClass: string) {
  // The table is typed as if every string had an entry, but a class such as utter_ask_task yields
  // undefined at run time, and without the empty object the destructuring would throw. The default
  // for name covers that case and also the entries that have only a label. The label itself is not
  // read here: utter_welcome_to_program gets its own class name as title, not "INTRO - Welcome to
  // Program".
  const { type, name = utteranceClass } = UTTERANCE_CLASS_INFO[utteranceClass] ?? {};
  // The type decides whether there are two halves. For utter_ask_quiz both are known and give
  // "Lead Question - Power Question"; for utter_ask_task there is no type, and name already holds
  // the class, so the result is "utter_ask_task". An entry with a type but no name would show the
  // class behind the dash.
  return type ? `${type} - ${name}` : name;
}
