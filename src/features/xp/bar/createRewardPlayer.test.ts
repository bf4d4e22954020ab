import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import type { InsightRecord } from '@/core/data/records/insight';
import type { Badge } from '../badges/badgeLists';
import { createRewardPlayer } from './createRewardPlayer';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

const BADGES: Badge[] = [
  { id: 'earned', name: 'total_points_25', target: 25, completed: true },
  { id: 'total', name: 'total_points_100', target: 100 },
  { id: 'program', name: 'leadership_category_deep_work_40', target: 40 },
];

const insight = (total: number, intentClass?: string, program = 0): InsightRecord => ({
  engagements: {
    total: { points: { category: 'total', points: total } },
    leadership_category: { deep_work: { points: program } },
  },
  latest: { intentClass },
});

function bar(wishes = {}) {
  const completed: string[] = [];
  const player = createRewardPlayer(({ id }) => completed.push(id));
  function playing() {
    const reward = player.store.getState().playing;
    if (reward?.kind === 'points') return `+${reward.points}`;
    return reward?.kind === 'badge' ? reward.badge.id : reward?.moment;
  }
  const see = (record: InsightRecord) =>
    player.see(record, { badges: BADGES, animateEveryPoint: true, animateMoments: true, ...wishes });
  return { ...player, see, playing, completed };
}

const GOAL = 'inform_intention_health';

test.each<[string, InsightRecord[], string | undefined, object?]>([
  ['the first state, whatever it holds', [insight(500, GOAL, 90)], undefined],
  ['a gain', [insight(50), insight(52)], '+2'],
  ['the first points ever', [{}, insight(3)], '+2'],
  ['a loss', [insight(50), insight(40, GOAL)], undefined],
  ['a gain after a state without total', [insight(50), { engagements: {} }, insight(52)], undefined],
  ['a plain gain in the top menu', [insight(50), insight(52)], undefined, { animateEveryPoint: false }],
  ['a new goal in the top menu', [insight(50), insight(52, GOAL)], 'intention', { animateEveryPoint: false }],
  [
    'a goal that is known before its points',
    [insight(50), insight(50, GOAL), insight(51, GOAL)],
    'intention',
  ],
  ['a goal from an earlier visit', [insight(50, GOAL), insight(51, GOAL)], '+1'],
  ['a goal that was announced', [insight(50), insight(51, GOAL), insight(52, GOAL)], '+1'],
  ['a victory', [insight(50), insight(51, 'inform_accomplishment_work')], 'accomplishment'],
  ['joy in the journal', [insight(50), insight(51, 'inform_sentiment_joy')], '+1', { animateMoments: false }],
  ['a target, even with a goal', [insight(99), insight(100, GOAL)], 'total'],
  ['a target that was celebrated', [insight(99), insight(100), insight(101)], '+1'],
  ['both targets at once', [insight(99, '', 39), insight(100, '', 40)], 'program'],
  ['the gain after that', [insight(99, '', 39), insight(100, '', 40), insight(101, '', 41)], 'total'],
  ["points outside a program's passed target", [insight(50, '', 45), insight(51, '', 45)], '+1'],
])('%s', (_, states, expected, wishes) => {
  const { see, playing } = bar(wishes);
  for (const state of states) {
    vi.runAllTimers();
    see(state);
  }
  expect(playing()).toBe(expected);
});

test('five points count down from three, ever more slowly', () => {
  const { see, playing } = bar();
  see(insight(50));
  see(insight(55));
  const shown = [599, 1, 899, 1, 1799, 1].map((wait) => vi.advanceTimersByTime(wait) && playing());
  expect(shown).toEqual(['+3', '+2', '+2', '+1', '+1', undefined]);
});

test('a badge waits for what is playing, while a moment is dropped', () => {
  const { see, play, playing, completed } = bar();
  see(insight(99));
  play({ kind: 'points', points: 1 });
  see(insight(100));
  play({ kind: 'moment', moment: 'spin' });
  expect([playing(), completed]).toEqual(['+1', []]);
  vi.advanceTimersByTime(1800);
  expect([playing(), completed]).toEqual(['total', ['total']]);
  vi.advanceTimersByTime(7200);
  expect(playing()).toBeUndefined();
});

test('an overlay that was tapped away does not cut the next one short', () => {
  const { play, skip, playing } = bar();
  play({ kind: 'moment', moment: 'spin' });
  vi.advanceTimersByTime(5000);
  skip();
  play({ kind: 'moment', moment: 'happiness' });
  vi.advanceTimersByTime(5000);
  expect(playing()).toBe('happiness');
});

test('a badge that still waited when the bar went is not completed unseen', () => {
  const { see, play, stop, completed } = bar();
  see(insight(99));
  play({ kind: 'points', points: 1 });
  see(insight(100));
  stop();
  vi.runAllTimers();
  expect(completed).toEqual([]);
});
