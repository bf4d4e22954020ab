/*
 * Checks the counting of intents on one short run of messages, newest first.
 */
import { expect, test } from 'vitest';
import type { RecognisedIntent } from '@/core/data/records/training';
import { countIntents } from './countIntents';

const said = (sentiment?: string, intent?: string, ...text: string[]) => ({
  intentUser: { sentiment, intent } as RecognisedIntent,
  text,
});

// "x" counts 4, but its blank and repeated texts add no example. Tab "b" stays empty, as "x" is
// filed under "a". The last message has no intent, so "b" is the oldest tab.
test('an intent is filed under the class of its newest message, with each text once', () => {
  const { tabs, oldestTab } = countIntents([
    said('a', 'x', 'New'),
    said(undefined, undefined),
    said('a', 'x', ' '),
    said('a', 'x', 'New'),
    said('b', 'x', 'constructor'),
    { text: ['Never read'] },
  ]);

  expect([...tabs]).toEqual([
    ['a', [{ intent: 'x', sentiment: 'a', count: 4, examples: ['New', 'constructor'] }]],
    [
      '---undefined---',
      [{ intent: '---undefined---', sentiment: '---undefined---', count: 1, examples: [] }],
    ],
    ['b', []],
  ]);
  expect(oldestTab).toBe('b');
});
