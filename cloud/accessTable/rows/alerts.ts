import { add, arrayUnion, merge, update } from '../operations';
import { type Actor, recordWith } from '../people';
import { allowed, type Family, refused } from '../Row';

const ALERT = { status: 'open', channel: 'email', scheduledAt: new Date('2024-05-05'), comment: 'Hello' };
const notice = (dialogueId: string) => ({ type: 'SUPPORT', dialogueId });
const schedule = (receiver: Actor, fields: object = {}) =>
  add(`users/${receiver}/notificationsScheduled`, { ...ALERT, userId: receiver, ...fields });

/** An alert is two writes: an unread entry in the receiver's record, and a notification. */
function alertRows(expect: typeof allowed, sender: Actor, receiver: Actor, dialogueId: string) {
  const entry = update(`users/${receiver}`, { newMessages: arrayUnion(notice(dialogueId)) });
  return [
    expect(sender, `leaves ${receiver} an unread entry through ${dialogueId}`, entry),
    expect(sender, `notifies ${receiver} through ${dialogueId}`, schedule(receiver, { dialogueId })),
  ];
}

const ULLA_HAS_UNREAD = recordWith('ulla', { newMessages: [notice('talkWithService')] });
const setUnread = (newMessages: unknown, others = {}) => update('users/ulla', { newMessages, ...others });

export const ALERTS: Family = {
  name: 'alerts',
  documents: {
    'dialogues/talkWithTeam': { userId: 'ulla', coachId: '#KARLSTEAM', dialogueType: 'SUPPORT' },
    'dialogues/talkWithService': { userId: 'ulla', coachId: 'default', dialogueType: 'SUPPORT' },
    'dialogues/chatSession': { userId: 'ulla', coachId: 'agent', dialogueType: 'priming' },
    'users/ulla/notificationsScheduled/reminder': { ...ALERT, userId: 'ulla' },
  },
  rows: [
    ...alertRows(allowed, 'karl', 'ulla', 'talkWithTeam'),
    ...alertRows(allowed, 'ulla', 'karl', 'talkWithTeam'),
    ...alertRows(allowed, 'ulla', 'admin', 'talkWithService'),
    ...alertRows(allowed, 'admin', 'ulla', 'talkWithService'),
    ...alertRows(allowed, 'ulla', 'admin', 'talkWithTeam'),
    ...alertRows(refused, 'xaver', 'ulla', 'talkWithTeam'),
    ...alertRows(refused, 'vera', 'ulla', 'talkWithTeam'),
    ...alertRows(refused, 'ulla', 'vera', 'talkWithTeam'),
    ...alertRows(refused, 'karl', 'ulla', 'talkWithService'),
    ...alertRows(refused, 'karl', 'ulla', 'chatSession'),
    ...alertRows(refused, 'karl', 'ulla', 'missingDialogue'),

    allowed('ulla', 'schedules a reminder', schedule('ulla')),
    refused('ulla', 'schedules one that is not open', schedule('ulla', { status: 'sent' })),
    refused('karl', 'notifies Ulla without naming a conversation', schedule('ulla')),
    refused(
      'karl',
      'notifies Vera by way of Ulla',
      schedule('ulla', { userId: 'vera', dialogueId: 'talkWithTeam' }),
    ),
    refused(
      'karl',
      'overwrites a reminder',
      merge('users/ulla/notificationsScheduled/reminder', { dialogueId: 'talkWithTeam' }),
    ),

    allowed(
      'karl',
      'adds to the unread entries',
      setUnread(arrayUnion(notice('talkWithTeam'))),
      ULLA_HAS_UNREAD,
    ),
    refused('karl', 'empties the unread entries', setUnread([]), ULLA_HAS_UNREAD),
    refused('karl', 'replaces the unread entries', setUnread([notice('talkWithTeam')]), ULLA_HAS_UNREAD),
    refused('karl', 'adds two entries at once', setUnread([notice('chatSession'), notice('talkWithTeam')])),
    refused(
      'karl',
      'changes a field beside the entry',
      setUnread([notice('talkWithTeam')], { username: 'Karl' }),
    ),
    refused(
      'ulla',
      'repeats an entry',
      update('users/admin', { newMessages: arrayUnion(notice('talkWithService')) }),
      recordWith('admin', { newMessages: [notice('talkWithService')] }),
    ),
    allowed('ulla', 'marks everything as read', setUnread([]), ULLA_HAS_UNREAD),
  ],
};
