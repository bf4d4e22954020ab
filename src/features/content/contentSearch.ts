import { stripValueVariant } from '@/core/data/catalogue/lookups';
import { PUBLIC_EDITION } from '@/core/data/catalogue/publicEdition';
import type { FirebaseGateway } from '@/core/data/gateway/createGateway';
import { limit, query, type WithId, where } from '@/core/data/gateway/database';
import { isFieldName } from '@/core/data/isFieldName';
import type { ContentRecord } from '@/core/data/records/content';
import type { UserRecord } from '@/core/data/records/user';

export type ContentItem = WithId<ContentRecord>;

/** Contents of one category, by an intent's topic or else by a module. */
export interface ContentSearch {
  category: 'tips' | 'quotes';
  module: string;
  intent?: string;
}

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
  intent.split('_').findLast((word) => isFieldName(word) && !NO_TOPIC.includes(word));

/** Nothing where there is nothing to ask for. */
export function contentQuery(gateway: FirebaseGateway, search: ContentSearch) {
  const topic = topicOf(search.intent);
  if (!topic && !search.module) return undefined;
  const subject = topic
    ? where(`intentTags.${topic}`, '==', true)
    : where('leadership_quality', 'array-contains', search.module);
  return query(
    gateway.contents(),
    where('active', '==', true),
    where('category', '==', search.category),
    subject,
    limit(MOST_READ),
  );
}

/** What the person may see of the rows found, the best first. */
export function selectContents(
  rows: ContentItem[],
  search: ContentSearch,
  { programs = [], hidePublicContent }: Pick<UserRecord, 'programs' | 'hidePublicContent'>,
): ContentItem[] {
  const ownOnly = hidePublicContent && programs.length > 0;
  const isOffered = ({ program = PUBLIC_EDITION, public: isPublic }: ContentItem) =>
    programs.includes(program) || (!ownOnly && (isPublic || program === PUBLIC_EDITION));
  const fit = (item: ContentItem) =>
    Number(item.leadership_quality?.includes(stripValueVariant(search.module)) ?? 0);
  return rows.filter(isOffered).sort((a, b) => fit(b) - fit(a));
}
