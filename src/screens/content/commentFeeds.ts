import { stripValueVariant } from '@/core/data/catalogue/lookups';
import type { FirebaseGateway } from '@/core/data/gateway/createGateway';
import { limit, orderBy, query, where } from '@/core/data/gateway/database';
import type { CommentRecord } from '@/core/data/records/contentEngagement';
import type { Person } from '@/core/data/records/user';
import { settings } from '@/core/settings';

export interface CommentFeed {
  key: 'commentFavorites' | 'commentComments' | 'commentResponses' | 'commentQuality' | 'commentCategory';
  /** The module or the program, for the last two. */
  subject?: string;
  /** Contents with something unread for the person. */
  unread?: string[];
}

const MOST_IDS = 9;
const MOST_COMMENTS = 50;

/** The comments whose contents make up a feed. Nothing where there is nothing to ask for. */
export function commentFeedQuery(
  gateway: FirebaseGateway,
  user: Person,
  { key, subject, unread = [] }: CommentFeed,
) {
  const written = query(gateway.comments(), where('comment', '>', ''), orderBy('comment', 'desc'));
  const newest = (filter: ReturnType<typeof where>) => query(written, filter, orderBy('createdAt', 'desc'));
  const on = (ids: string[]) => query(written, where('contentId', 'in', ids.slice(0, MOST_IDS)));

  if (key === 'commentComments' || key === 'commentResponses')
    return unread.length > 0 ? on(unread) : newest(where('userId', '==', user.uid));
  if (key === 'commentQuality' && subject)
    return query(
      newest(where('leadership_quality', 'array-contains', stripValueVariant(subject))),
      limit(MOST_COMMENTS),
    );
  if (key === 'commentCategory' && subject)
    return query(newest(where('leadership_category', '==', subject)), limit(MOST_COMMENTS));

  const favourites = [...unread, ...(user.contentBookmarked ?? []), ...(user.contentLiked ?? [])];
  if (favourites.length > 0) return on(favourites);
  return settings.communityFallbackContentId ? on([settings.communityFallbackContentId]) : undefined;
}

export const contentIdsOf = (comments: CommentRecord[]): string[] => [
  ...new Set(comments.flatMap(({ contentId, comment }) => (contentId && comment ? contentId : []))),
];

export const cacheKeyOf = ({ key, subject = 'default' }: CommentFeed, uid: string) =>
  `latestComments_${key}_${subject}_${uid}`;
