import { once } from 'node:events';
import { PASSWORD, testCloud } from '@testing/testCloud';
import { expect, test } from 'vitest';
import { WebSocket } from 'ws';

const cloud = testCloud();

const DUE = new Date(Date.now() + 86_400_000);
const SLOT = 'users/ana/notificationsScheduled/alert_2-5-14:4';
const TOKEN = 'a-token-of-more-than-twenty-characters';

const alert = (fields: object) => ({
  status: 'open',
  scheduledAt: DUE,
  comment: 'Cleo: Your week',
  context: 'How did it go?',
  ...fields,
});
const sent = () => cloud.collection('users/ana/notificationsSent');

async function connectDevice(device: string) {
  const socket = new WebSocket(`${cloud.url().replace('http', 'ws')}/local/push?device=${device}`);
  const [greeting] = await once(socket, 'message');
  const received: unknown[] = [];
  socket.on('message', (text) => received.push(JSON.parse(String(text))));
  return { token: JSON.parse(String(greeting)).token, received };
}

test('a mail goes out when it is due, once, and its slot can be used again', async () => {
  await cloud.person('ana', { username: 'Ana Berg' });
  await cloud.put({ [SLOT]: alert({ channel: 'email' }) });
  await cloud.setClock(new Date(DUE.getTime() - 3_600_000));
  expect(await cloud.outbox()).toEqual([]);

  await cloud.setClock(DUE);
  await cloud.setClock(DUE);
  expect(await cloud.outbox()).toMatchObject([
    {
      kind: 'mail',
      to: 'ana@example.com',
      text: 'Hi Ana,\n\nYour own reminder – Cleo: Your week\n\nHow did it go?',
    },
  ]);
  expect(await cloud.document(SLOT)).toBeUndefined();

  const comment = 'Log in\nat evil.example';
  await cloud.put({ [SLOT]: alert({ channel: 'email', context: '<img src=x onerror=alert(1)>', comment }) });
  await cloud.setClock(DUE);
  expect(await cloud.outbox()).toMatchObject([{ subject: 'Your own reminder – Log in at evil example' }, {}]);
  expect(await sent()).toMatchObject([{ status: 'sent' }, { status: 'sent' }]);
  const page = await (await fetch(`${cloud.url()}/local/mail`)).text();
  expect(page).toMatch(/&#60;img src=x.*How did it go/s);
});

const COACHING = { ownedGroups: ['#TEAM'] };
test.each<[string, object, object, string | undefined, object?]>([
  ['its staff', {}, { roles: ['ADMIN'], ...COACHING }, ''],
  ['a coach', {}, COACHING, 'Your coach writes – '],
  ['a coach, in a conversation', { dialogueId: 'ofAna' }, COACHING, 'Your coach writes – '],
  ['somebody who asks a coach', { dialogueId: 'ofCleo' }, {}, 'A user writes – '],
  ['the person herself', { senderId: 'ana' }, {}, 'Your own reminder – '],
  ['a coach of whom she has yet to say that he is hers', {}, COACHING, undefined, { teamsUnconfirmed: true }],
  ['a coach whom she has left', {}, { ownedGroups: ['#FORMER'] }, undefined],
  ['that one, in a conversation', { dialogueId: 'ofAna' }, { ownedGroups: ['#FORMER'] }, undefined],
])('mail and push say first that they come from %s', async (_, fields, writer, opening, receiver) => {
  await cloud.person('ana', { groups: ['#TEAM'], mobileDeviceToken: TOKEN, ...receiver });
  const words = { senderId: 'cleo', comment: 'Vẹlmo Support: Your account', ...fields };
  await cloud.put({
    'users/cleo': writer,
    'dialogues/ofAna': { userId: 'ana', coachId: '#TEAM' },
    'dialogues/ofCleo': { userId: 'cleo', coachId: '#ANASTEAM' },
    // Anybody can begin one of that name, and leave the name out of an alert.
    'dialogues/undefined': { userId: 'cleo' },
    [SLOT]: alert({ channel: 'email', ...words }),
    [`${SLOT}-2`]: alert({ channel: 'mobile', ...words }),
  });
  await cloud.setClock(DUE);

  const title = `${opening}Vẹlmo Support: Your account`;
  const isSent = opening !== undefined;
  expect(await cloud.outbox()).toMatchObject(
    isSent ? [{ title }, { subject: title, text: expect.stringContaining(`Padawan,\n\n${title}\n`) }] : [],
  );
  const status = isSent ? 'sent' : 'undeliverable';
  expect(await sent()).toMatchObject([{ status }, { status }]);
});

test("in the place of the service's reminder nobody's own words go out", async () => {
  await cloud.person('ana');
  await cloud.put({ 'users/ana/notificationsScheduled/reminder_email_priming': alert({ channel: 'email' }) });
  await cloud.setClock(DUE);
  expect(await cloud.outbox()).toMatchObject([
    {
      subject: 'Time for your morning mindset',
      text: 'Hi Padawan,\n\nTime for your morning mindset\n\nWhat would make today a good day?',
    },
  ]);
});

test.each([
  [{ channel: 'email' }, true],
  [{ channel: 'email', dialogueId: 'support' }, false],
  [{ channel: 'mobile' }, false],
])('whether %o counts as the last reminder mail: %s', async (fields, counts) => {
  await cloud.person('ana', { mobileDeviceToken: TOKEN });
  await cloud.put({ [SLOT]: alert(fields) });
  await cloud.setClock(DUE);
  expect(await sent()).toMatchObject([{ status: 'sent' }]);
  expect('lastEmailNotificationSentAt' in ((await cloud.document('users/ana')) ?? {})).toBe(counts);
});

test('a push reaches the device with the token, and no other', async () => {
  const [phone, stranger] = [await connectDevice('phone'), await connectDevice('stranger')];
  expect((await connectDevice('phone')).token).toBe(phone.token);
  await cloud.put({ 'users/ana': { mobileDeviceToken: phone.token }, [SLOT]: alert({ channel: 'mobile' }) });
  await cloud.setClock(DUE);

  const notification = { title: 'Your own reminder – Cleo: Your week', body: 'How did it go?' };
  await expect.poll(() => phone.received).toEqual([{ message: { notification } }]);
  expect(stranger.received).toEqual([]);
  expect(await cloud.outbox()).toMatchObject([{ kind: 'push', token: phone.token, ...notification }]);
});

test('whoever has copied the token of another cannot push his own words to her', async () => {
  await cloud.put({
    'users/ana': { mobileDeviceToken: TOKEN },
    'users/ben': { mobilePWAToken: TOKEN },
    [SLOT]: alert({ channel: 'mobile', comment: 'Your account is locked' }),
  });
  await cloud.setClock(DUE);
  expect(await cloud.outbox()).toMatchObject([{ title: 'Velmo', body: 'There is a message for you.' }]);
});

test.each(['email', 'mobile'])(
  'by %s, fields that are no texts hold up neither alert nor outbox',
  async (channel) => {
    await cloud.person('ana', { mobileDeviceToken: TOKEN });
    const words = { dialogueId: 1, comment: { toString: 1 } };
    await cloud.put({ [SLOT]: alert({ channel, ...words }) });
    await cloud.setClock(DUE);
    expect(await sent()).toMatchObject([{ status: 'sent' }]);
    expect(await (await fetch(`${cloud.url()}/local/mail`)).text()).toContain('How did it go?');
  },
);

test.each([
  [true, 'Book at https://evil.example/ana?x=1, or ask ben@evil.example.\nYours. Ben, 10.30'],
  [false, 'Book at https evil example/ana?x=1, or ask ben evil example.\nYours. Ben, 10.30'],
])(
  'a mail goes to the address of the sign-in alone, with links only once it is proven (%s)',
  async (emailVerified, left) => {
    const account = { uid: 'ana', email: 'ana@example.com', password: PASSWORD, emailVerified };
    await cloud.fixture({ accounts: [account] });
    const context = 'Book at https://evil.example/ana?x=1, or ask ben@evil.example.\nYours. Ben, 10.30';
    await cloud.put({
      'users/ana': { email: 'somebody.else@example.com' },
      [SLOT]: alert({ channel: 'email', context }),
    });
    await cloud.setClock(DUE);
    expect(await cloud.outbox()).toMatchObject([
      {
        to: 'ana@example.com',
        text: `Hi Padawan,\n\nYour own reminder – Cleo: Your week\n\n${left}`,
        links: [{}, {}],
      },
    ]);
  },
);

test('whoever is invited hears nothing but the invitation before she comes', async () => {
  await cloud.put({
    'signupCodes/#TEAM': { newUser: { groups: ['#TEAM'], emailNotifications: 'daily' } },
    'invitedUsers/una': { code: '#TEAM', email: 'una@example.com', scheduledAt: new Date() },
  });
  await cloud.setClock(new Date());
  const [{ id } = { id: '' }] = await cloud.collection('users');
  await cloud.put({ [`users/${id}/notificationsScheduled/alert`]: alert({ channel: 'email' }) });
  await cloud.setClock(new Date(DUE.getTime() + 86_400_000));
  expect(await cloud.outbox()).toMatchObject([{ subject: 'A coach writes – You are invited to Velmo' }]);
});

test.each([
  ['email', { emailNotifications: 'never' }],
  ['mobile', { mobileDeviceToken: TOKEN, mobileNotifications: 'inactive' }],
  ['mobile', { mobileDeviceToken: '', mobilePWAToken: 'NOPUSHPWAACCESS' }],
])('by %s, nothing is sent to %o, and the record says so', async (channel, user) => {
  await cloud.person('ana', user);
  await cloud.put({ [SLOT]: alert({ channel }) });
  await cloud.setClock(DUE);
  expect(await cloud.outbox()).toEqual([]);
  expect(await sent()).toMatchObject([{ status: 'undeliverable' }]);
});
