import { stripValueVariant } from '@/core/data/catalogue/lookups';
import type { FirebaseGateway } from '@/core/data/gateway/createGateway';
import { documentId, limit, query, type WithId, where } from '@/core/data/gateway/database';
import { isDocumentId } from '@/core/data/isDocumentId';
import type { ContentRecord } from '@/core/data/records/content';
import type { UserRecord } from '@/core/data/records/user';

export type ContentItem = WithId<ContentRecord>;

/** Contents by their ids, or of one category by an intent's topic or else by a module. */
export type ContentSearch =
  { ids: string[] } | { category: 'tips' | 'quotes'; module: string; intent?: string };

const MOST_IDS = 9;
const MOST_READ = 16;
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

/** The word of an intent that leads a search. It becomes part of a field path, so it has to be a plain word. */
const topicOf = (intent = '') =>
  intent.split('_').findLast((word) => /^[a-z0-9-]+$/i.test(word) && !NO_TOPIC.includes(word));

/** Nothing where there is nothing to ask for. */
export function contentQuery(gateway: FirebaseGateway, search: ContentSearch) {
  const active = query(gateway.contents(), where('active', '==', true));
  if ('ids' in search) {
    const ids = search.ids.filter(isDocumentId).slice(0, MOST_IDS);
    return ids.length > 0 ? query(active, where(documentId(), 'in', ids)) : undefined;
  }
  const topic = topicOf(search.intent);
  if (!topic && !search.module) return undefined;
  const subject = topic
    ? where(`intentTags.${topic}`, '==', true)
    : where('leadership_quality', 'array-contains', search.module);
  return query(active, where('category', '==', search.category), subject, limit(MOST_READ));
}

/** What the person may see of the rows found, the best first. */
export function selectContents(
  rows: ContentItem[],
  search: ContentSearch,
  { programs = [], hidePublicContent }: Pick<UserRecord, 'programs' | 'hidePublicContent'>,
): ContentItem[] {
  if ('ids' in search) return rows.toSorted((a, b) => search.ids.indexOf(a.id) - search.ids.indexOf(b.id));

  const ownOnly = hidePublicContent && programs.length > 0;
  const isOffered = ({ program = 'default', public: isPublic }: ContentItem) =>
    programs.includes(program) || (!ownOnly && (isPublic || program === 'default'));
  const fit = (item: ContentItem) =>
    Number(item.leadership_quality?.includes(stripValueVariant(search.module)) ?? 0);
  return rows.filter(isOffered).sort((a, b) => fit(b) - fit(a));
}
