import type { FirebaseGateway } from '@/core/data/gateway/createGateway';
import { getAll, limit, query, where } from '@/core/data/gateway/database';
import type { ContentItem } from '@/features/content/ContentItem';
import type { TipSearch } from './tipSearch';

/** So few hits of the last tag say nothing. */
const FEWEST_HITS = 3;

/** The candidates for a search: those of its last two tags, or else of its category. */
export async function readTips(gateway: FirebaseGateway, search: TipSearch): Promise<ContentItem[]> {
  const { tags, category, modules, programs } = search;
  if (!programs && modules.length === 0) return [];
  const base = [where('active', '==', true), where('category', '==', 'tips'), scopeOf(search)];
  const read = (field: string, most: number) =>
    getAll(query(gateway.contents(), ...base, where(field, '==', true), limit(most)));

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
