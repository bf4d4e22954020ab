/*
 * Reads stored records field by field and shapes them into catalogue entries. A shared reader
 * names the expected kind of every field, and two thin functions add what programs and modules
 * each need on top, such as the document id under its own name.
 */
import type { WithId } from '../gateway/database';
import type { ModuleRecord, ProgramRecord, Trait } from '../records/catalogue';
import { flag, list, number, only, recordReader, text, time } from '../records/recordReader';
import type { ModuleEntry, ProgramEntry } from './entries';
import { stripValueVariant } from './lookups';

const traits = only<Record<Trait, number>>({
  O: number,
  C: number,
  E: number,
  A: number,
  N: number,
  pP: number,
  pE: number,
  pR: number,
  pM: number,
  pA: number,
  pV: number,
});

// Anybody can found an edition and write its records, which its members need on every screen.
export const readEntry = recordReader<ProgramRecord & ModuleRecord>({
  value: text,
  text,
  program: text,
  active: flag,
  public: flag,
  premium: flag,
  explanationShort: text,
  definition: text,
  icon: text,
  createdAt: time,
  backgroundColor: text,
  url: text,
  extraText: text,
  author: list(text),
  personalityTraitsTarget: traits,

  motherCategory: text,
  initialLevelQuality: text,
  requirements: list(text),
  answerQuestionInterest: text,
  answerQuestionIssueShortTerm: text,
  answerQuestionIssueLongTerm: text,
  coach_name: text,
  coach_title: text,
  coach_email: text,
  coach_contact: text,
  coach_contact_url: text,
  coach_text: text,
  coach_url: text,
  youtubeId: text,

  valueID: text,
  category: text,
  categories: list(text),
  level: number,
  asCategory: flag,
  sisterQualities: list(text),
  motherQuality: text,
  crossQualities: list(text),
  goalSuggestions: list(text),
  unlockXP: number,
  isOriginal: flag,
});

/**
 * The id is taken out before reading and returns as cid, after the spread, so that no stored field
 * can replace it.
 */
export const programEntry = ({ id, ...record }: WithId<ProgramRecord>): ProgramEntry => ({
  ...readEntry(record),
  cid: id,
});

export function moduleEntry({ id, ...stored }: WithId<ModuleRecord>): ModuleEntry {
  // A missing value becomes an empty string, so the base can be taken and keys compared without a
  // check for undefined.
  const { value = '', level = 0, ...record } = readEntry(stored);
  // The derived fields follow the spread and win over stored ones: "k.b" gets the valueID "k"
  // whatever the record says. Levels below 1, such as -1 or 0.5, become 0.
  return {
    ...record,
    value,
    qid: id,
    valueID: stripValueVariant(value),
    level: level >= 1 ? level : 0,
  };
}
