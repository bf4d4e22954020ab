import type { ModuleEntry } from '@/core/data/catalogue/entries';
import { findByValue } from '@/core/data/catalogue/lookups';
import type { UserRecord } from '@/core/data/records/user';
import { countsAsFilled } from '@/core/data/storedText';

/** What a host asks of a feed. */
export interface FeedFilters {
  /** Ids of the contents to begin with. */
  resultOfContentSearch?: string[];
  /** Those ids are the hits of a search, and are shown whatever their module. */
  isSearch?: boolean;
  /** A module; the person's own when left out. */
  filterQuality?: string;
  /** A program, whose contents are admitted beside the module's. */
  filterCategory?: string;
  /** An intent, whose words lead the search. */
  filterIntent?: string;
  /** Begins with the module's course. */
  filterFlagCourse?: boolean;
  /** The modules of the person's plan. */
  mainQualitiesIds?: string[];
  /** Only contents of this kind. */
  category?: 'tips' | 'quotes';
  /** False shows contents of every life stage. */
  roleFilter?: boolean;
  /** Every item is filed under this module. */
  overWriteQualityValue?: string;
  /** At most so many items; scrolling loads no more. */
  visualLimit?: number;
}

const NO_MODULE = 'no module';

/** The filters with their placeholders taken out, and what follows from the person's record. */
export function feedRequest(
  filters: FeedFilters,
  user: UserRecord,
  modules: readonly ModuleEntry[],
  random: () => number,
) {
  const { filterCategory = '', filterIntent } = filters;
  const filterQuality =
    countsAsFilled(filters.filterQuality) && filters.filterQuality !== 'default'
      ? filters.filterQuality
      : undefined;
  const { programs = [] } = user;
  return {
    ...filters,
    user,
    modules,
    random,
    filterQuality,
    filterIntent: countsAsFilled(filterIntent) ? filterIntent : undefined,
    program: filterCategory.length > 1 ? filterCategory : user.currentCategory || 'clarity',
    module: filterQuality ?? findByValue(modules, user.currentLeadershipQuality)?.value ?? NO_MODULE,
    /** The person's editions, where they see nothing else. */
    onlyEditions: user.hidePublicContent && programs.length > 0 ? programs : undefined,
  };
}

export type FeedRequest = ReturnType<typeof feedRequest>;
