/*
 * Checks which of four made-up people pass each combination of filters, and when an address counts
 * as a test account. A case names only the filters it changes; `NO_FILTERS` supplies the rest.
 */
import { expect, test } from 'vitest';
import type { UserRecord } from '@/core/data/records/user';
import { isTestAccount, NO_FILTERS, passesFilters, type UserFilters } from './userFilters';

const TOKEN = 'x'.repeat(40);

// biome-ignore format: one line a person
const PEOPLE: Record<string, UserRecord> = {
  blank: {},
  teen: { onboardingResponses: ['Teenager'], timezone: 'Europe/London', mobileDevice: 'Android', mobileDeviceToken: TOKEN },
  student: { onboardingResponses: ['Student', 'calm'], timezone: 'America/Chicago', mobileDevice: 'iOS', channel: 'browser' },
  leader: { onboardingResponses: ['Executive'], timezone: 'Europe/Berlin', tutorialChecked: true, mobilePWAToken: TOKEN, mobilePWAPushNotificationAllowed: true },
};

// `blank` has no time zone and so is in neither 'english' nor 'non-english'. `student` passes both
// 'browser' and 'ios', having an iOS device and the browser channel. 'target-english' still finds
// `student` when 'Teenager' is chosen, because it ignores that choice.
test.each<[Partial<UserFilters>, string]>([
  [{}, 'blank teen student leader'],
  [{ lifeStage: 'Student' }, 'student'],
  [{ region: 'english' }, 'teen student'],
  [{ region: 'non-english' }, 'leader'],
  [{ region: 'target-english' }, 'student'],
  [{ region: 'target-english', lifeStage: 'Teenager' }, 'student'],
  [{ region: 'active-only', lifeStage: 'Teenager' }, 'teen'],
  [{ device: 'browser' }, 'blank student leader'],
  [{ device: 'android' }, 'teen'],
  [{ device: 'ios' }, 'student'],
  [{ device: 'tutorial' }, 'leader'],
  [{ device: 'notification' }, 'leader'],
  [{ device: 'pwm' }, 'leader'],
  [{ device: 'android', region: 'non-english' }, ''],
])('the filters %j let through: %s', (filters, names) => {
  // Keeps the order of `PEOPLE`, so the expected names must be written in that order.
  const passing = Object.entries(PEOPLE).filter(([, user]) =>
    passesFilters(user, { ...NO_FILTERS, ...filters }),
  );
  expect(passing.map(([name]) => name).join(' ')).toBe(names);
});

// Every fragment has to occur, in the same case. The empty ones check that '' isn't taken as
// found, neither in an address nor where there is none.
test.each([
  ['tess+1@velmo.example', ['tess', 'velmo'], true],
  ['tess@example.com', ['tess', 'velmo'], false],
  ['Tess@velmo.example', ['tess', 'velmo'], false],
  ['tess@velmo.example', ['', 'velmo'], false],
  [undefined, ['', ''], false],
])('%s with the fragments %j is a test account: %s', (email, fragments, expected) => {
  expect(isTestAccount({ email }, fragments)).toBe(expected);
});
