import type { UtteranceClassRecord } from '@/core/data/records/training';

/** What those who write a line of the main classes of questions are told. */
export const CLASS_NOTES: Record<string, Pick<UtteranceClassRecord, 'definition' | 'do' | 'donot'>> = {
  utter_ask_mindset: {
    definition: 'Asks what lies behind the mood that the person has just rated.',
    do: ['fit any module', 'be easy to answer'],
    donot: ['judge the mood'],
  },
  utter_ask_awareness: {
    definition: 'Invites a look at oneself in the light of the module.',
    do: ['be open', 'bear being asked again'],
    donot: ['ask for a plan', 'hold two questions'],
  },
  utter_ask_activity: {
    definition: 'Ties the module to one thing that happens today.',
    do: ['name a time or a place', 'suit the morning or the evening'],
    donot: ['prescribe the answer'],
  },
  utter_ask_quiz: {
    definition: 'A big question for once in a while.',
    do: ['open a new perspective'],
    donot: ['have a right answer'],
  },
  utter_ask_rapport_extended: {
    definition: 'Follows a short answer and asks for more of it.',
    do: ['be short'],
    donot: ['change the subject'],
  },
  utter_ask_goal_assessment: {
    definition: 'Looks back in the evening at what was promised for the day, and quotes it as {promise}.',
    do: ['leave room for a promise that was not kept'],
    donot: ['blame'],
  },
  utter_ask_guess: {
    definition: 'Helps somebody on who does not know the answer.',
    do: ['fit any question'],
    donot: ['press'],
  },
  utter_ask_goal_habit: {
    definition: 'Ends the chat with one commitment.',
    do: ['ask for something small'],
    donot: ['ask why'],
  },
};
