/** A comment stands twice: in its author's private record, and in the copy that others read. Each deed writes both. */
import { stripValueVariant } from '@/core/data/catalogue/lookups';
import { cutText } from '@/core/data/cutText';
import {
  arrayRemove,
  arrayUnion,
  batch,
  type Changes,
  deleteField,
  get,
  increment,
  serverTimestamp,
  set,
  update,
  type Writes,
} from '@/core/data/gateway/database';
import type { ContentRecord } from '@/core/data/records/content';
import {
  type CommentRecord,
  type CommentReplyEntry,
  type ContentEngagementRecord,
  LONGEST_COMMENT,
} from '@/core/data/records/contentEngagement';
import { cutName } from '@/core/data/user/names';
import { type Reading, tellDiary, timed, writeOwnRecord, writePoints } from '../engagement/Reading';

export interface Commenting extends Reading {
  /** The person's record of the item. */
  record: ContentEngagementRecord;
  /** The item as it is stored. The rules refuse a comment under the modules that `item` was personalised to. */
  stored: ContentRecord | undefined;
}

/** Who has hidden it keeps it hidden, also after a correction. A first comment shows it. */
export const isNameShown = ({ comment, commentVisible }: CommentRecord) =>
  !comment || commentVisible === true;

/**
 * A missing item counts as `{}` and leaves both fields undefined. Modules lose their variant here:
 * `['calm.base']` is filed as `['calm']`.
 */
const filingOf = ({ leadership_category, leadership_quality }: ContentRecord = {}) => ({
  leadership_category,
  leadership_quality: leadership_quality && stripValueVariant(leadership_quality),
});

export function saveContentComment(commenting: Commenting, comment: string) {
  const { gateway, user, item, record, stored } = commenting;
  const commentVisible = isNameShown(record);
  // A correction under a hidden name does not count as one: it earns 2 points of type "content",
  // like a first comment, and leaves `commentsCount` alone.
  const isCorrection = Boolean(record.comment) && commentVisible;
  const userName = cutName(user.username);
  // Shared by both documents so that they stay equal. Each save adds a vote: a first comment
  // starts at 1, and a correction raises the total by 1.
  const fields = { ...filingOf(stored), comment, userName, commentVisible, commentVotes: increment(1) };
  tellDiary(commenting, { answer: comment });
  return batch(gateway, (writes) => {
    writeOwnRecord(commenting, writes, timed(fields));
    // Merging keeps the replies already in the copy. It would also keep an old name, so a hidden
    // one has to be deleted explicitly; the private record retains it for `showName`.
    writes.merge(gateway.contentComment(item.id, user.uid), {
      ...fields,
      userName: commentVisible ? userName : deleteField(),
      contentId: item.id,
      userId: user.uid,
      createdAt: serverTimestamp(),
    });
    // In the same batch as the texts, so the counter cannot move without them.
    if (isCorrection) writes.update(gateway.content(item.id), { commentsCount: increment(1) });
    earn(commenting, writes, isCorrection ? 3 : 2, {
      type: isCorrection ? 'social' : 'content',
      message: comment,
    });
  });
}

/** For a comment that is stored. */
export function showName(commenting: Commenting, commentVisible: boolean) {
  const { gateway, user, item, record } = commenting;
  return batch(gateway, (writes) => {
    writeOwnRecord(commenting, writes, { commentVisible });
    // The name comes back from the private record, not from the user's present name. `update`
    // rejects a missing document, and then the change to the private record fails with it.
    writes.update(gateway.contentComment(item.id, user.uid), {
      commentVisible,
      userName: commentVisible ? cutName(record.userName) : deleteField(),
    });
  });
}

export const upvoteComment = (commenting: Commenting, author: string) =>
  batch(commenting.gateway, (writes) => {
    changeBoth(commenting, writes, author, { commentVotes: increment(1) });
    earn(commenting, writes, 1);
  });

export function addReply(commenting: Commenting, author: string, comment: string) {
  const { uid, username } = commenting.user;
  // Without an id or a time, equal replies cannot be told apart: `arrayUnion` keeps one entry when
  // the same person sends the same text twice under the same name.
  const reply: CommentReplyEntry = {
    origin: 'resources',
    userId: uid,
    userName: cutName(username),
    comment,
  };
  return batch(commenting.gateway, (writes) => {
    changeBoth(commenting, writes, author, { commentsBack: arrayUnion(reply) });
    earn(commenting, writes, 2);
  });
}

/**
 * Takes `reply` exactly as stored, since every field has to match. The points earned by adding it
 * stay.
 */
export const removeReply = (commenting: Commenting, author: string, reply: CommentReplyEntry) =>
  batch(commenting.gateway, (writes) =>
    changeBoth(commenting, writes, author, { commentsBack: arrayRemove(reply) }),
  );

/**
 * Both documents belong to `author`, the writer of the comment, not to the person who acts. As
 * they are updated in the caller's batch, votes and replies cannot change in one and not in the
 * other.
 */
function changeBoth(
  { gateway, item }: Reading,
  writes: Writes,
  author: string,
  changes: Changes<CommentRecord>,
) {
  writes.update<CommentRecord>(gateway.contentBookmark(item.id, author), changes);
  writes.update(gateway.contentComment(item.id, author), changes);
}

/**
 * `act` is spread last and so replaces the defaults. Votes and replies pass none and are booked as
 * "social", with the acting person's own comment on the item as message, or "" if there is none.
 */
function earn(
  commenting: Commenting,
  writes: Writes,
  points: number,
  act?: { type: 'social' | 'content'; message: string },
) {
  // Points go by the modules of the personalised `item`, whereas comments are filed by those of
  // `stored`.
  const modules = stripValueVariant(commenting.item.leadership_quality ?? []);
  const message = commenting.record.comment ?? '';
  writePoints(commenting, writes, { points, type: 'social', message, leadership_quality: modules, ...act });
}

/** A comment from before there were copies gets one when its author opens the item. */
export async function restoreCopy({ gateway, user, item, record }: Omit<Commenting, 'stored'>) {
  const copy = gateway.contentComment(item.id, user.uid);
  // An existing copy is left as it is; writing over it would replace votes and replies with the
  // private record's.
  if (!record.comment || (await get(copy))) return;
  const { comment, commentVotes = 0, commentsBack, createdAt } = record;
  // Votes are carried over as a number, not incremented, and the old `createdAt` keeps the
  // comment's place in the order by date. The item is read here because this function is not given
  // `stored`.
  await set(copy, {
    ...filingOf(await get(gateway.content(item.id))),
    contentId: item.id,
    userId: user.uid,
    comment: cutText(comment, LONGEST_COMMENT),
    commentVotes,
    commentsBack,
    createdAt: createdAt ?? serverTimestamp(),
    commentVisible: isNameShown(record),
    userName: isNameShown(record) ? cutName(record.userName) : undefined,
  });
}

export async function removeNewMessages({ gateway, user, item }: Reading) {
  // The very entries found are passed to `arrayRemove`, so notices about other items survive. With
  // none found, nothing is written.
  const read = user.newMessages?.filter((entry) => entry?.contentId === item.id) ?? [];
  if (read.length > 0) await update(gateway.user(user.uid), { newMessages: arrayRemove(...read) });
}
