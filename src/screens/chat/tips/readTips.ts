import { getAll, limit, type Query, query, queryEqual, where } from '@/core/data/gateway/database';
import type { ContentRecord } from '@/core/data/records/content';
import type { ContentItem } from '@/features/content/ContentItem';
import type { Chat } from '../session/Chat';
import type { TipSearch } from './tipSearch';

/** So few hits of the last tag say nothing. */
const FEWEST_HITS = 3;

/** The candidates for a search: those of its last two tags, or else of its category. */
export async function readTips(chat: Chat, search: TipSearch): Promise<ContentItem[]> {
  const { tags, category, modules, programs } = search;
  if (!programs && modules.length === 0) return [];
  const base = [where('active', '==', true), where('category', '==', 'tips'), scopeOf(search)];
  const read = (field: string, most: number) =>
    readOnce(chat, query(chat.gateway.contents(), ...base, where(field, '==', true), limit(most)));

  const [mainTag, lastTag] = tags.slice(-2);
  const [ofLastTag, main] = await Promise.all([
    lastTag ? read(`intentTags.${lastTag}`, 50) : [],
    read(mainTag ? `intentTags.${mainTag}` : `intentCategory.${category}`, 100),
  ]);
  return ofLastTag.length >= FEWEST_HITS ? [...ofLastTag, ...main] : main;
}

function scopeOf({ programs, modules }: TipSearch) {
  if (!programs) return where('leadership_quality', 'array-contains-any', modules);
  return programs.length > 1 ? where('program', 'in', programs) : where('public', '==', true);
}

const readings = new WeakMap<Chat, Set<{ query: Query<ContentRecord>; rows: Promise<ContentItem[]> }>>();

/** Turn after turn asks for the same hundred tips, and the next answer would wait while the device stores them again. */
function readOnce(chat: Chat, query: Query<ContentRecord>) {
  const known = readings.get(chat) ?? new Set();
  readings.set(chat, known);
  const reading = [...known].find((one) => queryEqual(one.query, query)) ?? { query, rows: getAll(query) };
  known.add(reading);
  reading.rows.catch(() => known.delete(reading));
  return reading.rows;
}
