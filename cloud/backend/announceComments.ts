import { type CommentRecord, isShownComment } from '@/core/data/records/contentEngagement';
import type { InAppMessage, UserRecord } from '@/core/data/records/user';
import { isClosed } from '@/core/data/user/names';
import type { Backend } from './Backend';
import type { Step, WriteDuty } from './Duty';

/** Tells people of a new comment on a content that they commented on or keep, and an author of a new reply. */
export const announceComments: WriteDuty = {
  on: 'write',
  path: 'contents/{contentId}/contentsEngagement/{uid}',
  run(backend, { params: { contentId = '', uid: author = '' }, before = {}, after }) {
    if (!after) return [];
    const steps: Step[] = [];
    // One by one: a stranger may have filled his record, and the news would not fit in.
    const tell = (receiver: string, group: InAppMessage['group']) =>
      steps.push((each) => addUnread(each, receiver, group, contentId));
    // Only a long comment's name can be hidden, so such a one has been announced before.
    if (after.commentVisible === true && isShownComment(after.comment) && !isShownComment(before.comment)) {
      const records = backend.query<CommentRecord & { bookmark?: boolean }>(
        `contents/${contentId}/contentsEngagement`,
      );
      for (const { id, data } of records) {
        if (id !== author && (data.comment || data.bookmark)) tell(id, 'comment');
      }
    }
    const othersReplies = (record: CommentRecord) =>
      Array.isArray(record.commentsBack)
        ? record.commentsBack.filter((reply) => reply?.userId !== author).length
        : 0;
    if (othersReplies(after) > othersReplies(before)) tell(author, 'reply');
    return steps;
  },
};

/** Partners in a conversation may add entries up to the 200th, so these must never fill the list. */
const MOST_ANNOUNCED = 100;

function addUnread(backend: Backend, uid: string, group: InAppMessage['group'], contentId: string) {
  const user = backend.get<UserRecord>(`users/${uid}`);
  if (!user || isClosed(user)) return;
  const unread = Array.isArray(user.newMessages) ? user.newMessages : [];
  if (unread.some((entry) => entry?.group === group && entry?.contentId === contentId)) return;
  const outdated = unread.filter((entry) => entry?.group).slice(0, 1 - MOST_ANNOUNCED);
  const kept = unread.filter((entry) => !outdated.includes(entry));
  backend.update(`users/${uid}`, { newMessages: [...kept, { type: 'MESSAGES', group, contentId }] });
}
