/** A creator's brand, programs and modules. */
import type { ModuleEntry, ProgramEntry } from '@/core/data/catalogue/entries';
import { stripValueVariant } from '@/core/data/catalogue/lookups';
import { PUBLIC_EDITION } from '@/core/data/catalogue/publicEdition';
import type { WithId } from '@/core/data/gateway/database';
import type { ModuleRecord, ProgramRecord } from '@/core/data/records/catalogue';
import type { UserRecord } from '@/core/data/records/user';
import { ALL_PUBLIC } from '@/screens/admin/training/lines/editions';

export const programEntry = ({ id, ...record }: WithId<ProgramRecord>): ProgramEntry => ({
  ...record,
  cid: id,
});

export const moduleEntry = ({ id, value = '', level = 0, ...record }: WithId<ModuleRecord>): ModuleEntry => ({
  ...record,
  value,
  level,
  qid: id,
  valueID: stripValueVariant(value),
});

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
