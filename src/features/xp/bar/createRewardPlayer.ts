import { createStore } from 'zustand/vanilla';
import type { InsightRecord } from '@/core/data/records/insight';
import { chainOf } from '@/core/data/user/badgeChains';
import type { Badge } from '../badges/badgeLists';
import { gainOf, type Occasions, type Reward, rewardFor } from './rewards';

const MOST_STEPS = 3;
const LAST_STEP_MS = 1800;
const OVERLAY_MS = { badge: 7200, moment: 5400 };

/** Points count down one by one, the last of them slowest. */
export const durationOf = (reward: Reward): number =>
  reward.kind === 'points' ? LAST_STEP_MS / reward.points : OVERLAY_MS[reward.kind];

interface State {
  /** `run` tells two equal rewards apart. */
  playing?: Reward & { run: number };
  /** The chain of the badge that the latest gain has reached. */
  chain?: string;
}

/** Plays one reward at a time. A badge that comes meanwhile waits for its turn; anything else is dropped. */
export function createRewardPlayer(onCelebrate: (badge: Badge) => void) {
  const store = createStore<State>(() => ({}));
  const celebrated = new Set<string>();
  const waiting: Badge[] = [];
  let seen: { insight: InsightRecord; lastIntent: string | undefined } | undefined;
  let timer: ReturnType<typeof setTimeout> | undefined;
  let run = 0;

  function start(reward: Reward) {
    run += 1;
    store.setState({ playing: { ...reward, run } });
    timer = setTimeout(next, durationOf(reward));
    if (reward.kind === 'badge') onCelebrate(reward.badge);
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

  /** Takes each state of the statistics that the server has confirmed. The first only sets the mark. */
  function see(insight: InsightRecord, { badges, ...wishes }: Omit<Occasions, 'lastIntent'>) {
    const before = seen;
    const isGain = before && gainOf(before.insight, insight) > 0;
    seen = { insight, lastIntent: before && !isGain ? before.lastIntent : insight.latest?.intentClass };
    if (!isGain) return;

    const reward = rewardFor(before.insight, insight, {
      ...wishes,
      badges: badges.filter(({ id }) => !celebrated.has(id)),
      lastIntent: before.lastIntent,
    });
    if (reward?.kind === 'badge') celebrated.add(reward.badge.id);
    store.setState({ chain: reward?.kind === 'badge' ? chainOf(reward.badge) : undefined });
    if (reward) play(reward);
  }

  /** A badge that was still waiting stays open, and is celebrated with the next gain. */
  function stop() {
    clearTimeout(timer);
    for (const { id } of waiting.splice(0)) celebrated.delete(id);
    seen = undefined;
    store.setState({ playing: undefined });
  }

  return { store, see, play, skip: next, stop };
}
