/*
 * Tests how goals are sorted into blocks, grouped, limited and filtered. Goals are given newest
 * first, in one delivery or several, and each arrangement is handed to the next call, because what
 * was shown before limits what may change later. The table compares a short text of the places,
 * while the filter tests also look at the category fields.
 */
import { expect, test } from 'vitest';
import type { Goal } from '../Goal';
import { type Arrangement, arrangeGoals, type Options } from './arrangeGoals';

/** Unless told otherwise it has a title and an intent group of its own. */
const goal = (id: string, fields: Partial<Goal> = {}) =>
  ({ id, intention: id, intentClass: `inform_intention_${id}`, ...fields }) as Goal;
/**
 * Goals that share this class fold into one group. By default the class contains the id, and so
 * each goal stands alone.
 */
const sleep = { intentClass: 'inform_intention_sleep_well' };
/**
 * Replaces the default title, which is the id, so that two goals can have the same one.
 */
const twin = { intention: 'same' };
/**
 * The key has to be there with undefined, since it must overwrite the default title. The messages
 * then decide which goals are twins: "rest" opens the chat of the first goal, so the second, whose
 * own message is "rest", is left out.
 */
const untitled = { intention: undefined };
/**
 * Gives "new:a+c new:b" for a group of two, head first, followed by a single goal. Without places
 * the text is empty.
 */
const drawn = ({ places }: Arrangement) =>
  places.map(({ block, ids }) => `${block}:${ids.join('+')}`).join(' ');

// biome-ignore format: one line a case
test.each<[string, Goal[][], string, Partial<Options>?]>([
  ['the first rule that fits gives the block', [[goal('a', { done: true, failed: true }), goal('b', { failed: true, urgent: true }), goal('c', { urgent: true, onTrack: true }), goal('d', { offTrack: true }), goal('e')]], 'done:a failed:b important:c ongoing:d new:e'],
  ['stashed goals and those without a class are left out', [[goal('a', { hide: true }), goal('b', { intentClass: undefined })]], ''],
  ['off-track goals can be left out', [[goal('a', { offTrack: true, important: true }), goal('b', { onTrack: true })]], 'ongoing:b', { hideOffTrack: true }],
  ['of twins only the newer shows, but any failed one', [[goal('a', twin), goal('b', twin), goal('c', { ...twin, failed: true })]], 'new:a failed:c'],
  ['goals without a title go by their first message', [[goal('a', { ...untitled, message: 'a note', messageInit: 'rest' }), goal('b', { ...untitled, message: 'rest' }), goal('c', { ...untitled, message: 'read' })]], 'new:a new:c'],
  ['only open goals spend the budget, and then nothing is sorted', [[goal('a', { done: true }), goal('b'), goal('c'), goal('d', { done: true })]], 'done:a new:b', { budget: 1 }],
  ['a later delivery adds newcomers at the end, and none that came too late', [[goal('a'), goal('b')], [goal('c'), goal('a'), goal('b')], [goal('c'), goal('a'), goal('b')]], 'new:a new:c', { budget: 1 }],
  ['a waiting goal takes the place of a stashed one, but not of a done one', [[goal('a'), goal('b'), goal('c'), goal('d')], [goal('a', { hide: true }), goal('b', { done: true }), goal('c'), goal('d')]], 'new:b new:c', { budget: 2 }],
  ['a goal keeps its block', [[goal('a')], [goal('a', { done: true })]], 'new:a'],
  ['a group folds under its newest goal', [[goal('a', sleep), goal('b'), goal('c', sleep)]], 'new:a+c new:b'],
  ['a class of two parts has no group', [[goal('a', { intentClass: 'inform_intention' }), goal('b', { intentClass: 'inform_intention' })]], 'new:a new:b'],
  ['an important goal heads its group, also with the title of the old head', [[goal('a', { ...sleep, ...twin }), goal('b', { ...sleep, ...twin, important: true })]], 'important:b+a'],
  ['a victory heads no group', [[goal('a', { ...sleep, done: true }), goal('b', sleep), goal('c', sleep)]], 'done:a new:b+c'],
  ['the next member takes the place of a stashed head', [[goal('a', sleep), goal('b'), goal('c', sleep)], [goal('a', { ...sleep, hide: true }), goal('b'), goal('c', sleep)]], 'new:c new:b'],
  ['and that of a deleted one', [[goal('a', sleep), goal('b'), goal('c', sleep)], [goal('b'), goal('c', sleep)]], 'new:c new:b'],
  ['a deleted goal frees its title', [[goal('a', twin), goal('b', twin)], [goal('b', twin)]], 'new:b'],
  ['a stashed one does not', [[goal('a', twin), goal('b', twin)], [goal('a', { ...twin, hide: true }), goal('b', twin)]], ''],
  ['a stashed goal that is renewed comes back', [[goal('a')], [goal('a', { hide: true })], [goal('a', { important: true })]], 'important:a'],
])('%s', (_, deliveries, expected, options) => {
  let arrangement: Arrangement | undefined;
  // A budget of 9 is more than any case here has goals, so it matters only where a case sets its
  // own. With a budget of 1, [a, b] shows a and leaves b waiting; when c arrives it is added after
  // a, and b still stays out, which gives "new:a new:c".
  for (const goals of deliveries) arrangement = arrangeGoals(goals, { budget: 9, groupItems: true, ...options }, arrangement);
  expect(arrangement && drawn(arrangement)).toBe(expected);
});

const FILTERED = { budget: 9, filterMode: true };

test('the filter shows the program of the newest open goal that has one, and keeps to it', () => {
  const people = goal('c', { leadership_category: 'people' });
  // Neither of these may decide the category, though both stand before the third goal: the first
  // has a program but is done, and the second is open but names none.
  const others = [goal('a', { leadership_category: 'balance', done: true }), goal('b')];
  const first = arrangeGoals([...others, people], FILTERED);
  // "balance" is missing because only a finished goal has it, and "communication" is there for the
  // goal without a program.
  expect(first).toMatchObject({ category: 'people', categories: ['communication', 'people'], latestId: 'c' });
  expect(drawn(first)).toBe('new:c');

  // The only open goal left names no program. The choice of "people" can therefore come only from
  // the earlier arrangement, passed as the third argument.
  const later = arrangeGoals([{ ...people, done: true }, ...others], FILTERED, first);
  expect(later).toMatchObject({ category: 'people', categories: ['communication', 'people'] });
});

test('goals without a program count as communication', () => {
  // An empty text has to count the same as a missing field, both for the chosen category and for
  // the goals shown under it.
  const arrangement = arrangeGoals([goal('a', { leadership_category: '' })], FILTERED);
  expect([arrangement.category, drawn(arrangement)]).toEqual(['communication', 'new:a']);
});
