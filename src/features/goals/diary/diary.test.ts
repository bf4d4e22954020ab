/*
 * Tests how journal entries become days, labels and moods, and how a corrected answer is stored.
 * The first three parts call plain functions with made-up entries. The last one seeds a test
 * cloud, corrects an answer as a signed-in person and reads the records back.
 */
import { testCloud } from '@testing/testCloud';
import { describe, expect, test } from 'vitest';
import { correctAnswer } from './correctAnswer';
import { type Entry, journalDays, moodsOf, timeLabel } from './journalDays';

/** As stored: `day` names another day than `date`. The 3rd is a Sunday. */
const on = (day: number, message: string): Entry => ({
  date: `2024-03-0${day} Xxx 04:00:00`,
  day: 'Sat',
  message,
});

// biome-ignore format: one line a case
test.each<[string, Entry[], string[]]>([
  ['the longest answer is the key, of equals the first', [on(3, 'a'), on(3, 'bbb'), on(3, 'ccc')], ['Sun bbb: ccc bbb a']],
  ['the latest day comes first, and the undated last', [{ message: 'w' }, on(4, 'm'), on(6, 'x')], ['Wed x: x', 'Mon m: m', 'Week w: w']],
  ['a day that comes back keeps its earlier answers', [on(4, 'long'), on(5, 't'), on(4, 'm')], ['Tue t: t', 'Mon long: m long']],
  ['a day without an answer has no card', [on(4, '')], []],
  ['without a date the stored day holds', [{ day: 'Fri', message: 'f' }], ['Fri f: f']],
])('%s', (_, entries, expected) => {
  // One text for each day shows three things at once: the order of the days, the key answer and
  // the order within the day. For "a", "bbb" and "ccc" on the 3rd it is "Sun bbb: ccc bbb a".
  const told = journalDays(entries).map((day) => `${day.name} ${day.key.message}: ${day.entries.map(({ message }) => message).join(' ')}`);
  expect(told).toEqual(expected);
});

// Labels are cut from the text by position, so the expected time is the stored one, whatever the
// time zone of the machine. Under "Week" the date comes first and loses one leading zero: "03-16"
// becomes "3-16".
test.each([
  ['2024-12-16 Mon 04:00:00', 'Mon', '04:00'],
  ['2024-12-16 Mon 04:00:00', 'Week', '12-16 04:00'],
  ['2024-03-16 Sat 15:00:00', 'Week', '3-16 15:00'],
])('%s under %s is labelled %s', (date, day, label) => {
  expect(timeLabel({ date }, day)).toBe(label);
});

test('the moods of a Sunday stand second in their week', () => {
  // The first day has a mood of 1, so a look-up that is off by one would show. For the Sunday, 4.5
  // rounds to 5, and "-" is not a number and ends as 0.
  const week = (sunday: number | string) => ({
    currentWeek: { weekdaySummary: [{ meanMeasurement: 1 }, { meanMeasurement: sunday }] },
  });
  const record = { insightsPriming: week(4.5), insightsReflection: week('-') };
  expect(moodsOf(record, new Date(2024, 2, 3))).toEqual({ morning: 5, evening: 0 });
});

describe('a correction', () => {
  const cloud = testCloud();
  const WEEK = 'insightsWords/ulla/archive/2024-03-09';
  // No dialogue called "gone" is stored, so its update fails in the background, and the correction
  // must succeed all the same.
  const entry = { ...on(3, 'Tpyo'), messageId: 'm1', dialogueId: 'gone' };
  const correction = { uid: 'ulla', week: '2024-03-09', entry, text: 'Typo' };

  test('changes the journal and the message, also when the dialogue is gone', async () => {
    const { gateway } = await cloud.person('ulla');
    const other = { ...on(4, 'Added meanwhile'), messageId: 'm2' };
    await cloud.put({
      [WEEK]: { category: 'weeklyJournal', messages: [entry, other] },
      'messages/m1': { userId: 'ulla', dialogueId: 'gone', isCoach: false, text: ['Tpyo'] },
    });
    await correctAnswer(gateway, correction);
    // The journal can be read at once because `correctAnswer` waits for its transaction. The
    // second entry has another `messageId` and must come through unchanged.
    expect(await cloud.document(WEEK)).toMatchObject({ messages: [{ ...entry, message: 'Typo' }, other] });
    // The message is written in the background after `correctAnswer` has settled, hence the
    // polling.
    await expect
      .poll(() => cloud.document('messages/m1'))
      .toMatchObject({ text: ['Typo'], textOriginal: ['Tpyo'] });
  });

  test('fails when the week cannot be written', async () => {
    // Vera is signed in, but the correction names Ulla's journal. The transaction is awaited, so
    // its error reaches the caller.
    const { gateway } = await cloud.person('vera');
    await expect(correctAnswer(gateway, correction)).rejects.toThrow();
  });
});
