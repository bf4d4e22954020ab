import type { ModuleEntry, ProgramEntry } from '@/core/data/catalogue/entries';
import { stripValueVariant } from '@/core/data/catalogue/lookups';

const shared = (value: string) => ({
  value,
  text: `Title of ${value}`,
  program: 'default',
  active: true,
  public: true,
});

/** An active module of the public program "work", as the catalogue's loader hands it out. */
export const moduleEntry = (value: string, fields: Partial<ModuleEntry> = {}): ModuleEntry => ({
  ...shared(value),
  qid: value,
  valueID: stripValueVariant(value),
  category: 'work',
  level: 0,
  ...fields,
});

export const programEntry = (value: string, fields: Partial<ProgramEntry> = {}): ProgramEntry => ({
  ...shared(value),
  cid: value,
  ...fields,
});

export const valuesOf = (entries: { value: string }[]) => entries.map(({ value }) => value);

/** The plan fields of a person's record. An empty text leaves a gap in the slots. */
export const planOf = (main: string, ...additional: string[]) => ({
  currentLeadershipQuality: main,
  ...Object.fromEntries(additional.map((value, index) => [`additionalLeadershipQuality${index + 1}`, value])),
});
