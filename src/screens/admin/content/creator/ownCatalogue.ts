/** A creator's brand, programs and modules. */

import type { ModuleEntry, ProgramEntry } from '@/core/data/catalogue/entries';
import { stripValueVariant } from '@/core/data/catalogue/lookups';
import { ALL_PUBLIC, PUBLIC_EDITION } from '@/core/data/catalogue/publicEdition';
import type { WithId } from '@/core/data/gateway/database';
import type { ModuleRecord, ProgramRecord } from '@/core/data/records/catalogue';
import { list, number, recordReader, text } from '@/core/data/records/recordReader';
import type { UserRecord } from '@/core/data/records/user';

// biome-ignore format: the fields of one kind together
const readEntry = recordReader<ProgramRecord & ModuleRecord>([
  [text, 'value', 'text', 'category', 'explanationShort', 'definition', 'icon', 'backgroundColor', 'url', 'extraText'],
  [text, 'coach_name', 'coach_title', 'coach_contact', 'coach_contact_url', 'coach_text', 'coach_url', 'youtubeId'],
  [number, 'level'],
  [list(text), 'requirements'],
]);

export const programEntry = ({ id, ...record }: WithId<ProgramRecord>): ProgramEntry => ({
  ...readEntry(record),
  cid: id,
});

export function moduleEntry({ id, ...stored }: WithId<ModuleRecord>): ModuleEntry {
  const { value = '', level = 0, ...record } = readEntry(stored);
  return { ...record, value, level, qid: id, valueID: stripValueVariant(value) };
}

export const hasOwnBrand = ({ programCode = '', adminPrograms = [] }: UserRecord): boolean =>
  programCode.length > 2 && adminPrograms.includes(programCode);

/** Where a new program can go. The list also names base programs, which nobody has as an edition. */
export function editionsForPrograms(adminPrograms: string[], programs: ProgramEntry[]): string[] {
  const baseValues = programs.filter(({ program }) => program === PUBLIC_EDITION).map(({ value }) => value);
  return adminPrograms.filter(
    (code) => code === PUBLIC_EDITION || (code !== ALL_PUBLIC && !baseValues.includes(code)),
  );
}

export const modulesOf = (modules: ModuleEntry[], program: ProgramEntry): ModuleEntry[] =>
  modules.filter(({ category }) => category === program.value);

/** As people are offered them. */
export const activeInOrder = (modules: ModuleEntry[]): ModuleEntry[] =>
  modules.filter(({ active }) => active).sort((a, b) => a.level - b.level);
