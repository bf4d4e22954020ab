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

/** Descending. Without one the rows come by id. */
export type Order = 'contentVotes' | 'createdAt';

/** The last row of a phase's latest page. It says nothing about where to go on in another order. */
export interface Cursor {
  row?: ContentItem;
  order?: Order;
}

interface IdWindow {
  character: string;
  direction: '<=' | '>=';
}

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
  /** Where each phase goes on that has not come to its end. */
  cursors: Partial<Record<Phase, Cursor>>;
  /** A phase's first page is taken from one side of a random point in the order of ids, and the next from the other. */
  window?: IdWindow;
  /** Items shown since loading last paused. */
  counter: number;
}

export const NO_PROGRESS: Progress = {
  items: [],
  done: [],
  cursors: {},
  tags: [],
  initialTags: [],
  focusTag: '',
  modules: [],
  counter: 0,
};
