import type { ModuleEntry, ProgramEntry } from '@/core/data/catalogue/entries';
import { stripValueVariant } from '@/core/data/catalogue/lookups';
import type { ModuleRecord, ProgramRecord } from '@/core/data/records/catalogue';
import { isAddress } from '@/core/data/storedText';
import { modulesOf } from '../ownCatalogue';

export interface Titles {
  text: string;
  explanationShort: string;
}

const stub = (words: string) =>
  words
    .slice(0, 5)
    .toLowerCase()
    .replace(/[^a-z]/g, '');

/** The access rules know a key's owner by its beginning. No two records of an edition share a key. */
export function buildKey(edition: string, titles: Titles, others: { program: string; value: string }[]) {
  const taken = others
    .filter(({ program }) => program === edition)
    .map(({ value }) => stripValueVariant(value));
  const key = [edition.replace('#', ''), stub(titles.text), stub(titles.explanationShort)].join('_');
  let free = key;
  for (let number = 2; taken.includes(free); number++) free = `${key}_${number}`;
  return free;
}

export const newProgram = (titles: Titles, edition: string, programs: ProgramEntry[]): ProgramRecord => ({
  ...titles,
  value: buildKey(edition, titles, programs),
  program: edition,
  active: false,
  premium: true,
});

interface Place {
  program: ProgramEntry;
  /** Of the whole edition. */
  modules: ModuleEntry[];
  /** The base module, where the app's catalogue has it. */
  base: ModuleEntry | undefined;
}

/** A copy of its base module under its own name, in its program's colours. */
export function newModule(titles: Titles, motherQuality: string, { program, modules, base }: Place) {
  const {
    qid,
    sisterQualities,
    categories,
    public: isPublic,
    ...inherited
  }: Partial<ModuleEntry> = base ?? {};
  const valueID = buildKey(program.program, titles, modules);
  const sisters = modulesOf(modules, program);
  const sisterKeys = sisters.map((sister) => sister.valueID).filter(Boolean);
  return {
    ...inherited,
    ...titles,
    value: `${valueID}.${motherQuality}`,
    valueID,
    motherQuality,
    category: program.value,
    program: program.program,
    level: sisters.length + 1,
    isOriginal: false,
    active: true,
    premium: true,
    ...(sisterKeys.length > 0 && { sisterQualities: sisterKeys }),
    ...(program.backgroundColor?.includes('#') && { backgroundColor: program.backgroundColor }),
    ...(!isAddress(base?.url) && isAddress(program.url) && { url: program.url }),
  } satisfies ModuleRecord;
}

/** What follows the dot of a module's value names its base module. Without a new one the value stays. */
export function valueOnBase(value: string, motherQuality = ''): { value: string } | undefined {
  if (value.length <= 2 || motherQuality.length <= 2) return undefined;
  return { value: `${stripValueVariant(value)}.${motherQuality}` };
}
