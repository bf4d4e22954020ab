/*
 * Checks that ratings add to one another in the stored message, even if the caller's copy of it is
 * out of date, and that repeating a vote writes nothing.
 */
import { testCloud } from '@testing/testCloud';
import { expect, test } from 'vitest';
import { rateSentence } from './rateSentence';

const cloud = testCloud();
const MESSAGE = { uid: 'm1', isCoach: true, text: ['One.', 'Two.', 'Three?'] };

async function ulla() {
  await cloud.put({ 'messages/m1': { ...MESSAGE, userId: 'ulla' } });
  return (await cloud.person('ulla')).gateway;
}

test('ratings given without a connection on an old copy of the message all arrive', async () => {
  const gateway = await ulla();
  await cloud.goOffline(gateway);
  // `MESSAGE` has no votes throughout, so each call must build on the ones before it. The last
  // vote on sentence 1 replaces 'up' by 'down'.
  const given = [
    rateSentence(gateway, MESSAGE, 1, { vote: 'up' }),
    rateSentence(gateway, MESSAGE, 1, { comment: 'Too long' }),
    rateSentence(gateway, MESSAGE, 2, { vote: 'up' }),
    rateSentence(gateway, MESSAGE, 1, { vote: 'down' }),
  ];
  await cloud.goOnline(gateway);
  await Promise.all(given);

  expect(await cloud.document('messages/m1')).toMatchObject({
    voteUser: ['', 'down', 'up'],
    voteFeedback: ['', 'Too long', ''],
    voteSource: 'direct',
  });
});

test('a vote builds on those received, and the thumb that stands writes nothing', async () => {
  const gateway = await ulla();
  const received = { ...MESSAGE, voteUser: ['down' as const] };
  await rateSentence(gateway, received, 0, { vote: 'down' });
  // Each write sets `voteSource`, so its absence shows that none took place.
  expect(await cloud.document('messages/m1')).not.toHaveProperty('voteSource');

  // Sentence 1 was never rated and is filled with an empty string, which keeps 'up' at position 2.
  await rateSentence(gateway, received, 2, { vote: 'up' });
  expect(await cloud.document('messages/m1')).toMatchObject({ voteUser: ['down', '', 'up'] });
});
