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
import { MOST_FILTER_VALUES } from '@/core/data/gateway/fitList';
import type { ContentItem } from '../ContentItem';
import { readContents } from '../followContents';
import { readContent } from '../readContent';
import type { Filter, Page } from './nextPage';
import { PAGE_SIZE } from './Progress';

/** The rows may hold contents of other editions than the page names, where the query could not ask for them. */
export async function readPage(
  gateway: FirebaseGateway,
  page: Page,
  category?: string,
): Promise<ContentItem[]> {
  const { ids, filters = [], editions } = page;
  if (ids)
    return (await readContents({ gateway, ids })).filter((row) => !category || row.category === category);

  const all: Filter[] = [['active', '==', true], ...filters];
  if (category) all.push(['category', '==', category]);
  if (editions && combinations(filters) * editions.length <= MOST_FILTER_VALUES)
    all.push(['program', 'in', editions]);
  const rows = await getAll(
    query(gateway.contents(), ...all.map((filter) => where(...filter)), ...position(page), limit(PAGE_SIZE)),
  );
  return rows.map(readContent);
}

function combinations(filters: Filter[]) {
  return filters.reduce((product, [field, operator, value]) => {
    const asked = field === 'leadership_quality' ? expandModuleKeyWhere(operator, value)[1] : value;
    return product * (Array.isArray(asked) ? asked.length : 1);
  }, 1);
}

function position({ window, order, after }: Page) {
  if (window) return [whereId(window.direction, window.character)];
  if (!order) return after ? [whereId('>', after.id)] : [];
  return [orderBy(order, 'desc'), orderById('desc'), ...(after ? [startAfter(after[order], after.id)] : [])];
}
