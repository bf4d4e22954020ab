import type { ContentItem } from '../ContentItem';

export const CONTENT_FEED_PHASES = [
  'contentCourse',
  'contentRecommendationsIds',
  'contentIntentsQuality',
  'contentIntentsPrograms',
  'contentIntentsCategory',
  'contentGrowthPath',
  'contentQualities',
  'contentCategories',
] as const;

export type Phase = (typeof CONTENT_FEED_PHASES)[number];

export const PAGE_SIZE = 16;

/** What a feed carries from one page to the next. */
export interface Progress {
  items: ContentItem[];
  done: Phase[];
  /** The intent tags to ask for next, those of the host's intent, and the one that leads the current page. */
  tags: string[];
  initialTags: string[];
  focusTag: string;
  /** The modules of the items so far. */
  modules: string[];
  /** The last row of the previous page, if that was full. It serves whichever phase runs next. */
  cursor?: ContentItem;
  /** Without a cursor a page is taken from one side of a random point in the order of ids, and the next from the other. */
  window?: { character: string; direction: '<=' | '>=' };
  /** Items shown since loading last paused. */
  counter: number;
}

export const NO_PROGRESS: Progress = {
  items: [],
  done: [],
  tags: [],
  initialTags: [],
  focusTag: '',
  modules: [],
  counter: 0,
};
