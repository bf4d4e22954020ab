/** What the authors' tools have left behind: narrowed lines, drafts, free slots, and a creator's own questions. */
import type { Line } from '@cloud/agents/conversation/Scene';
import { EMPTY_EXPLANATION, EMPTY_TEXT } from '@/features/conversation/vocabulary/lineDefaults';
import { EVENING, HIGH, type LineDraft, LOW, lines, MORNING, type Wording } from './line';

/**
 * The author is a list because a line can have several, as the shared values question does. In
 * botDocuments.ts a line's own author replaces the default one, so leaving this out would file the
 * line under the default.
 */
const TESS = { author: ['Tess Nakamura'] };
const FREYA = { author: ['Freya Lindqvist'] };
const FOCUS = { ...TESS, leadership: ['focus'], category: ['priority'] };
/**
 * As const keeps the type at the literal 'inactive'; without it the property would widen to
 * string. A line with this status still gets its document, but LINES leaves it out.
 */
const OFF = { status: 'inactive' } as const;

/**
 * Filters are spread last, so they win over FOCUS, and a list replaces the default list instead of
 * adding to it. With leadership ['focus', 'prioritizing'] the word focus has to be repeated to
 * stay, and category [] removes 'priority' altogether.
 */
const quiz = (filters: Partial<Line>, wording: Wording) =>
  lines('utter_ask_quiz', { ...FOCUS, ...filters }, wording);

/**
 * Takes the second place in a wording, after the question. Several quiz lines share it, so an edit
 * here changes them all; a wording that is a plain string has no such sentence.
 */
const ATTENTION = 'Attention follows what you have decided beforehand.';

// biome-ignore format: one line a question
const NARROWED = [
  quiz({ session: ['first', 'basic'], vote: 7, voteCount: 9 }, ['When did you last lose track of time over something?', ATTENTION, 'While writing', 'While building something']),
  quiz({ session: ['basic'], requirements: ['student', 'teenager'], vote: 29, voteCount: 50 }, ['Where do you learn best, and what makes that place work?', ATTENTION]),
  quiz({ session: ['intermediate'], requirements: ['executive', 'professional'], day: ['weekday'], vote: 3, voteCount: 14 }, ['Which meeting could you give back to get an hour of quiet?', ATTENTION]),
  quiz({ session: ['advanced'], requirements: ['seeker'], day: ['midweek'], ...MORNING }, ['Which one application deserves your best hour this week?', ATTENTION]),
  quiz({ ...LOW, leadership: ['focus', 'prioritizing'], vote: 0, voteCount: 4 }, 'What could you leave undone without anybody minding?'),
  quiz({ ...HIGH, ...EVENING, day: ['weekend', 'friday'], category: [] }, ['What did your attention make possible this week?', ATTENTION]),
  lines('utter_ask_priority', { ...TESS, ...MORNING, leadership: ['prioritizing'], category: ['priority'] }, ['What can wait today, so that this comes first?', 'One clear first choice makes the others easier.', 'My inbox can wait until noon']),
  lines('utter_ask_achievement', { ...TESS, ...EVENING, leadership: ['habits'], category: ['priority'] }, ['Which of your habits held today?', 'What you notice, you tend to repeat.', 'I took my walk at lunch']),
].flat();

/**
 * The keys are topic paths, and each becomes the ending of three names below: two intents and one
 * advice topic. Their order matters too, because the position of an entry decides its topicAcc.
 */
const AFTER_KEYWORD = {
  work_focus: 'What would an hour of full attention change for you?',
  work_workload: 'Which part of all that is really yours to do?',
  health_sleep: 'What does a good night look like for you?',
  people_team: 'Who in your team is on your mind?',
};

/**
 * Each entry is tied to two intents of its path, so work_focus gives inform_indicator_work_focus
 * and inform_activity_work_focus. While intentAcc stays at 0.9, topicAcc alternates with the
 * index: work_focus (0) gets 0.9, work_workload (1) 0.75, health_sleep (2) 0.9 and people_team (3)
 * 0.75. An entry inserted in the middle therefore flips the value of those after it.
 */
const KEYWORD_FOLLOW_UPS = Object.entries(AFTER_KEYWORD).flatMap(([path, text], index) =>
  lines(
    'utter_ask_rapport_extended',
    {
      ...TESS,
      leadership: ['asIntent'],
      category: ['asIntent'],
      intents: [`inform_indicator_${path}`, `inform_activity_${path}`],
      nlu: {
        intent: 'question',
        intentAcc: 0.9,
        topic: `question_conclusions_${path}`,
        topicAcc: index % 2 ? 0.75 : 0.9,
      },
    },
    [text, 'A single word often stands for a longer story.'],
  ),
);

/**
 * Shared by the two questions of each module and by the highlight and preparation lines, ten calls
 * in all with four modules. Only the values question at the end brings its own sentence.
 */
const STEADY = 'Your team steers by what you do, more than by what you announce.';

// biome-ignore format: one line a module
const NORTHLIGHT_QUESTIONS: Record<string, [awareness: string, activity: string]> = {
  bearings: ['What will stay true for your team, whatever the plan?', 'Where can your team see what you stand for today?'],
  even_keel: ['What does your face tell your team when the pressure rises?', 'Before which conversation do you need five quiet minutes?'],
  all_hands: ['Whose voice have you not heard since the change began?', 'Whom will you ask what worries them?'],
  set_course: ['How would your newest colleague explain where you are heading?', 'Which next step does your team need to hear from you?'],
};

// biome-ignore format: one line a question
const NORTHLIGHT = [
  ...Object.entries(NORTHLIGHT_QUESTIONS).flatMap(([module, [awareness, activity]]) => [
    lines('utter_ask_awareness', { ...FREYA, leadership: [module], category: ['steady_lead'], vote: 8, voteCount: 12 }, [awareness, STEADY]),
    lines('utter_ask_activity', { ...FREYA, ...MORNING, leadership: [module], category: [] }, [activity, STEADY]),
  ]),
  lines('utter_ask_highlight', { ...FREYA, leadership: [], category: ['steady_lead'] }, ['When did your team feel steady today?', STEADY]),
  lines('utter_ask_preparation', { ...FREYA, leadership: [], category: ['steady_lead'] }, ['What should your team know before you start?', STEADY]),
  // It serves a public module too, so Freya can only read it.
  lines('utter_ask_quiz', { author: [...TESS.author, ...FREYA.author], leadership: ['bearings', 'values'], category: ['steady_lead', 'clarity'] }, ['Which of your values has cost you something?', 'A value shows in what you give up for it.']),
].flat();

/**
 * The order of the groups carries meaning: botDocuments.ts derives each mongodb_id from a line's
 * position in the joined list. A line added to one group shifts the ids of the groups after it,
 * and of UNSPOKEN_LINES, which are joined last. New lines at the end of a group disturb the
 * fewest.
 */
export const AUTHORED_LINES: LineDraft[] = [...NARROWED, ...KEYWORD_FOLLOW_UPS, ...NORTHLIGHT];

/**
 * The empty lists have to be written out. Without author: [] the default author of botDocuments.ts
 * would fill the gap, and the slot would seem to belong to somebody. The three slots at the end of
 * UNSPOKEN_LINES share this one object and differ only in their class name.
 */
const RELEASED = { ...OFF, leadership: [], category: [], author: [], agent: [] };

// biome-ignore format: one line a question
export const UNSPOKEN_LINES: LineDraft[] = [
  lines('utter_ask_awareness', { ...FOCUS, ...OFF, vote: 2, voteCount: 31 }, ['Are you focused?', 'Retired: it invites a yes or a no.']),
  lines('utter_ask_activity', { ...FOCUS, ...OFF }, 'Which tab could you close right now?'),
  lines('utter_ask_quiz', { ...FREYA, ...OFF, leadership: ['bearings'], category: [] }, 'What would you refuse to do, even if the plan asked for it?', [EMPTY_TEXT, EMPTY_EXPLANATION]),
  ...['utter_ask_quiz', 'utter_ask_awareness', 'utter_ask_highlight'].map((name) => lines(name, RELEASED, EMPTY_TEXT)),
].flat();
