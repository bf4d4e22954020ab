/*
 * Pins down how `readPerson` turns a stored record into a typed one: what it converts, wraps or
 * drops.
 */
import { expect, test } from 'vitest';
import { readPerson } from './readPerson';

test("of somebody's record a screen gets the known fields, each of its kind", () => {
  const notice = { type: 'MESSAGES', since: 4 };
  const stored = {
    uid: 'somebody else',
    timezone: 7,
    primingFrom: { hour: 4 },
    roles: 'COACHEE',
    newMessages: [notice, 'none'],
    features: { darkmode: 'yes', voiceId: 'ann', flying: true },
    favourite: 'unknown to the app',
  };
  // The strict comparison also fails for a key left as undefined, so dropped fields must be
  // absent.
  expect(readPerson('ana', stored)).toStrictEqual({
    uid: 'ana',
    timezone: '7',
    roles: ['COACHEE'],
    newMessages: [notice],
    features: { voiceId: 'ann' },
  });
  expect(stored).toMatchObject({ uid: 'somebody else', favourite: 'unknown to the app' });
});
