/*
 * Checks the pure rules behind the reminder form, with plain records instead of a database. The
 * records and edits go through `shownSettings` first, as in the form, and its result feeds the
 * choices for app and mail. The remaining tests cover what is stored, which times are refused and
 * which averages stand in when insights are missing.
 */
import { expect, test } from 'vitest';
import type { UserRecord } from '@/core/data/records/user';
import { appChoice, emailChoice, pushWarnings } from './channelChoices';
import {
  REMINDER_TIME_FIELDS,
  settingsToStore,
  shownSettings,
  timeRefusal,
  usualTimes,
} from './reminderSettings';

const USUAL = { priming: '07:10', reflection: '20:30' };
const TOKEN = 'a-token-of-more-than-twenty-characters';

// A row without `saved` expects the field to be absent from what is stored, since the record has
// it and nobody edited it. When 07:10 is typed and is also the average, "" is saved. When the time
// was never set, the field is sent to fill the gap, again as "".
test.each([
  { when: 'the averages are unread', stored: '06:00', shown: '06:00' },
  { when: 'nothing is known', shown: '', saved: '' },
  { when: 'only the average is known', usual: USUAL, stored: '', shown: '07:10' },
  { when: 'it has never been set', usual: USUAL, shown: '07:10', saved: '' },
  { when: 'the averages come after an edit', usual: USUAL, typed: '08:00', shown: '08:00', saved: '08:00' },
  { when: 'the average is typed', usual: USUAL, stored: '06:00', typed: '07:10', shown: '07:10', saved: '' },
  { when: 'the field is emptied', usual: USUAL, stored: '06:00', typed: '', shown: '', saved: '' },
])('the morning time when $when', ({ stored, typed, usual, shown, saved }) => {
  // An emptied field is an edit with "", which differs from no edit: the key must be missing for
  // the record or the average to show through.
  const edits = typed === undefined ? {} : { emailPrimingReminderTime: typed };
  const user = { emailPrimingReminderTime: stored };
  expect(shownSettings(user, edits, usual).emailPrimingReminderTime).toBe(shown);
  expect(settingsToStore(user, edits, usual).emailPrimingReminderTime).toBe(saved);
});

test('another device keeps what it has set meanwhile, and a gap in the record is filled', () => {
  const user: UserRecord = {
    emailNotifications: 'weekly',
    primingDay: 'fri',
    emailPrimingReminderTime: '',
    emailReflectionReminderTime: '20:30',
  };
  // `toEqual` proves that the weekly mails and Friday stay out of the update. The empty morning
  // time stays out too, because "" counts as present and only undefined is a gap. The missing
  // `reflectionDay` is filled with its default.
  expect(settingsToStore(user, { mobileNotifications: 'daily' }, USUAL)).toEqual({
    mobileNotifications: 'daily',
    reflectionDay: 'thu',
  });
});

// Both ends of a window belong to it, so 04:00 is taken. 23:00 lies outside the morning window but
// equals the stored time, and "" sets no time at all. The evening window wraps: 02:30 passes as it
// comes before 04:00, while 14:59 is neither after 15:00 nor before 04:00.
test.each([
  ['priming', '04:00', true],
  ['priming', '22:00', false],
  ['priming', '23:00', true],
  ['priming', '', true],
  ['reflection', '02:30', true],
  ['reflection', '14:59', false],
] as const)('a reminder for %s at %s is taken: %s', (kind, time, isTaken) => {
  const windows = {
    primingFrom: '04:00',
    primingUntil: '15:00',
    reflectionFrom: '15:00',
    reflectionUntil: '04:00',
  };
  // Stored before there were windows.
  const user = { ...windows, emailPrimingReminderTime: '23:00' };
  const edits = { [REMINDER_TIME_FIELDS[kind]]: time };
  expect(timeRefusal(user, edits, kind) === undefined).toBe(isTaken);
});

test('an average that is missing is guessed', () => {
  const insightsPriming = { last4Weeks: { timeLocalMean: '06:20' } };
  // One missing insight discards the other's average as well, so 06:20 isn't used here. Once both
  // blocks exist, even an empty one, each time falls back by itself.
  expect(usualTimes({ insightsPriming })).toEqual({ priming: '07:45', reflection: '18:45' });
  expect(usualTimes({ insightsPriming, insightsReflection: { last4Weeks: {} } })).toEqual({
    priming: '06:20',
    reflection: '19:15',
  });
});

const PUSH = { mobilePWAToken: TOKEN, mobilePWAPushNotificationAllowed: true };

// The columns are the record, the app frequency, the mail frequency (undefined when no mail choice
// is offered) and the number of warnings. In the third row a token without permission already
// hides the mail choice, although push is still suppressed. The refusal in the fifth row is long
// enough for a token, so it is the comparison with `PUSH_REFUSED` that keeps mails on offer.
test.each<[UserRecord, string, string | undefined, number]>([
  [{}, 'suppressed', 'weekly', 2],
  [{ anonymousSignup: true, emailNotifications: 'never' }, 'suppressed', 'inactive', 2],
  [{ mobileDeviceToken: TOKEN }, 'suppressed', undefined, 1],
  [{ mobilePWAPushNotificationAllowed: true }, 'suppressed', 'weekly', 1],
  [{ mobilePWAToken: 'NOPUSHPWAACCESS' }, 'suppressed', 'weekly', 2],
  [PUSH, 'casually', undefined, 0],
  [{ ...PUSH, mobileNotifications: 'inactive' }, 'inactive', 'weekly', 0],
])('%o sees the app frequency %s, the mail frequency %s and %i warnings', (user, app, email, warnings) => {
  const shown = shownSettings(user, {});
  expect(appChoice(user, shown).value).toBe(app);
  expect(emailChoice(user, shown)?.value).toBe(email);
  expect(pushWarnings(user)).toHaveLength(warnings);
});
