import { PUBLIC_EDITION } from '@/core/data/catalogue/publicEdition';
import { fitList } from '@/core/data/gateway/fitList';
import { isFieldName } from '@/core/data/isFieldName';
import { countsAsFilled } from '@/core/data/storedText';
import { shuffled } from '@/core/platform/chance';
import type { ContentItem } from '../ContentItem';
import type { FeedRequest } from './FeedRequest';
import { CONTENT_FEED_PHASES, type Cursor, type Order, type Phase, type Progress } from './Progress';

export type Filter = [
  field: string,
  operator: '==' | 'in' | 'array-contains' | 'array-contains-any',
  value: unknown,
];

/** One page to read: contents by id, or a query. */
export interface Page {
  ids?: string[];
  /** The ids are those that the host gave. */
  isHosts?: boolean;
  filters?: Filter[];
  /** Only contents of these editions. */
  editions?: string[];
  phase?: Phase;
  /** Only rows on one side of a point in the order of ids. Those in the page's own order follow. */
  window?: Progress['window'];
  order?: Order;
  /** The row after which the page begins. */
  after?: ContentItem;
}

const WINDOW_CHARACTERS = '789ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijk';
const NO_TOPIC = [
  'inform',
  'question',
  'chat',
  'request',
  'assessment',
  'intention',
  'conclusions',
  'accomplishment',
];
const BASE_PROGRAMS = ['clarity', 'priority', 'confidence'];
/** No content carries it. */
const NO_TAG = 'XFALSE';
const NOTHING: Page = { ids: [] };
/** Contents that are named by id lead a feed, but don't fill it. */
const MOST_BEFORE_OTHERS = 10;
/** More would leave the same query no room for the editions. */
const MOST_TAGS = 10;

/** Chooses what a feed reads next. */
export function nextPage(before: Progress, request: FeedRequest): { page: Page; progress: Progress } {
  const isFirst = !before.window;
  const progress = { ...withIntent(before, request), window: turned(before.window, request.random) };
  const { resultOfContentSearch: ids = [] } = request;
  const mark = (phase: Phase) => [...new Set([...progress.done, phase])];

  if (isFirst && ids.length > 0) {
    const page = { ids: ids.slice(0, MOST_BEFORE_OTHERS), isHosts: true, editions: editionsOf(request) };
    return { page, progress: { ...progress, done: mark('contentRecommendationsIds') } };
  }

  const phase = CONTENT_FEED_PHASES.find((phase) => isDue(phase, progress, request)) ?? 'contentCategories';
  const page = { ...PAGES[phase]({ ...progress, cursor: progress.cursors[phase] }, request), phase };
  if (phase !== 'contentIntentsQuality') return { page, progress: { ...progress, done: mark(phase) } };
  // As a feed's first page it runs once more, on the window's other side.
  return {
    page,
    progress: { ...progress, tags: progress.initialTags, done: isFirst ? progress.done : mark(phase) },
  };
}

function withIntent(progress: Progress, { filterIntent }: FeedRequest): Progress {
  if (!filterIntent || progress.tags.length > 0) return { ...progress, focusTag: '' };
  const words = filterIntent.split('_');
  const focusTag = words.at(-1) ?? '';
  const parsed = { ...progress, focusTag, initialTags: words.filter((word) => !NO_TOPIC.includes(word)) };
  return progress.done.length > 0
    ? parsed
    : { ...parsed, done: ['contentRecommendationsIds'], tags: [focusTag] };
}

function turned(window: Progress['window'], random: () => number): Progress['window'] {
  if (window) return { ...window, direction: window.direction === '<=' ? '>=' : '<=' };
  const character = WINDOW_CHARACTERS.charAt(Math.floor(random() * WINDOW_CHARACTERS.length));
  return { character, direction: random() < 0.5 ? '<=' : '>=' };
}

function isDue(phase: Phase, { done, tags }: Progress, { filterFlagCourse }: FeedRequest) {
  if (done.includes(phase)) return false;
  if (phase === 'contentCourse') return Boolean(filterFlagCourse);
  return tags.length > 0 || (phase !== 'contentIntentsQuality' && phase !== 'contentIntentsCategory');
}

const editionsOf = ({ onlyEditions }: FeedRequest) => onlyEditions && fitList(onlyEditions);
const windowed = ({ cursor, window }: Place, order?: Order): Page =>
  cursor ? { order, after: cursor.order === order ? cursor.row : undefined } : { order, window };

/** A single tag becomes part of a field path, so one that is no plain word finds nothing. */
function tagged(tags: string[], { filters = [], ...page }: Page): Page {
  const [tag = ''] = tags;
  if (tags.length > 1)
    return { ...page, filters: [...filters, ['intentSearchTags', 'array-contains-any', tags]] };
  return isFieldName(tag) ? { ...page, filters: [...filters, [`intentTags.${tag}`, '==', true]] } : NOTHING;
}

type Place = Progress & { cursor?: Cursor };

// Two phases, by intent within the module and by the base programs, take a list for a text or a text for a list. In
// today's records they find nothing.
const PAGES: Record<Phase, (progress: Place, request: FeedRequest) => Page> = {
  contentCourse: ({ cursor }, request) => ({
    filters: [
      ['leadership_quality', 'array-contains', request.module],
      ['isCourse', '==', true],
    ],
    editions: editionsOf(request),
    after: cursor?.row,
  }),

  contentRecommendationsIds({ cursor }, request) {
    const ids = recommendationIds(request);
    const { filterQuality, filterCategory, program } = request;
    if (ids.length >= 2) return { ids, editions: editionsOf(request) };
    const ofProgram: Filter = ['leadership_category', '==', program];
    if (!filterQuality) return { filters: [ofProgram], after: cursor?.row };
    const ofModule: Filter = ['leadership_quality', 'array-contains', filterQuality];
    return {
      filters: countsAsFilled(filterCategory) ? [ofProgram, ofModule] : [ofModule],
      editions: editionsOf(request),
      after: cursor?.row,
    };
  },

  contentIntentsQuality(progress, request) {
    const tags = shuffled(progress.tags, request.random);
    return tagged(tags.length > 5 ? [...progress.initialTags, ...tags.slice(0, 4)] : tags, {
      filters: [['leadership_quality', '==', request.module]],
      editions: editionsOf(request),
      ...windowed(progress),
    });
  },

  contentIntentsPrograms({ tags, cursor }, request) {
    const { programs = [] } = request.user;
    const own = programs.length > 6 ? programs.slice(0, 5) : programs;
    const editions =
      editionsOf(request) ?? (programs.some((code) => code !== PUBLIC_EDITION) ? own : undefined);
    const filters: Filter[] = editions ? [] : [['public', '==', true]];
    return tagged(tags.length > 0 ? fitList(tags, MOST_TAGS) : [NO_TAG], {
      filters,
      editions,
      after: cursor?.row,
    });
  },

  contentIntentsCategory(progress, { program, random }) {
    const tags = shuffled(progress.tags, random);
    return tagged(tags.length > 5 ? tags.slice(0, 4) : tags, {
      filters: [['leadership_category', '==', program]],
      ...windowed(progress),
    });
  },

  contentGrowthPath(progress, request) {
    const modules = fitList([request.module, ...(request.mainQualitiesIds ?? [])]);
    const page: Page = {
      filters: [['leadership_quality', 'array-contains-any', modules]],
      editions: editionsOf(request),
    };
    return progress.tags.length > 0
      ? tagged(progress.tags.slice(0, 1), { ...page, ...windowed(progress) })
      : { ...page, ...windowed(progress, 'contentVotes') };
  },

  contentQualities(progress, request) {
    const modules = progress.modules.length > 0 ? fitList(progress.modules) : [request.module];
    return {
      filters: [['leadership_quality', 'array-contains-any', modules]],
      editions: editionsOf(request),
      ...windowed(progress, 'contentVotes'),
    };
  },

  contentCategories(progress, request) {
    const page = { editions: editionsOf(request), ...windowed(progress, 'createdAt') };
    if (request.filterQuality)
      return { ...page, filters: [['leadership_quality', 'array-contains', request.filterQuality]] };
    const programs = [...new Set([request.program, ...BASE_PROGRAMS])];
    return page.editions
      ? page
      : { ...page, filters: [['leadership_category', 'array-contains-any', programs]] };
  },
};

/** Some of the contents that the person has met before, led by that of the last notification. */
function recommendationIds({ user, random }: FeedRequest) {
  const {
    contentBookmarked = [],
    contentLiked = [],
    contentRecommendations = [],
    contentLastNotification,
  } = user;
  const kept = shuffled([...contentBookmarked, ...contentLiked], random).slice(0, MOST_BEFORE_OTHERS);
  const mixed = shuffled([...contentRecommendations, ...kept], random);
  const led = new Set(contentLastNotification ? [contentLastNotification, ...mixed] : mixed);
  return [...led].slice(0, MOST_BEFORE_OTHERS);
}
