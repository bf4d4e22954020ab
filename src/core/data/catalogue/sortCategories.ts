import type { WithId } from '../gateway/database';
import type { ProgramRecord } from '../records/catalogue';
import type { CatalogueRequest } from './catalogueRequest';
import type { ProgramEntry } from './entries';
import { PUBLIC_EDITION } from './publicEdition';

/** The programs that a person may see: premium ones first, otherwise shuffled, so that none always leads. */
export function sortCategories(
  records: WithId<ProgramRecord>[],
  { programs, currentProgram }: CatalogueRequest,
  valuesToKeep: string[] = [],
): ProgramEntry[] {
  const editions = [...programs, PUBLIC_EDITION];
  const kept = [...valuesToKeep, currentProgram];
  return records
    .filter((record) => record.public || editions.includes(record.program) || kept.includes(record.value))
    .map(({ id, ...record }) => ({
      entry: { ...record, cid: id },
      rank: (record.premium ? 0 : 1) + Math.random(),
    }))
    .sort((a, b) => a.rank - b.rank)
    .map(({ entry }) => entry);
}
