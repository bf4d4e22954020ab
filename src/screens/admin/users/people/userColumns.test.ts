/*
 * Feeds stored records through `readPerson` and then through the columns, and compares the cells
 * under their headers. So it covers the reader and the columns together, including what a cell
 * shows when its field is missing or of the wrong type.
 */
import { timestampAt } from '@testing/timestampAt';
import { expect, test } from 'vitest';
import { readPerson } from '@/core/data/user/readPerson';
import { USER_COLUMNS } from './userColumns';

/**
 * Keyed by header, so a case can name just the cells it is about.
 */
const rowOf = (stored: object) =>
  Object.fromEntries(USER_COLUMNS.map(({ header, value }) => [header, value(readPerson('ana', stored))]));
/**
 * Built from local date parts, where month 2 is March, and turned from milliseconds into seconds.
 */
const MARCH = timestampAt(new Date(2024, 2, 5, 9, 7).getTime() / 1000);

// biome-ignore format: one line a case
test.each<[object, object]>([
  [{}, { Email: '-', Role: 'n/a', Self: 'n/a', OS: 'Browser', Mobile: 'not installed', Ver: 'n/a', Last: '-', Chats: '-', Content: 0, Tuto: '', 'A+M': 'n/a', 'D+M': 'W', 'F+M': 'M' }],
  [{ email: 'maya@example.com', onboardingResponses: ['calm', 'Student'] }, { Email: 'may****', Role: 'Student' }],
  [{ mobileDeviceToken: '' }, { OS: 'Mobile', Mobile: '(N) deinstalled', Alert: 'N' }],
  [{ mobileDevice: 'iOS', mobileDeviceToken: 'abc', mobileDevicePushNotificationAllowed: true, mobileNotifications: 'daily' }, { OS: 'iOS', Mobile: '(Y) daily', Alert: 'Y' }],
  [{ journeyStartedAt: MARCH }, { Last: '2024-03-05 [09:07]', First: '2024-03-05 [09:07]' }],
  [{ lastEngagement: MARCH }, { Last: '2024-03-05 [09:07]', First: '-' }],
  [{ dialogueCounter: 0, engagementCounter: 0, contentLiked: ['a'], contentBookmarked: ['a', 'b'] }, { Chats: 0, Eng: '-', Content: 3 }],
  [{ onBoardingDone: true, currentAssessment: '' }, { Onboard: 'N', Quiz: 'N' }],
  [{ dialogueStatus: 'open' }, { 'A+M': 'X' }],
  [{ dialogueStatus: 'open', muteAudio: true }, { 'A+M': 'M' }],
  [{ dialogueStatus: 'open', muteAudio: false, features: { darkmode: true, mentormode: false } }, { 'A+M': 'Y', 'D+M': 'B', 'F+M': 'F' }],
])('the row of %j', (stored, cells) => {
  // `toMatchObject` ignores cells that a case doesn't name.
  expect(rowOf(stored)).toMatchObject(cells);
});

test('a field of another type is missing, and the rest of the row stands', () => {
  // Each value has a type its field can't use, except `seconds`: that is a number, but far beyond
  // any date.
  const odd = {
    email: { toString: 1 },
    onboardingResponses: [{}, null],
    achievementSelf: 'me',
    lastEngagement: { seconds: 1e300 },
    dialogueCounter: 'many',
    features: [true],
    mobileDeviceToken: {},
  };
  // The row must equal that of an empty record, so each odd field counts as missing. The numeric
  // code is the exception and comes out as text.
  expect(rowOf({ ...odd, code: 2024 })).toEqual({ ...rowOf({}), Code: '2024' });
});
