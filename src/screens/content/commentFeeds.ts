/*
 * Turns the description of a feed into Firestore queries for comments, and the comments found into
 * unique content ids. Feeds that start from known contents get one query for each content; the
 * others get a single query with a filter on the author, module or program. cacheKeyOf names a
 * feed by its key, subject and user.
 */
import { stripValueVariant } from '@/core/data/catalogue/lookups';
import type { FirebaseGateway } from '@/core/data/gateway/createGateway';
import { limit, orderBy, type Query, query, where } from '@/core/data/gateway/database';
import { fitList } from '@/core/data/gateway/fitList';
import { isDocumentId } from '@/core/data/isDocumentId';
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

/** A feed shows no more. */
const MOST_CONTENTS = 9;
/**
 * Counts comments and not contents: many of the fifty may be on the same content, so contentIdsOf
 * can return far fewer ids.
 */
const MOST_COMMENTS = 50;

/** Their comments tell which contents make up a feed. Without any there is nothing to ask for. */
export function commentFeedQueries(
  gateway: FirebaseGateway,
  user: Person,
  { key, subject, unread = [] }: CommentFeed,
): Query<CommentRecord>[] {
  // The comparison with an empty string leaves out documents whose comment is empty or missing.
  const written = <T>(comments: Query<T>) =>
    query(comments, where('comment', '>', ''), orderBy('comment', 'desc'));
  const latest = (filter: ReturnType<typeof where>, most: number) =>
    query(written(gateway.comments()), filter, orderBy('createdAt', 'desc'), limit(most));
  // One comment tells as much as a thousand.
  const on = (ids: string[]) =>
    fitList([...new Set(ids.filter(isDocumentId))], MOST_CONTENTS).map((id) =>
      query(written(gateway.contentComments(id)), limit(1)),
    );

  // Unread marks win over the author filter: with unread ["b"] only content b is asked for, and
  // without marks the user's own comments are.
  if (key === 'commentComments' || key === 'commentResponses')
    return unread.length > 0 ? on(unread) : [latest(where('userId', '==', user.uid), MOST_CONTENTS)];
  // The variant is taken off first, so "focus.base" matches comments filed under "focus". Without
  // a subject, this feed and the next fall through to the favourites.
  if (key === 'commentQuality' && subject)
    return [latest(where('leadership_quality', 'array-contains', stripValueVariant(subject)), MOST_COMMENTS)];
  if (key === 'commentCategory' && subject)
    return [latest(where('leadership_category', '==', subject), MOST_COMMENTS)];

  // The order decides who gets a place under the limit: unread, then bookmarked, then liked. With
  // b unread and a bookmarked, the result is b, a.
  const favourites = [...unread, ...(user.contentBookmarked ?? []), ...(user.contentLiked ?? [])];
  return on(favourites.length > 0 ? favourites : [settings.communityFallbackContentId]);
}

/**
 * A Set keeps the first place of each id, so the order of the queries carries over to the
 * contents.
 */
export const contentIdsOf = (comments: CommentRecord[]): string[] => [
  ...new Set(comments.flatMap(({ contentId, comment }) => (contentId && comment ? contentId : []))),
];

export const cacheKeyOf = ({ key, subject = 'default' }: CommentFeed, uid: string) =>
  `latestComments_${key}_${subject}_${uid}`;
