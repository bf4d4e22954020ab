import type { Plain } from '@cloud/core/Reader';
import type { PersonalityTraitRecord } from '@/core/data/records/assessment';
import type { CommentRecord, CommentReplyEntry } from '@/core/data/records/contentEngagement';
import type { GroupRecord } from '@/core/data/records/group';
import { listOf } from '@/core/data/storedValues';
import { isClosed } from '@/core/data/user/names';
import type { Backend } from '../Backend';
import type { WriteDuty } from '../Duty';

type Comment = Plain<CommentRecord>;

/** Long enough to be shown, so that the replies below it are. */
const WITHDRAWN = 'This comment was deleted by its author.';

/** The collections whose records name their person, and the field in which they do. */
const NAMED_IN = [
  ['messages', 'userId'],
  ['dialogues', 'userId'],
  ['usersFollowUps', 'userId'],
  ['insightsEngagement', 'userId'],
  ['appErrors', 'userId'],
  ['accountEmails', 'userId'],
  ['invitedUsers', 'creatorId'],
  // It bears the name and address of the one who was invited.
  ['invitedUsers', 'newId'],
] as const;

/**
 * Deletes what is left of a person whose record was removed, or says that the account was deleted. Only `alertsSent`
 * stays: whoever could empty it could go on alerting strangers.
 */
export const forgetPerson: WriteDuty = {
  on: 'write',
  path: 'users/{uid}',
  run(backend, { before, after, params: { uid = '' } }) {
    const wasClosed = after && isClosed(after) && !(before && isClosed(before));
    if (after && !wasClosed) return;

    removeRecords(backend, uid);
    withdrawComments(backend, uid);
    withdrawFromTeams(backend, uid);
    // What a coach wrote belongs to the client's conversation. It stays without the name.
    for (const { path } of backend.query('messages', { where: [['coachId', '==', uid]] }))
      backend.update(path, { username: undefined });
  },
};

/**
 * What quotes a dialogue goes with it: its trigger holds what the person answered at the end of the chat, and the alerts
 * of a support conversation bear name and words.
 */
export const forgetDialogue: WriteDuty = {
  on: 'write',
  path: 'dialogues/{id}',
  run(backend, { path, before, after, params: { id } }) {
    if (after) return;
    backend.remove(`${path}/postprocess/dialogueEnded`);
    if (before?.dialogueType !== 'SUPPORT') return;
    for (const name of ['notificationsScheduled', 'notificationsSent'])
      for (const alert of backend.query(name, { group: true, where: [['dialogueId', '==', id]] }))
        backend.remove(alert.path);
  },
};

function removeRecords(backend: Backend, uid: string) {
  const partnerId = backend.get<PersonalityTraitRecord>(`personalityTrait/${uid}`)?.plenta?.user_guid;
  const below = {
    users: ['accounts', 'topics', 'badges', 'rankings', 'notificationsScheduled', 'notificationsSent'],
    insights: ['archive', 'assessments'],
    insightsWords: ['archive'],
    personalityTrait: ['archive', 'assessments'],
  };
  const collections = Object.entries(below).flatMap(([parent, names]) =>
    names.map((name) => `${parent}/${uid}/${name}`),
  );
  if (partnerId) collections.push(`users/${uid}/accounts/plenta/${partnerId}`);

  // The second name is that of a person's words after an unsubscription.
  const names = [uid, `unsubscribe:${uid}`];
  const found = [
    ...collections.flatMap((collection) => backend.query(collection)),
    ...NAMED_IN.flatMap(([collection, field]) =>
      backend.query(collection, { where: [[field, 'in', names]] }),
    ),
  ].map(({ path }) => path);
  const single = [`insights/${uid}`, `personalityTrait/${uid}`, `insightsWordsFilter/xtra${uid}`];
  for (const path of new Set([...found, ...single])) backend.remove(path);
}

/** What keeps a comment in its place above the replies. */
const PLACE = [
  'contentId',
  'userId',
  'createdAt',
  'commentVisible',
  'commentVotes',
  'leadership_category',
  'leadership_quality',
] as const;

/** A comment stands in its author's private record and in a public copy, and so do the replies to it. */
function withdrawComments(backend: Backend, uid: string) {
  const othersAmong = ({ commentsBack }: Comment) =>
    listOf<CommentReplyEntry>(commentsBack).filter((reply) => reply?.userId !== uid);

  for (const name of ['contentsEngagement', 'comments']) {
    const own = backend.query<CommentRecord>(name, { group: true, where: [['userId', '==', uid]] });
    for (const { path, data } of own) {
      const commentsBack = othersAmong(data);
      // One that others have replied to stays for their sake, without the words and the name.
      const place = Object.fromEntries(PLACE.map((field) => [field, data[field]]));
      if (commentsBack.length > 0) backend.set(path, { ...place, comment: WITHDRAWN, commentsBack });
      else backend.remove(path);
    }

    const answered = backend.query<CommentRecord>(name, { group: true, where: [['commentsBack', '>', []]] });
    for (const { id, path, data } of answered) {
      const commentsBack = othersAmong(data);
      const isAmong = commentsBack.length < listOf(data.commentsBack).length;
      if (id !== uid && isAmong) backend.update(path, { commentsBack });
    }
  }
}

/** As an owner who steps back by himself: a team without another one is closed. */
function withdrawFromTeams(backend: Backend, uid: string) {
  const teams = backend.query<GroupRecord>('groups', { where: [['owner', 'array-contains', uid]] });
  for (const { path, data } of teams) {
    const owner = listOf(data.owner).filter((one) => one !== uid);
    backend.update(path, { owner, ...(owner.length === 0 && { active: false }) });
  }
}
