import { getCache, setCache } from '../cache';
import type { CatalogueLists, ModuleEntry, ProgramEntry } from './entries';

const PROGRAMS_MINUTES = 1800;
export const MODULES_MINUTES = 600;

/** The lists, and whom they were loaded for. */
interface LoadedCatalogue {
  lists: CatalogueLists;
  audience: string;
  /** In milliseconds since the epoch. */
  freshUntil: number;
}

/** The cached lists, however old, if they are this person's: they are shown until new ones have come. */
export function readCachedCatalogue(uid: string): LoadedCatalogue | undefined {
  const owner = getCache<{ uid: string; audience: string }>('catalogueOwner').cacheData;
  const programs = getCache<ProgramEntry[]>('leadershipCategories');
  const modules = getCache<ModuleEntry[]>('leadershipQualities');
  if (owner?.uid !== uid || !programs.cacheData?.length || !modules.cacheData?.length) return undefined;
  return {
    lists: { leadershipCategories: programs.cacheData, leadershipQualities: modules.cacheData },
    audience: owner.audience,
    freshUntil: Math.min(programs.expirationDate ?? 0, modules.expirationDate ?? 0) * 1000,
  };
}

export function writeCachedCatalogue(uid: string, { lists, audience }: LoadedCatalogue): void {
  setCache('leadershipCategories', lists.leadershipCategories, PROGRAMS_MINUTES);
  setCache('leadershipQualities', lists.leadershipQualities, MODULES_MINUTES);
  setCache('catalogueOwner', { uid, audience }, PROGRAMS_MINUTES);
}
