/*
 * Checks which rows a feedback tab picks, in what order and with which text.
 */
import { timestampAt } from '@testing/timestampAt';
import { expect, test } from 'vitest';
import type { Dialogue } from '../readRecords';
import { FEEDBACK_TABS } from './feedbackTabs';

const DIALOGUES: Dialogue[] = [
  { id: 'a', createdAt: timestampAt(1), vote: 'up', feedback: 'Zesty', askFeedback: 'Too long' },
  { id: 'b', createdAt: timestampAt(2), vote: 'up', feedback: 'Apt', askFeedback: '' },
  { id: 'c', createdAt: timestampAt(3), vote: 'down', feedback: '' },
];

// By date b comes before a, though "Zesty" sorts above "Apt". Under "Comment", a shows its
// `askFeedback`, b falls back from an empty one, and c has no text and drops out.
test.each([
  ['More Positive', ['b Apt', 'a Zesty']],
  ['Negative', ['c ']],
  ['Comment', ['a Too long', 'b Apt']],
] as const)('"%s" shows %j', (tab, rows) => {
  expect(FEEDBACK_TABS[tab].pick(DIALOGUES).map(({ id, feedback }) => `${id} ${feedback}`)).toEqual(rows);
});
