/** The lines that staff write for a module at one press. */
import { stripValueVariant } from '@/core/data/catalogue/lookups';
import { type LineFields, namesModule } from '../Line';
import type { ModuleScope } from '../ModuleScope';
import { copyOf, type NewLine, newLine } from '../newLine';

/**
 * The order is fixed by position: `initialSet` unpacks class, text and explanation in this
 * sequence, and all three are strings, so the compiler would not notice a swap.
 */
type Row = [utteranceClass: string, text: string, explanation: string];

// biome-ignore format: one line a row
const programRows = (P: string): Row[] => [
  ['utter_ask_energy_level', `How motivated are you to tackle ${P} today?`, 'Motivation is an active mental process, initiated by certain needs and wants.'],
  ['utter_ask_satisfaction_level', `How satisfied are you with your recent activities in ${P}?`, 'It is good to measure the daily progress.'],
  ['utter_ask_mindset', `Please take a minute and think about the relevance of ${P} in your day and describe it.`, 'This is a warming up task.'],
  ['utter_welcome_to_program', `Welcome to the daily "${P}" chat?`, `The main topic of our chat today is ${P}.`],
  ['utter_ask_quiz', `What is your greatest strength in ${P}?`, `Please provide a self-assessment on your personal strengths in ${P}.`],
  ['utter_ask_awareness', `What did you learn recently about ${P}?`, `What is a recent conclusion, learning or experience with ${P}.`],
  ['utter_ask_feedback', `When will you engage again in ${P}?`, `What is your action plan for ${P}.`],
  ['utter_ask_feedback', `How prepared do you feel for "${P}" now?`, 'Please describe your personal conclusions of this chat today.'],
];

// biome-ignore format: one line a row
const moduleRows = (M: string): Row[] => [
  ['utter_inform_leadership_quality_phase', `Time to talk about: ${M}`, `${M} is your selected main topic.`],
  ['utter_inform_priority_phase', `${M} could inspire us with some action.`, `Time to talk about activities in ${M}:`],
  ['utter_inform_skill_assessment_phase', `Now I will ask a question about your overall understanding of ${M}.`, `${M} is your selected main topic.`],
  ['utter_ask_awareness', `What did you learn recently about ${M}?`, `Please describe any small or big experience that you had in the context of ${M}.`],
  ['utter_ask_activity', `When are you next going to use ${M}?`, `What is a task that you can define for: ${M}.`],
  ['utter_ask_priority', `What is a priority for you when thinking about ${M}?`, `Out from all the many tasks. What requires attention for ${M}?`],
  ['utter_ask_quiz', `How can you be better in ${M}?`, `In which areas of ${M} do you have a plan to improve.`],
  ['utter_ask_quiz', `What is your greatest strength in ${M}?`, `Please give a self-assessment on your personal strengths in ${M}.`],
  ['utter_ask_quiz', `What is your greatest weakness in ${M}?`, `Please give a self-assessment on where you want to improve in ${M}.`],
];

/**
 * Gives the two fields that place a line, ready to be spread over others. Program "p1" yields the
 * category list ["p1"]; a missing program yields an empty list, not "default". Callers that want
 * "default" must pass it, as `typedLine` does.
 */
const filedUnder = (modules: string[], program: string | undefined) => ({
  leadership: stripValueVariant(modules),
  category: program ? [program] : [],
});

/**
 * Turns each row into one new line. The fields given here override the base of `newLine`, so these
 * lines start active instead of inactive, while the agents stay at the base's two chats.
 */
const initialSet = (rows: Row[], modules: string[], { program }: ModuleScope, author: string) =>
  rows.map(([utteranceClass, text, explanation]) =>
    newLine(
      utteranceClass,
      { text, explanation },
      { ...filedUnder(modules, program), status: 'active', author: [author] },
    ),
  );

/**
 * Nine lines about a single module, filed under that module and the scope's program. They are only
 * built here; storing them is up to the caller.
 */
export function moduleSet(scope: ModuleScope, author: string) {
  const { module, modules } = scope;
  const title = modules.find(({ value }) => value === module)?.text ?? module;
  return initialSet(moduleRows(title), [module], scope, author);
}

/** For all modules of the program. */
export function programSet(scope: ModuleScope, title: string, author: string) {
  const { module, modules } = scope;
  // A program without listed modules falls back to the chosen one, so the lines are still filed
  // under something.
  const all = modules.length > 0 ? modules.map(({ value }) => value) : [module];
  // Each row makes one line that names all the modules together, not one line per module: a
  // program with three modules still gets eight lines. The title goes into the wording alone; the
  // filing uses the scope's program.
  return initialSet(programRows(title), all, scope, author);
}

/** Names no chat, and so suits both once it is switched on. */
export const typedLine = (
  utteranceClass: string,
  text: string,
  author: string,
  { module, program = 'default' }: ModuleScope,
) =>
  newLine(
    utteranceClass,
    { text, explanation: '' },
    { ...filedUnder([module], program), agent: undefined, author: [author] },
  );

/** Copies of a class's lines of one module, for another. */
export const replicas = (
  { utteranceClass, lines }: { utteranceClass: string; lines: LineFields[] },
  from: string,
  to: { module: string; program: string },
  author: string,
): NewLine[] =>
  lines
    .filter((line) => namesModule(line, from))
    .map((line) => copyOf({ ...line, ...filedUnder([to.module], to.program) }, utteranceClass, author));
