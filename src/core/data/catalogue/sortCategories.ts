/*
 * Picks the programs open to a person and orders them anew on each call.
 */
import { shuffled } from '@/core/platform/chance';
import type { WithId } from '../gateway/database';
import type { ProgramRecord } from '../records/catalogue';
import type { CatalogueRequest } from './catalogueRequest';
import type { ProgramEntry } from './entries';
import { PUBLIC_EDITION } from './publicEdition';
import { programEntry } from './readEntries';

/** The programs that a person may see: premium ones first, otherwise shuffled, so that none always leads. */
export function sortCategories(
  records: WithId<ProgramRecord>[],
  { programs, currentProgram }: CatalogueRequest,
  valuesToKeep: string[] = [],
): ProgramEntry[] {
  const editions = [...programs, PUBLIC_EDITION];
  // Programs already on display and the current one stay, even when their edition is not the
  // person's.
  const kept = [...valuesToKeep, currentProgram];
  // Sorting is stable, so the shuffled order survives within the premium group and the rest.
  // Shuffling must therefore come first.
  return shuffled(records)
    .filter((record) => record.public || editions.includes(record.program) || kept.includes(record.value))
    .sort((a, b) => (a.premium ? 0 : 1) - (b.premium ? 0 : 1))
    .map(programEntry);
}
