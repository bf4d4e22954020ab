/*
 * Moves a person whose record says Berlin to other time zones and compares the whole record before
 * and after. moveTo() fakes both sources that the code asks, the system's zone name and the
 * clock's offset.
 */
import { testCloud } from '@testing/testCloud';
import { waitForPendingWrites } from 'firebase/firestore';
import { afterEach, expect, test, vi } from 'vitest';
import { detectTimezone, noteJourney } from './timezone';

const cloud = testCloud();
afterEach(() => void vi.restoreAllMocks());

/**
 * Any text but an empty one, so an '' in a row below means that this source raised no problem.
 */
const note = expect.stringMatching(/./);
const lastEngagement = expect.anything();

function moveTo(timeZone: string, offset: number) {
  // Read before the mock is in place, so that the other options stay real.
  const options = Intl.DateTimeFormat().resolvedOptions();
  vi.spyOn(Intl.DateTimeFormat.prototype, 'resolvedOptions').mockReturnValue({ ...options, timeZone });
  vi.spyOn(Date.prototype, 'getTimezoneOffset').mockReturnValue(offset);
}

// Offsets count minutes westward: 300 / 60 gives 5, hence "Etc/GMT+5" when the system names no
// zone. On UTC neither source helps, so both notes are stored and the record's zone stays Berlin.
test.each([
  ['Europe/Berlin', -60, 'Europe/Berlin', {}],
  ['Asia/Tokyo', -540, 'Asia/Tokyo', { timezone: 'Asia/Tokyo', lastEngagement }],
  ['UTC', 0, 'UTC', { timezoneProblem: { timezone: 'UTC', error: note, error2: note }, lastEngagement }],
  [
    '',
    300,
    'Etc/GMT+5',
    {
      timezone: 'Etc/GMT+5',
      timezoneProblem: { timezone: 'Etc/GMT+5', error: note, error2: '' },
      lastEngagement,
    },
  ],
])(
  'a person from Berlin on a device in "%s", %i minutes behind UTC',
  async (timeZone, offset, answer, changes) => {
    const { gateway, user } = await cloud.person('anna', { timezone: 'Europe/Berlin' });
    const before = await cloud.document('users/anna');
    moveTo(timeZone, offset);

    expect(detectTimezone(gateway, user)).toBe(answer);
    // detectTimezone() returns before its write is done, so the record can be compared only after
    // this.
    await waitForPendingWrites(gateway.db);
    expect(await cloud.document('users/anna')).toEqual({ ...before, ...changes });
  },
);

// Unlike detectTimezone(), noteJourney() leaves the record untouched on UTC and stores no problem.
test.each([
  ['Europe/Berlin', -60, {}],
  ['UTC', 0, {}],
  ['Asia/Tokyo', -540, { timezone: 'Asia/Tokyo', lastEngagement }],
])('an app that was left open in Berlin comes back into view in "%s"', async (timeZone, offset, changes) => {
  const { gateway, user } = await cloud.person('anna', { timezone: 'Europe/Berlin' });
  const before = await cloud.document('users/anna');
  moveTo(timeZone, offset);

  noteJourney(gateway, user);
  await waitForPendingWrites(gateway.db);
  expect(await cloud.document('users/anna')).toEqual({ ...before, ...changes });
});
