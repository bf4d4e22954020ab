/*
 * Turns raw module records into the ordered list that a person sees. Each record becomes an entry,
 * inactive and invisible ones drop out, and the rest are gathered in a map of groups, whose
 * insertion order decides the order of the special programs. The request supplies the editions and
 * the plan that both the filter and the grouping consult.
 */
import type { WithId } from '../gateway/database';
import type { ModuleRecord } from '../records/catalogue';
import type { CatalogueRequest } from './catalogueRequest';
import type { ModuleEntry } from './entries';
import { STANDARD_PROGRAMS } from './pillars';
import { PUBLIC_EDITION } from './publicEdition';
import { moduleEntry } from './readEntries';

const PRESELECTED = 'preSelected';

/**
 * The modules that a person may see, program by program: first those of the plan that come from other editions,
 * then the special programs, last the standard ones.
 */
export function groupQualities(
  records: WithId<ModuleRecord>[],
  request: CatalogueRequest,
  visiblePrograms: string[],
  valuesToKeep: string[] = [],
): ModuleEntry[] {
  // An empty list of visible programs switches the filter off, so every active module passes.
  const editions = [...request.programs, PUBLIC_EDITION];
  const kept = [...valuesToKeep, request.currentModule, ...request.additionalModules];
  const isVisible = (entry: ModuleEntry) =>
    entry.public ||
    editions.includes(entry.program) ||
    visiblePrograms.length === 0 ||
    visiblePrograms.includes(entry.category) ||
    kept.includes(entry.value);

  // Seeding this group first puts the plan's foreign modules ahead of all programs, whichever
  // record is read first.
  const groups = new Map<string, Map<string, ModuleEntry>>([[PRESELECTED, new Map()]]);
  for (const entry of records.map(moduleEntry).filter((entry) => entry.active && isVisible(entry))) {
    const name = isPreselected(entry, request) ? PRESELECTED : entry.category;
    // Of two records with the same level and value, the later one counts.
    groups.set(name, (groups.get(name) ?? new Map()).set(`${entry.level} ${keyOf(entry)}`, entry));
  }

  const special = [...groups].filter(([name]) => !STANDARD_PROGRAMS.includes(name));
  const standard = [...groups].filter(([name]) => STANDARD_PROGRAMS.includes(name));
  const hidesStandard = request.hidePublic && !request.programs.includes(PUBLIC_EDITION);
  return [...special, ...(hidesStandard ? [] : standard)].flatMap(([, group]) =>
    [...group.values()].sort(byLevel),
  );
}

/**
 * The id steps in for an empty value, so that two modules without one do not overwrite each other.
 */
const keyOf = ({ value, qid }: ModuleEntry) => value || qid;
const byLevel = (a: ModuleEntry, b: ModuleEntry) => a.level - b.level || (keyOf(a) < keyOf(b) ? -1 : 1);

function isPreselected(
  { program, value }: ModuleEntry,
  { programs, currentModule, additionalModules }: CatalogueRequest,
) {
  // A module of the person's own editions stays in its program's group. Nothing is preselected
  // while the current module is missing or has at most two characters.
  if (programs.includes(program) || (currentModule ?? '').length <= 2 || value.length <= 2) return false;
  return value === currentModule || additionalModules.includes(value);
}
