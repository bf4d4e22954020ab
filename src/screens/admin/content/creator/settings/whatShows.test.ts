/*
 * Pins down the limits at which the settings unfold, using small made-up records. Most cases sit
 * directly on either side of a limit in whatShows, so moving a limit by one should fail here.
 */
import { expect, test } from 'vitest';
import type { ContentRecord } from '@/core/data/records/content';
import { approvalOf, blocksOf, curationSteps, editorOf, proposalsIn } from './whatShows';

/**
 * One character more than the 20 that do not suffice; the case that cuts off the first character
 * lands exactly on 20.
 */
const text = 'x'.repeat(21);
const some = (count: number) => Array.from({ length: count }, (_, number) => `entry ${number}`);

// A subtitle that is absent counts as filled in, while an empty one or the placeholder does not.
test.each<[string, ContentRecord, boolean, boolean]>([
  ['a new article', { subtitle: 'NEW SUBTITLE', text }, false, false],
  ['an active new article', { subtitle: 'NEW SUBTITLE', text, active: true }, true, false],
  ['too short a text', { subtitle: 'Mine', text: text.slice(1) }, false, false],
  ['a text without a subtitle', { text }, true, true],
  ['a quote with an emptied author', { category: 'quotes', subtitle: '' }, false, false],
  ['a quote', { category: 'quotes', subtitle: 'Seneca' }, true, true],
])('the blocks of %s', (_, item, activation, details) => {
  expect(blocksOf(item)).toEqual({ activation, details });
});

// Two entries still get the picker and three do not; approval leads to training for an admin
// alone.
test.each([
  [{ actions: some(2) }, 1, false, 'picker'],
  [{ actions: some(3) }, 1, false, 'list'],
  [{}, 0, true, 'list'],
  [{ validated: true }, 1, false, 'picker'],
  [{ validated: true }, 1, true, 'training'],
])('%j with %i proposals, for an admin: %s, gets the %s', (item, proposed, isAdmin, editor) => {
  expect(editorOf('actions', item, proposalsIn([{ id: 'actions', actions: some(proposed) }]), isAdmin)).toBe(
    editor,
  );
});

// Six entries still fit and seven bring the warning, while an existing approval keeps the switch
// even with empty lists.
test.each([
  [2, 6, false, 'offered'],
  [7, 3, false, 'warned'],
  [3, 1, false, undefined],
  [0, 0, true, 'offered'],
])(
  '%i commitments and %i conclusions, approved: %s, and the switch is %s',
  (actions, conclusions, validated, shown) => {
    expect(approvalOf({ actions: some(actions), explanation: some(conclusions), validated })).toBe(shown);
  },
);

// One action is too few for its step, and the questions are ignored because they sit in the
// document with the id actions.
test('the checklist names what has arrived, and outlasts a proposal of the wrong type', () => {
  const documents = [
    { id: 'tags', tags: some(2) },
    { id: 'actions', actions: some(1), questions: some(2) },
    { id: 'texts', texts: 'no list' as never },
  ];
  expect(curationSteps(proposalsIn(documents))).toEqual(['3/6 Added search and key words']);
});
