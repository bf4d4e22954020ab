import { createStore } from 'zustand/vanilla';
import type { InsightRecord } from '@/core/data/records/insight';
import { chainOf } from '@/core/data/user/badgeChains';
import type { Badge } from '../badges/badgeLists';
import { gainOf, isReached, type Occasions, openBadges, type Reward, rewardFor } from './rewards';

const MOST_STEPS = 3;
const LAST_STEP_MS = 1800;
const OVERLAY_MS = { badge: 7200, moment: 5400 };
/** Longer than the back end needs to open the next badge of a chain. The last of a chain has none. */
export const NEXT_BADGE_MS = 3000;

/** Points count down one by one, the last of them slowest. */
export const durationOf = (reward: Reward): number =>
  reward.kind === 'points' ? LAST_STEP_MS / reward.points : OVERLAY_MS[reward.kind];

interface State {
  /** `run` tells two equal rewards apart. */
  playing?: Reward & { run: number };
  /** The chain of the badge that the latest gain has reached. */
  chain?: string;
}

/**
 * Badges that were reached while no bar was there, or that have no picture to celebrate, by chain: completed, while it is
 * still open what follows. All bars of a person share them, since the next screen may take a bar away before the back end
 * has answered.
 */
export type Overdue = Map<string, Badge>;

/** Plays one reward at a time. A badge that comes meanwhile waits for its turn; anything else is dropped. */
export function createRewardPlayer(complete: (badge: Badge) => void, overdue: Overdue = new Map()) {
  const store = createStore<State>(() => ({}));
  const celebrated = new Set<string>();
  const waiting: Badge[] = [];
  let seen: { insight: InsightRecord; lastIntent: string | undefined } | undefined;
  let timer: ReturnType<typeof setTimeout> | undefined;
  let patience: ReturnType<typeof setTimeout> | undefined;
  let run = 0;

  function start(reward: Reward) {
    run += 1;
    store.setState({ playing: { ...reward, run } });
    timer = setTimeout(next, durationOf(reward));
    if (reward.kind === 'badge' && !reward.badge.completed) complete(reward.badge);
  }

  /** Ends what is playing. */
  function next() {
    clearTimeout(timer);
    const { playing } = store.getState();
    const badge = waiting.shift();
    if (badge) start({ kind: 'badge', badge });
    else if (playing?.kind === 'points' && playing.points > 1)
      start({ ...playing, points: playing.points - 1 });
    else store.setState({ playing: undefined });
  }

  function play(reward: Reward) {
    if (store.getState().playing) {
      if (reward.kind === 'badge') waiting.push(reward.badge);
    } else if (reward.kind === 'points') {
      start({ kind: 'points', points: Math.min(Math.ceil(reward.points), MOST_STEPS) });
    } else {
      start(reward);
    }
  }

  /**
   * Completing a badge makes the back end open the next one of its chain, which may be reached as well. So a badge that
   * is overdue waits until its successor is known, and only the last of them that has a picture is celebrated.
   */
  function catchUp(insight: InsightRecord, badges: readonly Badge[], isFirst: boolean) {
    for (const badge of openBadges(badges, insight)) {
      const chain = chainOf(badge);
      if (!isReached(badge, insight)) {
        celebrateOverdue(chain);
      } else if (isFirst || overdue.has(chain) || !badge.iconUrl) {
        celebrated.add(badge.id);
        if (badge.iconUrl || !overdue.has(chain)) overdue.set(chain, { ...badge, completed: true });
        complete(badge);
      }
    }
    clearTimeout(patience);
    patience = setTimeout(() => [...overdue.keys()].forEach(celebrateOverdue), NEXT_BADGE_MS);
  }

  function celebrateOverdue(chain: string) {
    const badge = overdue.get(chain);
    overdue.delete(chain);
    if (badge?.iconUrl) play({ kind: 'badge', badge });
  }

  /**
   * Takes each state of the statistics and badges that the server has confirmed. The first sets the mark for gains, and
   * brings the badges that are overdue.
   */
  function see(insight: InsightRecord, { badges, ...wishes }: Omit<Occasions, 'lastIntent'>) {
    const before = seen;
    const isGain = before && gainOf(before.insight, insight) > 0;
    seen = { insight, lastIntent: before && !isGain ? before.lastIntent : insight.latest?.intentClass };
    const uncelebrated = () => badges.filter(({ id }) => !celebrated.has(id));
    catchUp(insight, uncelebrated(), !before);
    if (!isGain) return;

    const reward = rewardFor(before.insight, insight, {
      ...wishes,
      badges: uncelebrated(),
      lastIntent: before.lastIntent,
    });
    if (reward?.kind === 'badge') celebrated.add(reward.badge.id);
    store.setState({ chain: reward?.kind === 'badge' ? chainOf(reward.badge) : undefined });
    if (reward) play(reward);
  }

  /** A badge that was still waiting is celebrated by the next bar. */
  function stop() {
    clearTimeout(timer);
    clearTimeout(patience);
    for (const badge of waiting.splice(0)) {
      if (badge.completed) overdue.set(chainOf(badge), badge);
      else celebrated.delete(badge.id);
    }
    seen = undefined;
    store.setState({ playing: undefined });
  }

  return { store, see, play, skip: next, stop };
}
