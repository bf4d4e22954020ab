/** What somebody may do with lines follows from the editions that they look after. */

import { lookupValueField, stripValueVariant } from '@/core/data/catalogue/lookups';
import { ALL_PUBLIC, PUBLIC_EDITION } from '@/core/data/catalogue/publicEdition';
import type { ModuleRecord, ProgramRecord } from '@/core/data/records/catalogue';
import type { UserRecord } from '@/core/data/records/user';
import { hasRole, isStaff } from '@/core/data/session/roles';
import { type Option, optionsOf } from '@/features/editors/options';
import { type LineFields, valuesOf } from './Line';

/** The programs and modules of some editions, active or not, by document id. */
export interface Holdings {
  programs: ProgramRecord[];
  modules: ModuleRecord[];
}

export interface Choices {
  programs: Option<string>[];
  modules: Option<string>[];
}

export function editionsOf(user: UserRecord): string[] {
  const { adminPrograms = [] } = user;
  const hasPublic =
    adminPrograms.length > 0 ? isStaff(user) && adminPrograms.includes(ALL_PUBLIC) : hasRole(user, 'ADMIN');
  return [...new Set([...(hasPublic ? [PUBLIC_EDITION] : []), ...adminPrograms])];
}

const ownValues = ({ programs, modules }: Holdings) =>
  [...programs, ...modules].map(({ value }) => stripValueVariant(value));

/** Staff change any line. A creator's line names at least one value, and only values of her editions. */
export function mayChange(user: UserRecord, holdings: Holdings, line: LineFields): boolean {
  if (isStaff(user)) return true;
  const own = ownValues(holdings);
  const named = stripValueVariant(valuesOf(line));
  return named.length > 0 && named.every((value) => own.includes(value));
}

/**
 * Whether a line names only values of editions that the person does not look after. Staff may change it, but a
 * question that they type themselves is not meant to take it over.
 */
export function isForeign(holdings: Holdings, line: LineFields): boolean {
  const known = [...ownValues(holdings), ...PSEUDO_VALUES.map(({ value }) => value)];
  const named = stripValueVariant(valuesOf(line));
  return named.length > 0 && !named.some((value) => known.includes(value));
}

/** Of the public edition, only the programs that the person has been given. */
export function administered<Program extends ProgramRecord, Module extends ModuleRecord>(
  { adminPrograms = [] }: UserRecord,
  { programs, modules }: { programs: Program[]; modules: Module[] },
) {
  const isGiven = (edition: string, program: string) =>
    edition !== PUBLIC_EDITION || adminPrograms.includes(program) || adminPrograms.includes(ALL_PUBLIC);
  return {
    programs: programs.filter(({ program, value }) => isGiven(program, value)),
    modules: modules.filter(({ program, category }) => isGiven(program, category)),
  };
}

const PSEUDO_VALUES = optionsOf({
  default: 'default for every context',
  asIntent: 'default if INTENT is selected',
});

const compare = (a = '', b = '') => Number(a > b) - Number(a < b);

/**
 * What a line can be assigned to. Modules stand under their base key, grouped by their program, whose name comes from
 * `known`: a module may be on offer while its program is still a draft.
 */
export function editionChoices(
  user: UserRecord,
  { programs, modules }: Holdings,
  known: ProgramRecord[],
): Choices {
  const pseudo = isStaff(user) ? PSEUDO_VALUES : [];
  return {
    programs: [
      ...pseudo,
      ...programs.toSorted((a, b) => compare(a.text, b.text)).map(({ value, text }) => ({ value, text })),
    ],
    modules: [
      ...pseudo.map((option) => ({ ...option, group: 'ADMIN' })),
      ...modules
        .toSorted((a, b) => compare(a.category, b.category) || compare(a.text, b.text))
        .map(({ value, text, category }) => ({
          value: stripValueVariant(value),
          text,
          group: lookupValueField(known, category) || category,
        })),
    ],
  };
}

/** The active ones, and with a `line` also the drafts that it names: it can be taken out of those again. */
export function onOffer({ programs, modules }: Holdings, line: LineFields = {}): Holdings {
  const named = stripValueVariant(valuesOf(line));
  const isOffered = ({ active, value }: ProgramRecord | ModuleRecord) =>
    active || named.includes(stripValueVariant(value));
  return { programs: programs.filter(isOffered), modules: modules.filter(isOffered) };
}
