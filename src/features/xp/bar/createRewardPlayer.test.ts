/*
 * Runs the reward player on fake timers, so that each test can stop a millisecond before or after
 * a change. `bar` feeds it hand-made statistics with a fixed list of badges. `chainOfBadges`
 * stands in for a back end whose list grows as badges are completed, and lets several players
 * share one `Overdue` map. Both boil down what is playing to a short string that the tests
 * compare.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import type { InsightRecord } from '@/core/data/records/insight';
import type { Badge } from '../badges/badgeLists';
import { createRewardPlayer, NEXT_BADGE_MS, type Overdue } from './createRewardPlayer';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

const iconUrl = 'https://example.com/badge.png';
/**
 * The two open badges are reached at 100 points in total and at 40 in the program.
 */
const BADGES: Badge[] = [
  { id: 'earned', name: 'total_points_25', target: 25, iconUrl, completed: true },
  { id: 'total', name: 'total_points_100', target: 100, iconUrl },
  { id: 'program', name: 'leadership_category_deep_work_40', target: 40, iconUrl },
];

const insight = (total: number, intentClass?: string, program = 0): InsightRecord => ({
  engagements: {
    total: { points: { category: 'total', points: total } },
    leadership_category: { deep_work: { points: program } },
  },
  latest: { intentClass },
});

/**
 * `wishes` is spread last, so a test can replace the flags as well as the badges. `completed`
 * collects the ids in the order in which the player reports them.
 */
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

// Each row gives the states in order, what plays right after the last one and, if need be, other
// wishes. In 'the first points ever' the empty record counts as 1 point, so 3 points are a gain of
// 2. When both targets are reached at once the program's badge plays, and the total's comes with
// the next gain because it was not marked as celebrated.
test.each<[string, InsightRecord[], string | undefined, object?]>([
  ['the first state without a badge to celebrate', [insight(90, GOAL, 30)], undefined],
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
  ["points after a program's badge was found overdue", [insight(50, '', 45), insight(51, '', 45)], '+1'],
])('%s', (_, states, expected, wishes) => {
  const { see, playing } = bar(wishes);
  for (const state of states) {
    // Lets the reward before run out and overdue badges have their turn; otherwise the next state
    // would meet a busy player and its points or moment would be dropped.
    vi.runAllTimers();
    see(state);
  }
  expect(playing()).toBe(expected);
});

test('five points count down from three, ever more slowly', () => {
  const { see, playing } = bar();
  see(insight(50));
  see(insight(55));
  // Five points are cut to three steps of 1800/3 = 600, 1800/2 = 900 and 1800/1 = 1800 ms. Each
  // pair of waits looks 1 ms before a step ends and then at its end. `advanceTimersByTime` returns
  // `vi`, which is truthy, so `&&` yields what is playing.
  const shown = [599, 1, 899, 1, 1799, 1].map((wait) => vi.advanceTimersByTime(wait) && playing());
  expect(shown).toEqual(['+3', '+2', '+2', '+1', '+1', undefined]);
});

test('a badge waits for what is playing, while a moment is dropped', () => {
  const { see, play, playing, completed } = bar();
  see(insight(99));
  play({ kind: 'points', points: 1 });
  see(insight(100));
  play({ kind: 'moment', moment: 'spin' });
  // The badge is reached but not yet completed: `complete` is called when it starts to play, not
  // when it joins the queue.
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
  // The first overlay would have ended at 5400 ms. Had `skip` left its timer running, that would
  // have ended the second one, which began at 5000 ms, after only 400 ms.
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

/** A back end that opens the next badge of the total's chain once one is completed. The badge for 25 points has no picture. */
function chainOfBadges(...targets: number[]) {
  const badges: Badge[] = [];
  // Adds the next target as an open badge, or nothing once the targets are used up. Spreading the
  // `false` that 25 yields adds no `iconUrl`.
  const open = () => {
    const target = targets.shift();
    if (!target) return;
    const picture = target !== 25 && { iconUrl };
    badges.push({ id: `${target}`, name: `total_points_${target}`, target, completed: false, ...picture });
  };
  open();
  // Shared by all visits, so that what one screen leaves behind reaches the next.
  const overdue: Overdue = new Map();
  return {
    open,
    /** Opens a screen whose bar sees these points. */
    visit(points: number) {
      const player = createRewardPlayer(({ id }) => {
        for (const badge of badges) badge.completed ||= badge.id === id;
      }, overdue);
      const see = () =>
        player.see(insight(points), { badges: [...badges], animateEveryPoint: true, animateMoments: true });
      const playing = () => {
        const reward = player.store.getState().playing;
        return reward?.kind === 'badge' ? reward.badge.id : reward?.kind;
      };
      see();
      return { ...player, see, playing };
    },
    earned: () => badges.filter(({ completed }) => completed).map(({ id }) => id),
  };
}

// With 221 points the badge for 4 is completed at once and held back. The one for 25 has no
// picture and leaves it in place, the one for 100 replaces it, and only the one for 250, which is
// out of reach, sets the celebration off.
test('of a chain that is several badges behind only the last is celebrated, and only once', () => {
  const { open, visit, earned } = chainOfBadges(4, 25, 100, 250);
  const home = visit(221);
  for (const _ of ['25', '100']) {
    open();
    home.see();
    expect(home.playing()).toBeUndefined();
  }
  open();
  home.see();
  expect([home.playing(), earned()]).toEqual(['100', ['4', '25', '100']]);
  home.skip();
  home.see();
  home.stop();
  // A new player has an empty `celebrated` set, so it stays silent only because the shared map was
  // emptied and the badge for 250 is not reached.
  const goals = visit(221);
  vi.runAllTimers();
  expect([home.playing(), goals.playing()]).toEqual([undefined, undefined]);
});

test('the last badge of a chain is celebrated although none follows', () => {
  const { playing } = chainOfBadges(4).visit(221);
  // No successor ever arrives to release the badge, so the timeout in `catchUp` has to do it.
  vi.advanceTimersByTime(NEXT_BADGE_MS);
  expect(playing()).toBe('4');
});

test('a badge without a picture is completed, but neither hides the one before it nor the points', () => {
  const { open, visit, earned } = chainOfBadges(4, 25, 250);
  const home = visit(30);
  for (const _ of ['25', '250']) {
    open();
    home.see();
  }
  expect([home.playing(), earned()]).toEqual(['4', ['4', '25']]);

  // Here the badge is reached by a gain, not found overdue. It is completed without a celebration
  // and left out when the reward is chosen, which leaves the point to play.
  const { playing, see, completed } = bar({ badges: [{ id: 'plain', name: 'total_points_51', target: 51 }] });
  see(insight(50));
  see(insight(51));
  expect([playing(), completed]).toEqual(['+1', ['plain']]);
});

test('an overdue badge outlasts a screen that is left before the next badge has come', () => {
  const { open, visit } = chainOfBadges(4, 250);
  // `stop` cancels the timeout but keeps the entry in the shared map, and the next visit plays it
  // as soon as it sees that 250 is not reached.
  visit(221).stop();
  open();
  expect(visit(221).playing()).toBe('4');
});
