import type { InsightRecord } from '@/core/data/records/insight';
import { pointsTowards, programChain, TOTAL_CHAIN } from '@/core/data/user/badgeChains';
import { type Badge, openBadge } from '../badges/badgeLists';

export type Moment = 'intention' | 'accomplishment' | 'happiness' | 'spin';

export type Reward =
  { kind: 'points'; points: number } | { kind: 'badge'; badge: Badge } | { kind: 'moment'; moment: Moment };

export interface Wishes {
  animateMoments: boolean;
  animateEveryPoint: boolean;
}

export interface Occasions extends Wishes {
  /** The person's badges, without those that were celebrated already. */
  badges: readonly Badge[];
  /** The intent class at the gain before. It stays in the record long after the words that it stands for. */
  lastIntent: string | undefined;
}

const MOMENTS_BY_INTENT: [string, Moment][] = [
  ['inform_intention', 'intention'],
  ['inform_accomplishment', 'accomplishment'],
  ['inform_sentiment', 'happiness'],
];

/** Somebody without any statistics starts with one point. */
export const totalOf = (insight: InsightRecord | undefined): number | undefined =>
  insight?.engagements ? insight.engagements.total?.points?.points : 1;

/** By how much the total has grown; 0 where it has not, or one of the two is unknown. */
export function gainOf(before: InsightRecord, after: InsightRecord): number {
  const [old, total] = [totalOf(before), after.engagements?.total?.points?.points];
  return old === undefined || total === undefined ? 0 : Math.max(total - old, 0);
}

/** The open badge of each chain that the app celebrates: the programs' first, the total's last. */
export function openBadges(badges: readonly Badge[], { engagements }: InsightRecord): Badge[] {
  const programs = Object.keys(engagements?.leadership_category ?? {});
  return [...programs.map(programChain), TOTAL_CHAIN].flatMap((chain) => openBadge(badges, chain) ?? []);
}

export const isReached = (badge: Badge, { engagements }: InsightRecord): boolean =>
  pointsTowards(badge, engagements) >= (badge.target ?? Infinity);

/** The one reward that a change of the statistics calls for: a badge before a moment, a moment before points. */
export function rewardFor(
  before: InsightRecord,
  after: InsightRecord,
  occasions: Occasions,
): Reward | undefined {
  const points = gainOf(before, after);
  if (points === 0) return undefined;

  const badge = openBadges(occasions.badges, after).find(
    (open) =>
      isReached(open, after) &&
      pointsTowards(open, after.engagements) > pointsTowards(open, before.engagements),
  );
  if (badge) return { kind: 'badge', badge };

  const intent = after.latest?.intentClass;
  const [, moment] = MOMENTS_BY_INTENT.find(([part]) => intent?.includes(part)) ?? [];
  if (moment && occasions.animateMoments && intent !== occasions.lastIntent)
    return { kind: 'moment', moment };
  return occasions.animateEveryPoint ? { kind: 'points', points } : undefined;
}
