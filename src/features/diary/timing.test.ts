/*
 * Checks how the time of day and the person's record decide which session is due, which dialogue
 * holds it and which journal week a statement falls into. The table at the top calls
 * `sessionStatus` alone, with a fixed clock. The tests with the cloud go through
 * `getOrCreateCurrentDialogue` or `addDiaryStatement` and then read back what was stored. Each
 * sets the clock before it acts, and the real one returns after each test.
 */
import { testCloud } from '@testing/testCloud';
import { afterEach, describe, expect, test, vi } from 'vitest';
import type { Timestamp } from '@/core/data/records/Timestamp';
import type { UserRecord } from '@/core/data/records/user';
import { addDiaryStatement } from './addDiaryStatement';
import { getOrCreateCurrentDialogue } from './getOrCreateCurrentDialogue';
import { sessionStatus } from './sessionStatus';

/**
 * The two windows meet at 15:00 and 04:00, and the second runs past midnight. Both ends are
 * excluded, so at 04:00 sharp neither is open.
 */
const WINDOWS = {
  primingFrom: '04:00',
  primingUntil: '15:00',
  reflectionFrom: '15:00',
  reflectionUntil: '04:00',
};

/** A time on Sunday, 5 May 2024, or on another day of that month. */
const at = (time: string, day = 5) => new Date(`2024-05-0${day}T${time}:00`);
/**
 * `seconds` is the one field that `sessionStatus` reads from a stamp. The time is local, as are
 * the windows, so the results do not hang on the machine's time zone.
 */
const stamp = (time: string, day = 5) => ({ seconds: at(time, day).getTime() / 1000 }) as Timestamp;
/**
 * Only `Date` is replaced, and it stands still: ages come out exact, while the real timers that
 * polling needs go on running.
 */
const setTime = (time: string) =>
  vi.useFakeTimers({ toFake: ['Date'], now: at(time), shouldAdvanceTime: false });

afterEach(() => vi.useRealTimers());

const begun: UserRecord = {
  phase: 'priming',
  dialogueStatus: 'running',
  primingSessionStartedAt: stamp('08:00'),
};
/**
 * A reflection begun the evening before. At 18:00 its window has been open for three hours: a
 * finish at 16:00 lies two hours back and counts as today's, one at 08:00 lies ten hours back and
 * does not.
 */
const lastEvening = (finishedAt: string): UserRecord => ({
  reflectionSessionStartedAt: stamp('20:00', 4),
  reflectionSessionFinishedAt: stamp(finishedAt),
});
const finished = { ...begun, primingSessionFinishedAt: stamp('08:10') };

// The rows sit close to the limits. A start 26 hours back is past the twelve that a session may
// last, and one four days ahead is taken as no start at all. A priming finished at 08:10 is still
// DONE at 18:00, but not at 21:00, 12 hours and 50 minutes later. A reflection finished at 22:00
// is DONE at 09:00 and no longer at 10:00, when exactly twelve hours have gone by.
test.each<[string, UserRecord, string, string]>([
  ['03:59', {}, 'TIME', 'START'],
  ['04:00', {}, 'TIME', 'TIME'],
  ['04:01', {}, 'START', 'TIME'],
  ['15:01', {}, 'PASSED', 'START'],
  ['00:00', {}, 'TIME', 'TIME'],
  ['10:00', begun, 'CONTINUE', 'TIME'],
  ['10:00', { ...begun, dialogueStatus: 'open' }, 'START', 'TIME'],
  ['10:00', { ...begun, primingSessionStartedAt: stamp('08:00', 4) }, 'START', 'TIME'],
  ['10:00', { ...begun, primingSessionStartedAt: stamp('08:00', 9) }, 'START', 'TIME'],
  ['10:00', finished, 'DONE', 'TIME'],
  ['18:00', finished, 'DONE', 'START'],
  ['21:00', finished, 'PASSED', 'START'],
  ['10:00', { reflectionSessionFinishedAt: stamp('01:00') }, 'START', 'TIME'],
  ['09:00', { reflectionSessionFinishedAt: stamp('22:00', 4) }, 'START', 'DONE'],
  ['10:00', { reflectionSessionFinishedAt: stamp('22:00', 4) }, 'START', 'TIME'],
  ['18:00', lastEvening('08:00'), 'PASSED', 'START'],
  ['18:00', lastEvening('16:00'), 'PASSED', 'DONE'],
])('at %s with %j priming is %s and reflection %s', (time, record, primingStatus, reflectionStatus) => {
  setTime(time);
  expect(sessionStatus({ ...WINDOWS, ...record })).toMatchObject({ primingStatus, reflectionStatus });
});

describe('with the cloud', () => {
  const cloud = testCloud();

  async function ullaAt(time: string, record: UserRecord = {}) {
    setTime(time);
    return cloud.person('ulla', { ...WINDOWS, ...record });
  }

  test('callers at the same time share one new dialogue, which a later one finds', async () => {
    const { gateway, user } = await ullaAt('18:00', { engagementCounter: -2, currentDialogue: 'old' });
    // Both calls start before either settles, so the second gets the pending promise of the first.
    const [first, second] = await Promise.all([1, 2].map(() => getOrCreateCurrentDialogue(gateway, user)));

    expect(second).toEqual(first);
    expect(await getOrCreateCurrentDialogue(gateway, user)).toEqual(first);
    // An array must match in length too, so this also proves that no second dialogue was created.
    expect(await cloud.collection('dialogues')).toMatchObject([
      { id: first?.currentDialogue, dialogueType: 'reflection', phase: 'created', xpStart: 0 },
    ]);
    expect(await cloud.document('users/ulla')).toMatchObject({
      currentDialogue: first?.currentDialogue,
      phase: 'reflection',
    });
  });

  const over: UserRecord = { dialogueStatus: 'ended', primingSessionFinishedAt: stamp('14:58') };
  // A session goes on for 45 minutes after its start, even past its window: 15:33 is 43 minutes
  // after 14:50, 15:36 is 46. One that is over gives way at once if the other window is open,
  // unless the status says that another round is running. In the last row the reflection began
  // later, so it is the one that counts.
  test.each<[string, UserRecord, string]>([
    ['15:33', {}, 'priming'],
    ['15:36', {}, 'reflection'],
    ['15:01', over, 'reflection'],
    ['15:01', { ...over, dialogueStatus: 'running' }, 'priming'],
    [
      '15:05',
      { ...over, dialogueStatus: 'running', reflectionSessionStartedAt: stamp('15:01') },
      'reflection',
    ],
  ])('at %s a session begun at 14:50, %j, leads to a %s dialogue', async (time, fields, kind) => {
    const record = { ...begun, currentDialogue: 'd1', primingSessionStartedAt: stamp('14:50'), ...fields };
    const { gateway, user } = await ullaAt(time, record);
    expect(await getOrCreateCurrentDialogue(gateway, user)).toMatchObject({ kind });
  });

  test('a finished session is opened again within its window', async () => {
    await cloud.put({ 'dialogues/d1': { userId: 'ulla', status: true } });
    const { gateway, user } = await ullaAt('10:00', { ...finished, currentDialogue: 'd1' });

    // The start lies two hours back, so the session is no longer fresh. Its window is open and its
    // phase fits, which leads to `reuseDialogue` and not to a new dialogue.
    expect(await getOrCreateCurrentDialogue(gateway, user)).toMatchObject({ currentDialogue: 'd1' });
    await expect.poll(() => cloud.document('dialogues/d1')).toMatchObject({ status: false, extend: 'add' });
  });

  test('a chat that was left in the middle is in the diary once the next one begins', async () => {
    const said = { userId: 'ulla', dialogueId: 'left', messageFilter: 'bot' };
    await cloud.put({
      'dialogues/left': { userId: 'ulla', dialogueType: 'priming', phase: 'running', createdAt: at('08:00') },
      'messages/m1': { ...said, isCoach: true, text: ['What matters today?'], createdAt: at('08:00') },
      'messages/m2': {
        ...said,
        isCoach: false,
        text: ['A quiet hour for the report'],
        createdAt: at('08:01'),
      },
      'messages/m3': {
        ...said,
        isCoach: true,
        text: ['I see.'],
        utteranceClass: ['utter_affirm_indicator'],
        createdAt: at('08:02'),
      },
    });
    const { gateway, user } = await ullaAt('18:00', { ...begun, currentDialogue: 'left' });
    // The status "running" makes `createDialogue` mark the old dialogue as ended. That write goes
    // on in the background, so the diary has to be polled.
    await getOrCreateCurrentDialogue(gateway, user);

    await expect
      .poll(() => cloud.collection('insightsWords/ulla/archive'))
      .toMatchObject([{ messages: [{ message: 'A quiet hour for the report', dialogueId: 'left' }] }]);
    // The new one has nothing to conclude yet.
    expect(await cloud.document('users/ulla')).toMatchObject({ dialogueStatus: 'ended', dialogueCounter: 1 });
  });

  test('a failed look-up fails the statement, and does not stand in the way of the next', async () => {
    const { gateway, user } = await ullaAt('10:00');
    await cloud.goOffline(gateway);
    // Without a current dialogue the look-up must ask the database. It fails before any message is
    // written, and its entry in `pendingLookUps` is removed all the same.
    await expect(addDiaryStatement(gateway, user, { answer: 'Lost' })).rejects.toThrow();

    await cloud.goOnline(gateway);
    // Two characters are too few, so this settles without storing anything. "Yes" has three and is
    // stored under the default question "Mindset".
    await addDiaryStatement(gateway, user, { answer: 'No' });
    await addDiaryStatement(gateway, user, { answer: 'Yes' });
    const texts = (await cloud.collection('messages')).map(({ text }) => text);
    expect(texts.sort()).toEqual([['Mindset'], ['Yes']]);
  });

  // Sunday at 10:00 belongs to the priming from 04:00, in the week that ends on Saturday the 11th.
  // At 01:00 the reflection of Saturday 15:00 is still open, so the week is the one ending on the
  // 4th. `day` is one day before the window's start in both.
  test.each([
    ['10:00', '2024-05-11', '2024-05-05 Sun 04:00:00', 'Sat'],
    ['01:00', '2024-05-04', '2024-05-04 Sat 15:00:00', 'Fri'],
  ])('a statement at %s goes into the week %s', async (time, week, date, day) => {
    const { gateway, user } = await ullaAt(time);
    const about = { question: 'Walk', utteranceClass: 'utter_ask_resources_goal', contentId: 'c1' };
    await addDiaryStatement(gateway, user, { ...about, answer: 'At noon', category: 'activities' });

    const messages = await cloud.collection('messages');
    const answer = messages.find(({ isCoach }) => !isCoach);
    expect(answer).toMatchObject({ message: 'At noon', contentId: 'c1', addFollowUp: false });
    // The class decides the lead-in before the category does, so the one for "activities" does not
    // appear.
    expect(messages.find(({ isCoach }) => isCoach)).toMatchObject({
      text: ['What is your intention on:', 'Walk'],
      messageFilter: 'extendedMessage',
    });
    expect(await cloud.document(`insightsWords/ulla/archive/${week}`)).toMatchObject({
      category: 'weeklyJournal',
      messages: [{ date, day, messageId: answer?.id, dialogueId: answer?.dialogueId, questionTitle: 'Walk' }],
    });
  });
});
