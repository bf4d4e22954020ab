/** How the question manager files its questions: by group, section and class. */
import { stripValueVariant } from '@/core/data/catalogue/lookups';
import { PUBLIC_EDITION } from '@/core/data/catalogue/publicEdition';
import type { ProgramRecord } from '@/core/data/records/catalogue';
import {
  LEAD_QUESTION_UTTERS,
  RESPONSE_QUESTION_UTTERS,
} from '@/features/conversation/vocabulary/utteranceClasses';
import { groupRows } from '@/screens/admin/frames/list/groupRows';
import { byClass } from '../lines/byClass';
import { type LineFields, lineText, namesModule } from '../lines/Line';
import { approvalOf } from '../lines/score';

export const REQUIREMENT_FILTERS = ['All', 'Generic', 'executive', 'professional', 'seeker', 'student'];

export function suitsStage({ requirements = [] }: LineFields, filter: string): boolean {
  if (filter === 'All') return true;
  return filter === 'Generic'
    ? requirements.length === 0 || requirements.includes('default')
    : requirements.includes(filter);
}

const NEWER_NAMES = new Map([
  ['utter_ask_second_leadership_quality_question', 'utter_ask_quiz'],
  ['utter_ask_leadership_quality_question', 'utter_ask_awareness'],
  ['utter_ask_task', 'utter_ask_activity'],
]);

const listedClass = ({ status, utterance_class: name = 'other' }: LineFields) =>
  (status === 'active' && NEWER_NAMES.get(name)) || name;

const isLead = (line: LineFields) => LEAD_QUESTION_UTTERS.includes(listedClass(line));

/** What a module asks by itself. */
export const moduleLists = <L extends LineFields>(lines: L[], module: string) =>
  byClass(
    lines.filter((line) => namesModule(line, module) && isLead(line)),
    LEAD_QUESTION_UTTERS,
    listedClass,
  );

/** What a program asks in response. The best rated of the active questions lead. */
export const programLists = <L extends LineFields>(lines: L[], program: string) =>
  byClass(
    lines
      .filter(
        (line) =>
          line.category?.includes(program) && RESPONSE_QUESTION_UTTERS.includes(line.utterance_class ?? ''),
      )
      .sort((a, b) => approvalOf(a) - approvalOf(b)),
    RESPONSE_QUESTION_UTTERS,
  );

/** Of some given questions, the lead questions of each program that they name, and the modules of those. */
export function idGroups<L extends LineFields>(lines: L[]) {
  const listed = lines.filter((line) => isLead(line) && line.leadership?.length);
  return [...new Set(listed.flatMap(({ category = [] }) => category))].map((program) => {
    const members = listed.filter(({ category }) => category?.includes(program));
    const modules = new Set(members.flatMap(({ leadership = [] }) => stripValueVariant(leadership)));
    return { program, members, modules: [...modules] };
  });
}

/** An intent, "default" and the intent's parent: a line that follows up any of them may come after it. */
export const followedValues = (intent: string) =>
  [intent, 'default', intent.slice(0, Math.max(0, intent.lastIndexOf('_')))].filter(Boolean);

/** With `responseClasses`, the intent's own lines are split into "Responses" and "Questions". */
export function intentGroups<L extends LineFields>(
  lines: L[],
  intent: string,
  responseClasses: string[] = [],
) {
  const isSplit = responseClasses.length > 0;
  const classes = new Map(
    isSplit
      ? [
          ['Responses', responseClasses],
          ['Questions', RESPONSE_QUESTION_UTTERS],
        ]
      : [[intent, RESPONSE_QUESTION_UTTERS]],
  );
  const found = groupRows(lines, ({ intents = [], utterance_class: name = '' }) => {
    if (!intents.includes(intent)) return intents.includes('default') ? 'default' : 'parent';
    if (!isSplit) return intent;
    return responseClasses.includes(name) ? 'Responses' : 'Questions';
  });
  return new Map(
    [...classes.keys(), ...found.keys()].map((key) => [
      key,
      byClass(found.get(key) ?? [], classes.get(key), listedClass),
    ]),
  );
}

/** The person's own programs: up to ten on one page, more in pages of nine. Within a page they stay in the order read. */
export function programPages(programs: ProgramRecord[], adminPrograms: string[] = []): ProgramRecord[][] {
  const editions = adminPrograms.filter((edition) => edition !== PUBLIC_EDITION);
  const own = programs.filter(
    ({ active, value, program }) => active && value !== 'default' && editions.includes(program),
  );
  if (own.length <= 10) return [own];
  return Array.from({ length: Math.ceil(own.length / 9) }, (_, page) =>
    own.slice(-9 * (page + 1), own.length - 9 * page),
  );
}

const RANKED = 6;

/** The cards of a class list. `isFound` names lines that show whatever their spelling. */
export const shownItems = <L extends LineFields>(
  lines: L[],
  level: string,
  text: string,
  isFound: (line: L) => boolean,
) =>
  (level === 'top6' ? lines.slice(0, RANKED) : lines)
    .filter((line) => level === 'top6' || level === 'default' || line.session?.includes(level))
    .filter((line) => lineText(line) && (lineText(line).includes(text) || isFound(line)));
