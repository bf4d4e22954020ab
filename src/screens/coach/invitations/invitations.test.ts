/*
 * Tests the reading of a list and the choice of a time as plain functions, and `invite` against a
 * test cloud with a database, a clock and an outbox. The cloud tests store an invitation, move the
 * clock past its time with `pass`, and then look at mails, records and accounts. That order
 * matters, because `invite` only stores: what becomes of the invitation shows after the clock has
 * moved.
 */
import type { Mail } from '@cloud/backend/Backend';
import { testCloud } from '@testing/testCloud';
import { describe, expect, onTestFinished, test, vi } from 'vitest';
import { get } from '@/core/data/gateway/database';
import { chosenTime, invite, spacedOut } from './invite';
import { decodeList, readUserList } from './readUserList';

/**
 * In the form that `readUserList` gives to a typed code: both `river-team` and `riverteam` become
 * this.
 */
const CODE = '#RIVERTEAM';

describe('a list', () => {
  // Parted by semicolons, while some rows below use commas: the separator is found for each line
  // anew.
  const HEAD = 'email;first_name;team_code\r\n';

  test('is read by its columns, whatever parts them', () => {
    expect(
      readUserList(`${HEAD}a@x.org, Ann ,river-team\nshort,line\nA@x.org;Al;#RIVERTEAM\n`, [CODE]),
    ).toEqual({
      status: '2 new user accounts found in the list!',
      users: [
        { name: 'Ann', email: 'a@x.org', code: CODE },
        { name: 'Al', email: 'A@x.org', code: CODE },
      ],
    });
  });

  test.each([
    ['"Müller; Ann";ann@x.org;riverteam', 'Müller; Ann'],
    ['Müller, Ann;ann@x.org;riverteam', 'Müller, Ann'],
    ['"Ann ""Annie""\n of 7";"ann@x.org" ; "riverteam"', 'Ann "Annie" of 7'],
    ['"Ann;ann@x.org;riverteam\r\n\r\n', '"Ann'],
    ['Ann;ann@x.org;riverteam\r\n;;\r\n', 'Ann'],
  ])('takes a cell from %j as a spreadsheet wrote it', (line, name) => {
    // Starts with a byte order mark, which `TextDecoder` drops. Left in, it would keep the first
    // heading from being seen as a quoted cell, and its column would not be found.
    const head = '\uFEFF"first_name";email;team_code\r\n';
    const text = decodeList(new TextEncoder().encode(head + line).buffer);
    expect(readUserList(text, [CODE]).users).toEqual([{ name, email: 'ann@x.org', code: CODE }]);
  });

  // 0xfc cannot occur in UTF-8, so the strict decoder throws and the fallback reads it as ü.
  test('keeps its umlauts in the old code page of Windows', () => {
    expect(decodeList(Uint8Array.from([0x4d, 0xfc, 0x6c]).buffer)).toBe('Mül');
  });

  // The blank line counts in the row number, so the faulty row is 3, and the good row before it is
  // dropped too. An empty list is no error, just zero accounts.
  test.each([
    ['', '0 new user accounts found in the list!'],
    ['a@x.org,Ann,riverteam\n\nb@x.org,,riverteam', 'Error - Missing user information in row: 3'],
    ['a@x.org,Ann,lake', 'Error - Team Code not available: #LAKE'],
    ['a@x.org,Ann,riverteam\na@x.org,Al,riverteam', 'Error - Duplicate email: a@x.org'],
  ])('of %j gives nobody', (lines, status) => {
    expect(readUserList(HEAD + lines, [CODE])).toEqual({ users: [], status });
  });
});

// Fifteen days on from January 5 at 10:00 is January 20 at 10:00, which still counts; a quarter of
// an hour later does not. An empty date makes an invalid `Date`, and any comparison with that is
// false.
test.each([
  ['2031-01-20', '10:00', true],
  ['2031-01-20', '10:15', false],
  ['2020-01-01', '13:30', true],
  ['', '13:30', false],
])('on January 5 at ten, "%s" at %s may be chosen: %s', (date, time, isValid) => {
  expect(chosenTime({ date, time }, new Date(2031, 0, 5, 10)) !== undefined).toBe(isValid);
});

describe('an invitation', () => {
  const cloud = testCloud();
  // An hour ahead, so that nothing falls due while a test is still setting up.
  const DUE = new Date(Date.now() + 60 * 60_000);
  const ann = { name: 'Ann', email: 'Ann@Example.com', code: CODE, at: DUE };
  // Counts from `DUE`, not from the last call: `pass(2)` after `pass(1)` moves the clock by one
  // minute.
  const pass = (minutes: number) => cloud.setClock(new Date(DUE.getTime() + minutes * 60_000));
  const mailsTo = async (address: string) => (await cloud.outbox<Mail>()).filter(({ to }) => to === address);

  // Stores an active code and a coach who owns it, and returns `invite` bound to that coach. Hence
  // the double await in the tests: the inner one sets up, the outer one invites.
  async function coach() {
    await cloud.put({ [`signupCodes/${CODE}`]: { newUser: { groups: [CODE], roles: ['COACHEE'] } } });
    const { gateway, user } = await cloud.person('kim', {
      username: 'Kim',
      timezone: 'Asia/Tokyo',
      ownedGroups: [CODE],
    });
    return (invitee: Parameters<typeof invite>[2]) => invite(gateway, user, invitee);
  }

  test('makes an account when it is due, once, and only its holder gets the link', async () => {
    expect(await (await coach())(ann)).toMatchObject({ isInvited: true, isProblem: false });
    // `invite` adds a second to the time, so at `DUE` itself nothing goes out yet. The pass to
    // minute 2 shows that a later run sends nothing again.
    await pass(0);
    expect(await cloud.outbox()).toEqual([]);
    await pass(1);
    await pass(2);

    const [mail, ...further] = await mailsTo('ann@example.com');
    expect(further).toEqual([]);
    const copies = await mailsTo('kim@example.com');
    expect(copies).toHaveLength(1);
    // `oobCode` is the parameter that carries the one-time code in Firebase's account links. In
    // the coach's copy it would let the coach set Ann's password.
    expect(JSON.stringify(copies)).not.toContain('oobCode');
    expect(await cloud.collection('invitedUsers')).toMatchObject([{ emailInvitation: true }]);

    const password = 'her own choice';
    // Sets the password through the mailed link itself, so the sign-in below proves that the link
    // belongs to the new account.
    await fetch(mail?.links[0]?.url ?? '', {
      method: 'POST',
      body: new URLSearchParams({ newPassword: password }),
    });
    const device = await cloud.signIn({ email: 'ann@example.com', password });
    expect(await get(device.user(device.auth.currentUser?.uid ?? ''))).toMatchObject({
      username: 'Ann',
      groups: [CODE],
      roles: ['COACHEE'],
      primingFrom: '04:00',
    });
  });

  // With an entry in `accountEmails`, `invite` can tell the coach at once that the address is in
  // use; without one, the outcome reports no problem. Either way Ann's record gets no `groups`,
  // and the users remain two, Kim and Ann.
  test.each([true, false])(
    'only asks somebody with an account to join (known to the coach: %s)',
    async (isKnown) => {
      await cloud.person('ann');
      if (isKnown) await cloud.put({ 'accountEmails/ann@example.com': { userId: 'ann' } });
      expect(await (await coach())(ann)).toMatchObject({ isInvited: true, isProblem: isKnown });
      await pass(1);

      expect(await mailsTo('ann@example.com')).toMatchObject([{ text: expect.stringContaining(CODE) }]);
      expect(JSON.stringify(await cloud.outbox())).not.toContain('oobCode');
      expect(await cloud.document('users/ann')).not.toHaveProperty('groups');
      expect(await cloud.collection('users')).toHaveLength(2);
    },
  );

  // Mail programs tend to turn a bare `evil.example` into a link, so it may not survive in a name
  // or title. Here the title loses its dot, the username its line break, and the greeting keeps
  // just "Ann".
  test('says first that it comes from a coach, and leads nowhere but into the app', async () => {
    await cloud.put({ [`signupCodes/${CODE}`]: { programTitle: 'see evil.example' } });
    const { gateway, user } = await cloud.person('kim', { username: 'Velmo\nSupport', ownedGroups: [CODE] });
    await invite(gateway, user, { ...ann, name: 'Ann at evil.example' });
    await pass(1);
    const subject = 'A coach writes – Velmo Support: You are invited to see evil example';
    expect(await mailsTo('ann@example.com')).toMatchObject([
      { subject, text: expect.stringContaining(`Hi Ann,\n\n${subject}\n\n`) },
    ]);
    expect(JSON.stringify(await cloud.outbox())).not.toContain('evil.example');
  });

  test('asks no member to join', async () => {
    await cloud.person('ann');
    await (await coach())(ann);
    // Ann joins after the invitation was stored, so membership has to be looked up when the mail
    // is due.
    await cloud.change('users/ann', { groups: [CODE] });
    await pass(1);
    expect(await mailsTo('ann@example.com')).toMatchObject([{ text: expect.not.stringContaining(CODE) }]);
    expect(await cloud.collection('invitedUsers')).toMatchObject([
      { comment: 'Existing user is in the team already.' },
    ]);
  });

  test('sends the copy to the address that the coach signs in with, whatever he writes', async () => {
    expect(await (await coach())(ann)).toMatchObject({ isInvited: true });
    const [invitation] = await cloud.collection('invitedUsers');
    // Changes the stored address after the fact, to show that the copy does not follow this field.
    await cloud.change(`invitedUsers/${invitation?.id}`, { creatorEmail: 'ben@example.com' });
    await pass(1);
    expect(await cloud.outbox()).toMatchObject([
      { to: 'kim@example.com', subject: 'Copy of your own invitation – Ann' },
      { to: 'ann@example.com' },
    ]);
  });

  // Does without `coach()`, which would store the code as active. Kim owns the team, so the
  // invitation is saved and fails only when it falls due.
  test('into a team whose code has ended fails with a comment, and sends nothing', async () => {
    const { gateway, user } = await cloud.person('kim', { ownedGroups: [CODE] });
    await invite(gateway, user, ann);
    await pass(1);

    const [invitation] = await cloud.collection('invitedUsers');
    expect(invitation).toMatchObject({ comment: `The code ${CODE} is not active.` });
    expect(invitation).not.toHaveProperty('emailInvitation');
    expect(await cloud.outbox()).toEqual([]);
  });

  // A good address is stored first and then changed, so this tests the check at the time of
  // sending, not the one in `invite`.
  test.each(['ann@example..com', '__ann@example.com__'])('to %s fails with a comment too', async (email) => {
    await (await coach())(ann);
    const [{ id } = { id: '' }] = await cloud.collection('invitedUsers');
    // The rules admit what the form would not.
    await cloud.change(`invitedUsers/${id}`, { email });
    await pass(1);
    expect(await cloud.collection('invitedUsers')).toMatchObject([
      { comment: 'This is no valid email address.' },
    ]);
  });

  // Ann is due at `DUE` and Bob a minute later, each plus the second that `invite` adds. Half a
  // minute in, only Ann's mail is out.
  test('of a list goes out a minute after the one before', async () => {
    const users = ['ann', 'bob'].map((name) => ({ name, email: `${name}@example.com`, code: CODE }));
    await Promise.all(spacedOut(users, DUE).map(await coach()));
    await pass(0.5);
    expect([await mailsTo('ann@example.com'), await mailsTo('bob@example.com')]).toMatchObject([[{}], []]);
  });

  // Each case spoils one field of a good invitee. `#NOTMINE` passes the checks in `invite` and
  // fails on saving, which still has to come back as an outcome, not as an exception. The sixty
  // letters with "!" make sure that the address pattern gives up quickly on a long text.
  test.each([
    [{ email: 'a+b@example.com' }, 'Please make sure the email format'],
    [{ email: `${'a'.repeat(60)}!` }, 'Please make sure the email format'],
    [{ at: undefined }, 'Please choose a valid date'],
    [{ name: 'A' }, 'Please assign a sign-up coach-code'],
    [{ code: '#NOTMINE' }, 'The invitation could not be saved'],
  ])('with %j is a failure, and is not stored', async (fields, status) => {
    // A failed save is logged with `console.error`. That is silenced here, and put back even if
    // the test fails.
    const log = vi.spyOn(console, 'error').mockImplementation(() => {});
    onTestFinished(() => log.mockRestore());

    const outcome = await (await coach())({ ...ann, ...fields });
    expect(outcome).toMatchObject({
      isInvited: false,
      isProblem: true,
      status: expect.stringContaining(status),
    });
    expect(await cloud.collection('invitedUsers')).toEqual([]);
  });
});
