/*
 * Runs the support conversation functions against a test cloud and looks at what they leave
 * behind: dialogues, messages, unread entries on user records, and outgoing mails and pushes. Most
 * cases store the records, sign somebody in, call one function and then poll, because alerts
 * arrive some time after the call. The shared constants describe a client, her team and a
 * conversation between them; cases vary single fields of these.
 */
import { emailOf, PASSWORD, testCloud } from '@testing/testCloud';
import { beforeEach, expect, test } from 'vitest';
import { getAll, watch } from '@/core/data/gateway/database';
import { settings } from '@/core/settings';
import {
  archiveDialogue,
  type Conversation,
  createSupportDialogue,
  markAsRead,
  messagesOf,
  newestConversation,
  sendSupportMessage,
} from './supportConversation';

const cloud = testCloud();
const TEAM = '#TEAM';
/**
 * The part after the slash doesn't belong to the name that others read: mails say 'Ulla Berg'.
 */
const ULLA = { username: 'Ulla Berg/Team', roles: ['COACHEE'], groups: [TEAM], emailNotifications: 'daily' };
const TALK = { userId: 'ulla', coachId: TEAM, dialogueType: 'SUPPORT', title: 'Plan', phase: 'created' };
const conversation = { ...TALK, id: 'talk' } as Conversation;

/** Mails go to the addresses that people sign in with. */
beforeEach(() =>
  cloud.fixture({
    accounts: ['kim', 'ulla', settings.supportAccountUid].map((uid) => ({
      uid,
      email: emailOf(uid),
      password: PASSWORD,
    })),
  }),
);

const kim = () => cloud.person('kim', { username: 'Kim Lee/Coach', ownedGroups: [TEAM] });
/**
 * Undefined as long as nobody has been told anything, which is what the cases about silence check.
 */
const unreadOf = async (uid: string) => (await cloud.document(`users/${uid}`))?.newMessages;

/** Setting the clock starts the delivery, which otherwise waits for its next round. */
const delivered = () => cloud.setClock().then(() => cloud.outbox());

/**
 * Searches under the team's key alone, so it also proves that a new dialogue was stored with that
 * key. If nothing is found, `said` stays undefined.
 */
async function newest({ gateway }: Awaited<ReturnType<typeof kim>>) {
  const [found] = await getAll(newestConversation(gateway, 'ulla', [TEAM]));
  return { ...found, said: found && (await getAll(messagesOf(gateway, found))) };
}

test('a request begins with the greeting, and reaches the service where the team has no other owner', async () => {
  const service = settings.supportAccountUid;
  await cloud.put({
    [`users/${service}`]: { roles: ['ADMIN'] },
    'groups/#TEAM': { code: TEAM, owner: ['ulla'] },
  });
  const ulla = await cloud.person('ulla', { username: 'Ulla/Team' });
  await createSupportDialogue(ulla.gateway, ulla.user, { groupId: TEAM, question: 'I am stuck' });

  // The id is generated, so it is taken out here and compared with the unread entry below.
  const { id, ...stored } = await newest(ulla);
  expect(stored).toMatchObject({
    askHelp: 'I am stuck',
    username: 'Ulla',
    said: [
      { isCoach: true, text: ['How can we help you?'] },
      { isCoach: false, text: ['Messages and Notes'], username: 'Ulla' },
      { isCoach: false, text: ['I am stuck'] },
    ],
  });
  await expect
    .poll(() => unreadOf(service))
    .toEqual([{ type: 'SUPPORT', coachId: 'default', userId: 'ulla', groupId: TEAM, dialogueId: id }]);
  await expect.poll(delivered).toMatchObject([{ to: emailOf(service) }]);
});

// The name leads the subject only in the first row. With the role 'default', or without membership
// of the team, the title stands alone.
test.each([
  [{}, 'Ulla Berg: Plan'],
  // Coaches see no full name of these.
  [{ roles: ['default'] }, 'Plan'],
  [{ groups: ['#OTHER'] }, 'Plan'],
])(
  'a message to a team reaches its owners alone, from any screen: one with %j begins "%s"',
  async (fields, subject) => {
    const ulla = await cloud.person('ulla', { ...ULLA, ...fields });
    // Of the three listed owners one is the writer, and 'former' has no `ownedGroups` on his
    // record; neither may be told. The service has an owner to rely on and stays out as well.
    await cloud.put({
      'groups/#TEAM': { code: TEAM, owner: ['kim', 'ulla', 'former'] },
      'users/kim': { username: 'Kim Lee', email: 'kim@example.com', ownedGroups: [TEAM] },
      'users/former': { email: 'former@example.com' },
      [`users/${settings.supportAccountUid}`]: { roles: ['ADMIN'], email: 'desk@example.com' },
      'dialogues/talk': TALK,
    });
    // 'Latest' is no team. The expected entry carries the conversation's own key instead, so the
    // screen's `groupId` must not decide who is told.
    await sendSupportMessage(ulla.gateway, ulla.user, { conversation, groupId: 'Latest', text: 'Help!' });

    const entry = { type: 'SUPPORT', coachId: 'kim', userId: 'ulla', groupId: TEAM, dialogueId: 'talk' };
    await expect.poll(() => unreadOf('kim')).toEqual([entry]);
    await expect
      .poll(delivered)
      .toMatchObject([{ to: 'kim@example.com', text: `Hi Kim,\n\nA user writes – ${subject}\n\nHelp!` }]);
    // Comes after the polls above: before any delivery, these records would be empty in any case.
    for (const other of ['ulla', 'former', settings.supportAccountUid])
      expect(await unreadOf(other)).toBeUndefined();
  },
);

test('the owners of a team that the device knows are told of what was written without a connection', async () => {
  const { gateway, user } = await cloud.person('ulla', ULLA);
  await cloud.put({
    'groups/#TEAM': { code: TEAM, owner: ['kim'] },
    'users/kim': { ownedGroups: [TEAM] },
    'dialogues/talk': TALK,
  });
  // Waits until the device has received the team, and keeps the watch running while offline. Since
  // `end` is handed out by the callback, that must run after `watch` has returned.
  const stop = await new Promise<() => void>((resolve, reject) => {
    const end = watch(gateway.group(TEAM), (team) => team && resolve(end), reject);
  });
  await cloud.goOffline(gateway);
  // Kept as a promise and awaited only after the connection is back, so that the message is
  // written while offline.
  const sent = sendSupportMessage(gateway, user, { conversation, groupId: TEAM, text: 'Help!' });
  await cloud.goOnline(gateway);
  await sent;
  await expect.poll(() => unreadOf('kim')).toMatchObject([{ dialogueId: 'talk' }]);
  stop();
});

test('a coach begins without a greeting, and the client gets a push', async () => {
  const coach = await kim();
  const client = {
    uid: 'ulla',
    username: 'Ulla',
    groups: [TEAM],
    mobileDeviceToken: 'the-token-of-her-phone',
  };
  await cloud.put({ 'users/ulla': client });
  // The topic becomes the first message, where the request without one above has 'Messages and
  // Notes'.
  const request = { groupId: TEAM, user: client, topic: 'Monday', question: 'How was it?' };
  await createSupportDialogue(coach.gateway, coach.user, request);

  // The `userId` names whose conversation it is, not who wrote: it stays the client's even on the
  // coach's messages.
  const byCoach = { isCoach: true, coachId: 'kim', userId: 'ulla', username: 'Kim Lee/Coach' };
  expect(await newest(coach)).toMatchObject({
    username: 'Ulla',
    said: [
      { ...byCoach, text: ['Monday'] },
      { ...byCoach, text: ['How was it?'] },
    ],
  });
  // The client has a device token and no mail address, so the outbox holds a push with a `body`
  // rather than a mail.
  await expect.poll(delivered).toMatchObject([{ body: 'How was it?' }]);
  expect(await unreadOf('ulla')).toMatchObject([{ coachId: 'kim' }]);
});

test("an answer from a screen that doesn't know the client still mails her, by her own name", async () => {
  const { gateway, user } = await kim();
  await cloud.put({ 'users/ulla': { ...ULLA, email: 'ulla@example.com' }, 'dialogues/talk': TALK });
  // No `user` is passed, so the address and the name in the mail can come only from the stored
  // record.
  await sendSupportMessage(gateway, user, { conversation, groupId: 'Latest', text: 'Try this' });
  await expect
    .poll(delivered)
    .toMatchObject([
      { to: 'ulla@example.com', text: 'Hi Ulla,\n\nYour coach writes – Kim Lee: Plan\n\nTry this' },
    ]);
});

test('a client who has left the team still gets the unread entry', async () => {
  const { gateway, user } = await kim();
  // Her record has no groups any more, yet the conversation still carries the team's key, which
  // the coach owns.
  await cloud.put({ 'users/ulla': { ...ULLA, groups: [] }, 'dialogues/talk': TALK });
  await sendSupportMessage(gateway, user, { conversation, groupId: TEAM, text: 'All the best' });
  await expect.poll(() => unreadOf('ulla')).toMatchObject([{ dialogueId: 'talk' }]);
});

test('an archived conversation is opened again by the dialog, but not by the box or by blanks', async () => {
  const { gateway, user } = await kim();
  await cloud.put({ 'users/ulla': ULLA, 'dialogues/talk': TALK });
  const ended = { phase: 'session_ended', dialogueEnded: true };
  await archiveDialogue(gateway, 'talk');
  // Archiving writes a separate document beneath the dialogue. Its fields turn up on the dialogue
  // itself by the check below, where 'session_ended' has replaced the phase 'created'.
  expect(await cloud.document('dialogues/talk/postprocess/dialogueEnded')).toEqual(ended);

  const reply = { conversation, groupId: TEAM };
  await sendSupportMessage(gateway, user, { ...reply, text: ' \n' });
  await sendSupportMessage(gateway, user, { ...reply, text: 'In passing', inPassing: true });
  expect(await cloud.document('dialogues/talk')).toEqual({ ...TALK, ...ended });

  await sendSupportMessage(gateway, user, { ...reply, text: 'One more thing' });
  // Opening again restores the phase 'created', drops `dialogueEnded` and sets a `createdAt`,
  // which the stored dialogue didn't have before.
  expect(await cloud.document('dialogues/talk')).toEqual({ ...TALK, createdAt: expect.anything() });
  // The blank text was not stored; the one in passing was, although it left the conversation
  // archived.
  expect(await cloud.collection('messages')).toHaveLength(2);
});

test("a stranger's message is refused to its sender", async () => {
  const { gateway, user } = await cloud.person('stranger');
  await cloud.put({ 'users/ulla': ULLA, 'dialogues/talk': TALK });
  await expect(
    sendSupportMessage(gateway, user, { conversation, groupId: TEAM, text: 'Hi' }),
  ).rejects.toThrow();
});

test('reading a conversation clears all its entries, and no others', async () => {
  // Two entries belong to the conversation, under different groups, and both must go. The null
  // must neither break the filter nor be removed.
  const newMessages = [
    { dialogueId: 'read' },
    { dialogueId: 'other' },
    null,
    { dialogueId: 'read', groupId: 'Latest' },
  ];
  const { gateway, user } = await cloud.person('ulla', { newMessages });
  await markAsRead(gateway, user, 'read');
  expect(await unreadOf('ulla')).toEqual([{ dialogueId: 'other' }, null]);
});

// In the first row the coach does share a team with the client, but not the one whose key the
// conversation has. In the second the team fits and only the type is wrong.
test.each([
  ['he only coaches her in another team', '#OTHER', TALK],
  ['the dialogue is no support conversation', TEAM, { ...TALK, dialogueType: 'priming' }],
])("a coach's message that is refused since %s alerts nobody", async (_, owned, talk) => {
  const { gateway, user } = await cloud.person('kim', { ownedGroups: [owned] });
  // Has an address and wants daily mails, so a missing setting can't be the reason for the
  // silence.
  const client = { uid: 'ulla', email: 'ulla@example.com', emailNotifications: 'daily' as const };
  await cloud.put({ 'users/ulla': { ...client, groups: [TEAM, '#OTHER'] }, 'dialogues/talk': talk });

  const reply = { groupId: TEAM, user: client, conversation, text: 'Hi' };
  await expect(sendSupportMessage(gateway, user, reply)).rejects.toThrow();
  // A refused alert is logged.
  await expect.poll(() => cloud.collection('appErrors')).not.toHaveLength(0);
  // Only meaningful after the log entry: until then, an empty outbox could just mean that the
  // alert is still under way.
  expect(await delivered()).toEqual([]);
  expect(await unreadOf('ulla')).toBeUndefined();
});
