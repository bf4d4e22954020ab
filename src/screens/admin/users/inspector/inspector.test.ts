/*
 * Checks the helpers around the dialogue inspector: whose dialogue it is, which facts are shown,
 * how a message is labelled, and how an intent is stored on a content. The first three are tables
 * of cases on pure functions. The last one runs against a test cloud, because the merging of
 * labels happens in the database.
 */
import { testCloud } from '@testing/testCloud';
import { timestampAt } from '@testing/timestampAt';
import { describe, expect, test } from 'vitest';
import { readMessage } from '../readRecords';
import { addIntentToContent } from './addIntentToContent';
import { inspectedFacts } from './inspectedFacts';
import { messageLabels } from './messageLabels';
import { personIdOf } from './personIdOf';

test.each([
  ['maya', 'maya'],
  ['unsubscribe:maya', 'maya'],
  ['unsubscribe:maya/accounts/alexa', undefined],
  ['unsubscribe:..', undefined],
  [undefined, undefined],
])('the person of the userId %s is %s', (userId, uid) => {
  // Once the prefix is cut, 'maya/accounts/alexa' would be a path and '..' is no document id, so
  // both give undefined.
  expect(personIdOf({ userId })).toBe(uid);
});

// biome-ignore format: one line a case
test.each<[object, object]>([
  [{ timezone: 'Asia/Tokyo' }, { 'Local Time:': '2024-Mar-05 [09:07] Tue', 'Last Reminder Sent:': '-', 'Device:': 'Browser', 'App Ver.:': false, 'App Status.:': false }],
  [{ mobileDeviceToken: '' }, { 'Device:': 'Mobile', 'App Ver.:': 'n/a', 'App Status.:': 'deinstalled' }],
  [{ mobileDeviceToken: 'abc', mobileNotifications: 'daily' }, { 'App Status.:': 'daily - reminders' }],
])('the facts of %j', (user, facts) => {
  // Date.parse gives milliseconds, hence the division. 00:07 UTC is 09:07 in Tokyo, nine hours
  // ahead.
  const createdAt = timestampAt(Date.parse('2024-03-05T00:07:00Z') / 1000);
  expect(inspectedFacts(user, { id: 'd1', createdAt })).toMatchObject(facts);
});

// biome-ignore format: one line a case
test.each<[object, string]>([
  [{ intentUser: { accuracy: 0 }, intentCoach: { accuracy: 0.866 } }, '87% '],
  [{ intentUser: { accuracy: 0.5 }, intentCoach: { accuracy: 0.9 }, intentClass: 'greet', intentQuality: 'calm', leadership_quality: ['focus'] }, '50% greet | calm'],
  [{ intentClass: 'greet', intentQuality: '', leadership_quality: ['focus', 'calm'] }, 'greet | focus'],
  [{ intentUser: 'yes', intentClass: {}, leadership_quality: [{}] }, ''],
])('the message %j is labelled "%s"', (stored, line) => {
  // An accuracy of 0 is falsy, so the coach's 0.866 is taken and rounded to 87. The empty quality
  // in the third case likewise gives way to the first leadership quality.
  const { reading, module } = messageLabels(readMessage(stored));
  expect(reading + module).toBe(line);
});

describe('an intent that is given to a content', () => {
  const cloud = testCloud();

  test('loses its tense, and stands there once', async () => {
    const { gateway } = await cloud.person('tess', { roles: ['ADMIN'] });
    await cloud.put({ 'contents/tip': { utteranceClass: ['greet'] } });
    // 'greet' stands there already and must not be doubled. The last intent holds both tenses:
    // '_past' is looked for first and only its first occurrence is cut, which leaves
    // 'both_future_past'.
    for (const intent of [
      'inform_intention_future',
      'inform_intention_past',
      'greet',
      'both_future_past_past',
    ]) {
      await addIntentToContent(gateway, 'tip', intent);
    }
    expect(await cloud.document('contents/tip')).toEqual({
      utteranceClass: ['greet', 'inform_intention', 'both_future_past'],
    });
    // An update needs an existing document, so a content that is gone gives an error and is not
    // created anew.
    await expect(addIntentToContent(gateway, 'deleted', 'greet')).rejects.toThrow();
  });
});
