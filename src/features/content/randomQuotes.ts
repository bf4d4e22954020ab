/*
 * Picks quotes of a module by reading a window of ids from a random key upwards, then downwards if
 * too few were found. Rows the person has excluded or may not see are dropped after reading, so a
 * window can yield fewer quotes than it read.
 */
import type { ProgramEntry } from '@/core/data/catalogue/entries';
import { findByValue } from '@/core/data/catalogue/lookups';
import { PUBLIC_EDITION } from '@/core/data/catalogue/publicEdition';
import type { FirebaseGateway } from '@/core/data/gateway/createGateway';
import { getAll, limit, query, where, whereId } from '@/core/data/gateway/database';
import { pickOne } from '@/core/platform/chance';
import type { ContentItem } from './ContentItem';
import { readContent } from './readContent';

export interface QuoteSearch {
  gateway: FirebaseGateway;
  module: string;
  /** Where in the order of ids the search begins. */
  key: string;
  most: number;
  leftOut: string[];
  /** The person's editions, and the catalogue's programs. */
  editions: string[];
  programs: ProgramEntry[];
}

const ID_CHARACTERS = [...'ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789'];
const MOST_READ = 10;
const ENOUGH = 4;

export const randomWindowKey = () => `${pickOne(ID_CHARACTERS)}${pickOne(ID_CHARACTERS)}`;

/** Quotes of a module from the key on, and where those are few, from the first id up to the key. */
export async function randomQuotes(search: QuoteSearch): Promise<ContentItem[]> {
  const { gateway, module, key, most, leftOut } = search;
  // Both windows include the key itself; the map keeps such a quote once, in the order of finding.
  const found = new Map<string, ContentItem>();
  for (const direction of ['>=', '<='] as const) {
    // With most at 5, three quotes lead to the second query and four do not. With most at 2, two
    // suffice.
    if (found.size >= Math.min(most, ENOUGH)) break;
    const rows = await getAll(
      query(
        gateway.contents(),
        where('active', '==', true),
        where('category', '==', 'quotes'),
        where('leadership_quality', 'array-contains', module),
        whereId(direction, key),
        limit(MOST_READ),
      ),
    );
    for (const row of rows) {
      if (!leftOut.includes(row.id) && isOffered(row, search))
        found.set(row.id, { ...readContent(row), leadershipQualitySearchTerm: module });
    }
  }
  return [...found.values()].slice(0, most);
}

function isOffered(quote: ContentItem, { programs, editions }: QuoteSearch) {
  const program = findByValue(programs, quote.leadership_category);
  // A program that is not public needs an edition the person has, or the public one. A quote whose
  // category has no program is not offered.
  return program && (program.public || [PUBLIC_EDITION, ...editions].includes(program.program ?? ''));
}
