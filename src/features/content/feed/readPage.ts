/*
 * Fetches one page of contents in the order the page asks for. Contents named by id go through
 * readContents; otherwise the filters and the position become a query for at most PAGE_SIZE rows.
 * A list of editions is split over several queries run at once, whose rows are then merged into
 * one page.
 */
import type { FirebaseGateway } from '@/core/data/gateway/createGateway';
import {
  getAll,
  limit,
  orderBy,
  orderById,
  query,
  startAfter,
  where,
  whereId,
} from '@/core/data/gateway/database';
import { expandModuleKeyWhere } from '@/core/data/gateway/expandModuleKeyWhere';
import { MOST_FILTER_VALUES, portionsOf } from '@/core/data/gateway/fitList';
import type { ContentItem } from '../ContentItem';
import { readContents } from '../followContents';
import { readContent } from '../readContent';
import type { Filter, Page } from './nextPage';
import { PAGE_SIZE } from './Progress';

export async function readPage(
  gateway: FirebaseGateway,
  page: Page,
  category?: string,
): Promise<ContentItem[]> {
  const { ids, filters = [], editions } = page;
  // Named ids bypass the filters, the editions and the page size; only the category still narrows
  // them.
  if (ids)
    return (await readContents({ gateway, ids })).filter((row) => !category || row.category === category);

  const all: Filter[] = [['active', '==', true], ...filters];
  if (category) all.push(['category', '==', category]);
  const read = (some: Filter[]) =>
    getAll(
      query(
        gateway.contents(),
        ...some.map((filter) => where(...filter)),
        ...position(page),
        limit(PAGE_SIZE),
      ),
    );
  if (!editions) return (await read(all)).map(readContent);

  // Strangers' contents would fill whole pages if the device had to sort them out.
  const portions = portionsOf(editions, Math.floor(MOST_FILTER_VALUES / combinations(filters)));
  // Each portion repeats all filters, so the queries differ only in the editions they ask for.
  const found = await Promise.all(portions.map((some) => read([...all, ['program', 'in', some]])));
  const rows = found.flat().map(readContent);
  // Each query may return a full page, so the merged rows are sorted before the cut. Rows of a
  // single query already stand in order.
  return portions.length > 1 ? rows.sort(asOrdered(page)).slice(0, PAGE_SIZE) : rows;
}

/** Puts the rows of several queries into the order that each of them has. */
function asOrdered({ order, window }: Page) {
  const rank = ({ createdAt, contentVotes }: ContentItem) =>
    (order === 'createdAt' ? createdAt?.toMillis() : contentVotes) ?? 0;
  // Equal ranks fall back to descending ids, as in the query. Without an order, or in a window,
  // ids ascend.
  return (a: ContentItem, b: ContentItem) =>
    order && !window ? rank(b) - rank(a) || (a.id < b.id ? 1 : -1) : a.id < b.id ? -1 : 1;
}

/**
 * List lengths multiply: filters of ten and two values make 20 combinations, and a single value
 * counts as one.
 */
function combinations(filters: Filter[]) {
  return filters.reduce((product, [field, operator, value]) => {
    const asked = field === 'leadership_quality' ? expandModuleKeyWhere(operator, value)[1] : value;
    return product * (Array.isArray(asked) ? asked.length : 1);
  }, 1);
}

function position({ window, order, after }: Page) {
  if (window) return [whereId(window.direction, window.character)];
  if (!order) return after ? [whereId('>', after.id)] : [];
  // The cursor needs the id beside the ordered value, or rows with equal votes could be skipped or
  // repeated.
  return [orderBy(order, 'desc'), orderById('desc'), ...(after ? [startAfter(after[order], after.id)] : [])];
}
