import type { WithId } from '../gateway/database';
import type { ModuleRecord, ProgramRecord } from '../records/catalogue';
import { list, map, number, recordReader, text } from '../records/recordReader';
import type { ModuleEntry, ProgramEntry } from './entries';
import { stripValueVariant } from './lookups';

// Anybody can found an edition and write its records, which its members need on every screen.
// biome-ignore format: the fields of one kind together
const readEntry = recordReader<ProgramRecord & ModuleRecord>([
  [text, 'value', 'text', 'category', 'explanationShort', 'definition', 'icon', 'backgroundColor', 'url', 'extraText'],
  [text, 'coach_name', 'coach_title', 'coach_email', 'coach_contact', 'coach_contact_url', 'coach_text', 'coach_url', 'youtubeId'],
  [text, 'motherCategory', 'initialLevelQuality', 'motherQuality'],
  [text, 'answerQuestionInterest', 'answerQuestionIssueShortTerm', 'answerQuestionIssueLongTerm'],
  [number, 'level', 'unlockXP'],
  [list(text), 'requirements', 'sisterQualities', 'categories', 'crossQualities', 'goalSuggestions', 'author'],
  [map, 'personalityTraitsTarget'],
]);

export const programEntry = ({ id, ...record }: WithId<ProgramRecord>): ProgramEntry => ({
  ...readEntry(record),
  cid: id,
});

export function moduleEntry({ id, ...stored }: WithId<ModuleRecord>): ModuleEntry {
  const { value = '', level = 0, ...record } = readEntry(stored);
  return {
    ...record,
    value,
    qid: id,
    valueID: stripValueVariant(value),
    level: level >= 1 ? level : 0,
  };
}
