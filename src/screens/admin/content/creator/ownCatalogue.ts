/** A creator's brand, programs and modules. */

import type { ModuleEntry, ProgramEntry } from '@/core/data/catalogue/entries';
import { ALL_PUBLIC, PUBLIC_EDITION } from '@/core/data/catalogue/publicEdition';
import type { UserRecord } from '@/core/data/records/user';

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
