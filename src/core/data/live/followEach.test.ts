/*
 * Drives `followEach` by hand through two fake sources and checks when it answers, with what, and
 * that a failure ends both.
 */
import { expect, test } from 'vitest';
import type { Listener } from '../gateway/database';
import { followEach } from './followEach';

test('several sources count as answered, and as confirmed, only when all are', () => {
  const followed = new Map<string, { next: Listener<string>; fail(error: Error): void }>();
  const heard: unknown[] = [];
  const follow = followEach<string, string>((source, next, fail) => {
    followed.set(source, { next, fail });
    // Stopping a source takes it out of the map, whose size thus tells how many still run.
    return () => followed.delete(source);
  });
  follow(
    ['news', 'goals'],
    (...delivery) => heard.push(delivery),
    ({ message }) => heard.push(message),
  );

  followed.get('goals')?.next('goal', true);
  expect(heard).toEqual([]);
  followed.get('news')?.next('old', false);
  followed.get('news')?.next('new', true);
  followed.get('news')?.fail(new Error('refused'));
  // The data stand in the order asked, news before goals, though goals answered first.
  expect(heard).toEqual([[['old', 'goal'], false], [['new', 'goal'], true], 'refused']);
  expect(followed.size).toBe(0);
});
