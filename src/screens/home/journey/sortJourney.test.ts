/*
 * Checks sortJourney with a budget of four against a fixed time. Each case names only the lists it
 * cares about, written as the joined ids of their goals, so "bac" means b, then a, then c.
 */
import { expect, test } from 'vitest';
import type { Goal } from '@/features/goals/Goal';
import { sortJourney } from './sortJourney';

/**
 * A fixed time keeps the ages of the goals the same on every run.
 */
const NOW = new Date('2024-05-04T12:00:00Z');
/**
 * Builds an open goal that is one hour old unless told otherwise. Its class passes the filter in
 * sortJourney.
 */
const goal = (id: string, fields: Partial<Goal> = {}, hoursAgo = 1) =>
  ({
    id,
    intentClass: 'inform_intention',
    createdAt: { seconds: NOW.getTime() / 1000 - hoursAgo * 3600 },
    ...fields,
  }) as Goal;
/**
 * With a recent date this counts as followed up. In the third case b, at 10 hours, moves to the
 * front, while c, at 37 hours, stays behind a.
 */
const tracked = { important: true, onTrack: true };

// biome-ignore format: one line a case
test.each<[string, Goal[], object]>([
  ['no goals', [], { isFollowedUp: false }],
  ['only victories', [goal('a', { done: true })], { victories: 'a', preview: '', isFollowedUp: true }],
  ['a followed-up goal heads the important ones', [goal('a', { urgent: true }), goal('b', tracked, 10), goal('c', tracked, 37)], { important: 'bac', preview: 'b', isFollowedUp: false }],
  ['all followed up', [goal('a', tracked)], { isFollowedUp: true }],
  ['what is no open goal', [goal('a', { hide: true, done: true }), goal('b', { failed: true }), goal('c', { intentClass: 'inform_mood' })], { recent: '', victories: '' }],
  ['a spent budget', [goal('x', { done: true }), ...[...'abcde'].map((id) => goal(id)), goal('y', { done: true })], { recent: 'abcd', preview: 'abc', victories: 'x' }],
])('%s', (_, goals, expected) => {
  // In the last case x is a victory and a to d use up the budget, so neither e nor y is reached.
  const { isFollowedUp, ...lists } = sortJourney(goals, 4, NOW);
  const ids = Object.entries(lists).map(([name, list]) => [name, list.map(({ id }) => id).join('')]);
  expect({ isFollowedUp, ...Object.fromEntries(ids) }).toMatchObject(expected);
});
