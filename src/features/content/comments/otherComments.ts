import { cutText, withoutPiles } from '@/core/data/cutText';
import type { FirebaseGateway } from '@/core/data/gateway/createGateway';
import { limit, orderBy, query, where } from '@/core/data/gateway/database';
import {
  type CommentRecord,
  type CommentReplyEntry,
  isShownComment,
  LONGEST_COMMENT,
} from '@/core/data/records/contentEngagement';
import { countsAsFilled } from '@/core/data/storedText';
import { firstName, NO_NAME } from '@/core/data/user/names';
import { maskAddresses } from './maskAddresses';

export interface OtherCommentEntry {
  userId: string;
  userName: string;
  text: string;
  commentVotes: number;
  commentsBack?: CommentReplyEntry[];
}

export type CommentSorting = 'commentDate' | 'commentVotes';

/** By date only the comments with a name are read; by votes all. */
export function commentsQuery(
  gateway: FirebaseGateway,
  contentId: string,
  sorting: CommentSorting,
  most: number,
) {
  const order =
    sorting === 'commentDate'
      ? [where('commentVisible', '==', true), orderBy('createdAt', 'desc')]
      : [orderBy('commentVotes', 'desc')];
  return query(gateway.contentComments(contentId), ...order, limit(most));
}

export const shownName = (userName: string | undefined) =>
  countsAsFilled(userName) && userName !== NO_NAME ? firstName(userName) : 'User';

/** The writer's device has cut and masked it already, unless it was made not to. */
export const shownText = (comment: unknown) =>
  maskAddresses(cutText(withoutPiles(String(comment)), LONGEST_COMMENT));

/** The comments that are long enough to be shown. */
export const commentEntries = (records: CommentRecord[]): OtherCommentEntry[] =>
  records.flatMap(({ userId = '', userName, comment, commentVisible, commentVotes = 0, commentsBack }) =>
    isShownComment(comment)
      ? {
          userId,
          userName: shownName(commentVisible ? userName : undefined),
          text: shownText(comment),
          commentVotes: Math.max(0, commentVotes),
          commentsBack,
        }
      : [],
  );

/** Takes the newest first. One with more votes than all newer ones, and more than its author's own, moves to the front. */
export function favouritesFirst(newestFirst: OtherCommentEntry[]): OtherCommentEntry[] {
  const ordered: OtherCommentEntry[] = [];
  let most = 1;
  for (const entry of newestFirst) {
    if (entry.commentVotes > most) ordered.unshift(entry);
    else ordered.push(entry);
    most = Math.max(most, entry.commentVotes);
  }
  return ordered;
}
