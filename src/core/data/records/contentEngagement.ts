import type { Timestamp } from './Timestamp';

/** Two equal replies of one person are one entry. */
export interface CommentReplyEntry {
  origin: 'resources';
  userId: string;
  userName?: string;
  comment: string;
}

/** `contents/{contentId}/comments/{uid}`: the public copy of the comment in a person's engagement record. */
export interface CommentRecord {
  contentId?: string;
  userId?: string;
  /** Of the last save. */
  createdAt?: Timestamp;
  comment?: string;
  /** In the copy only while `commentVisible` is true. */
  userName?: string;
  commentVisible?: boolean;
  /** One for each save by the author, and one for each upvote. */
  commentVotes?: number;
  commentsBack?: CommentReplyEntry[];
  /** The program and the base keys of the modules of the stored content. */
  leadership_category?: string;
  leadership_quality?: string[];
}

/**
 * `contents/{contentId}/contentsEngagement/{uid}`: all that one person did with one content. It is private. Here
 * `createdAt` moves with most of the person's acts.
 */
export interface ContentEngagementRecord extends CommentRecord {
  origin?: 'resources';
  opened?: boolean;
  /** The full text was opened. */
  read?: boolean;
  bookmark?: boolean;
  vote?: 'up' | 'down' | '';
  type?: 'vote';
  /** What the person has committed to. */
  actions?: string[];
  /** The answer to the content's interactive question at that index. */
  [answer: `interactiveQuestionsResponse_${number}`]: string | undefined;
  coachResponse?: string;
}

export const answerField = (index: number) => `interactiveQuestionsResponse_${index}` as const;

/** Of a comment, and of a reply. The rules take no more. */
export const LONGEST_COMMENT = 2000;

/** Others see a comment only from this length on. */
export const isShownComment = (comment: unknown): comment is string =>
  typeof comment === 'string' && comment.length > 20;
