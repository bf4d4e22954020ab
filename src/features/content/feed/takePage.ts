/*
 * Merges the rows of a fetched page into the feed's progress and decides what happens next. Each
 * new row is first checked against the person and the request, then placed in the list, and then
 * its tags and modules are remembered for later pages. Progress is replaced and not changed in
 * place, so the one passed in stays as it was. Afterwards the phase's cursor is stored, and the
 * result tells the caller to load, pause or end.
 */
import { matchesValueVariant } from '@/core/data/catalogue/lookups';
import { suitsLifeStage } from '@/core/data/user/lifeStages';
import { shuffled } from '@/core/platform/chance';
import type { ContentItem } from '../ContentItem';
import { personalizeContentQuality } from '../personalizeContentQuality';
import type { FeedRequest } from './FeedRequest';
import type { Page } from './nextPage';
import { PAGE_SIZE, type Progress } from './Progress';

/** An intent's few tips vary from time to time. */
const CHANCE_OF_A_TIP = 0.3;
/** Loading pauses after so many new items, until the person scrolls on. */
const SCREENFUL = 8;

/** The row as the feed would show it, if it is for this person. A hit of their search may be of any module. */
function admit(row: ContentItem, request: FeedRequest, isHit = false): ContentItem | undefined {
  const { user, modules, onlyEditions, filterCategory, roleFilter = true } = request;
  if (user.contentUnliked?.includes(row.id)) return undefined;
  // The expanded modules serve the match below; the request's override comes only at the end, so
  // that it cannot make a foreign row match.
  const expanded = personalizeContentQuality(row, user, { modules, expand: true });
  const matches = matchesValueVariant(request.module, expanded.leadership_quality);
  // A row outside the wanted editions still passes when its module matches.
  if (onlyEditions && !onlyEditions.includes(row.program ?? '') && !matches) return undefined;
  if (roleFilter && !suitsLifeStage(row, user)) return undefined;
  if (!matches && !isHit && !(filterCategory && row.leadership_category === filterCategory)) return undefined;
  return personalizeContentQuality(expanded, user, { override: request.overWriteQualityValue });
}

/** Takes a page's rows into the feed, and says whether loading goes on, pauses, or has come to its end. */
export function takePage(before: Progress, rows: ContentItem[], request: FeedRequest, page: Page) {
  const { visualLimit = 0 } = request;
  const areHits = request.isSearch && page.isHosts;
  let progress = before;
  for (const [index, row] of rows.entries()) {
    if (visualLimit > 0 && progress.items.length >= visualLimit) break;
    if (page.editions && !page.editions.includes(row.program ?? '')) continue;
    // Phases can return the same row, so an id already in the list is not admitted again.
    const item = progress.items.some(({ id }) => id === row.id) ? undefined : admit(row, request, areHits);
    // An item that place leaves out by chance still teaches its tags and modules. The
    // second-to-last row is exempt from that chance: index 14 of 16 rows.
    if (item) progress = learnFrom(item, place(item, progress, request, index === rows.length - 2), request);
  }

  const { phase, window, order } = page;
  // A short page normally closes its phase, but a window page that names an order goes on even
  // when it has few or no rows.
  const goesOn = rows.length === PAGE_SIZE || Boolean(window && order);
  if (phase) {
    // A window's cursor drops the order, and a phase that does not go on stores undefined.
    const cursor = goesOn ? { row: rows.at(-1), order: window ? undefined : order } : undefined;
    progress = {
      ...progress,
      cursors: { ...progress.cursors, [phase]: cursor },
      done: goesOn ? progress.done.filter((each) => each !== phase) : progress.done,
    };
  }

  const { done, counter, items } = progress;
  const isLimited = visualLimit > 0;
  const hasEnded =
    (isLimited && items.length >= visualLimit) || (!goesOn && done.includes('contentCategories'));
  // A feed with a visualLimit does not pause: it loads until it is full or has ended. An empty
  // page also asks for the next one, since it gave the person nothing new to scroll through.
  if (!hasEnded && (isLimited || counter < SCREENFUL || rows.length === 0))
    return { progress, next: 'load' } as const;
  // What exceeds a screenful counts towards the next pause: 9 new items carry 1. From 15 on the
  // carry is 4, so 16 items are followed by a pause after 4 more.
  const carried = counter >= 15 ? 4 : counter % SCREENFUL;
  return { progress: { ...progress, counter: carried }, next: hasEnded ? 'end' : 'pause' } as const;
}

const isOfModule = (item: ContentItem, { module }: FeedRequest) =>
  Boolean(item.leadership_quality?.includes(module));

function place(
  item: ContentItem,
  progress: Progress,
  request: FeedRequest,
  isSecondToLast: boolean,
): Progress {
  const isByChance = Boolean(request.filterIntent && request.visualLimit);
  // A draw below 0.7 leaves the item out, and progress returns unchanged.
  if (isByChance && !isSecondToLast && request.random() < 1 - CHANCE_OF_A_TIP) return progress;
  // Leading items go to the very front, so a later one stands before an earlier one.
  const leads =
    !isByChance &&
    (item.id === request.user.contentLastNotification ||
      (progress.focusTag.length > 1 && isOfModule(item, request)));
  return {
    ...progress,
    items: leads ? [item, ...progress.items] : [...progress.items, item],
    counter: progress.counter + 1,
  };
}

/** The tags and modules of an admitted item steer the pages to come. */
function learnFrom(item: ContentItem, progress: Progress, request: FeedRequest): Progress {
  const modules = [...new Set([...progress.modules, ...(item.leadership_quality ?? [])])];
  if (!Array.isArray(item.intentSearchTags)) return { ...progress, modules };
  const isOn = (tag = '') => item.intentTags?.[tag] === true;
  const [lead] = progress.tags;
  const isRelated = (tag: string) =>
    progress.focusTag.includes(tag) || (isOfModule(item, request) && isOn(lead) && isOn(tag));
  // With an intent, the first tag stays and the others are replaced by this item's related tags in
  // random order. Otherwise the item's active tags are appended, and older ones keep their place.
  const tags = request.filterIntent
    ? [...progress.tags.slice(0, 1), ...shuffled(item.intentSearchTags.filter(isRelated), request.random)]
    : [...progress.tags, ...item.intentSearchTags.filter((tag) => isOn(tag))];
  // New tags may give this phase more to ask for, so it is opened again.
  const done = progress.done.filter((phase) => phase !== 'contentIntentsCategory');
  return { ...progress, modules, done, tags: [...new Set(tags)] };
}
