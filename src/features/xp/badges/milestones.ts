import { Badge_XP_congrats } from '@/core/widgets/media';
import { type Badge, earnedBadges, TOTAL_FAMILY } from './badgeLists';

export const NO_DESCRIPTION = 'Finish a reflection practice';

const JOURNEY_STARTED: Badge = {
  id: 'journeyStarted',
  description: 'Started the Journey with Velmo',
  iconUrl: Badge_XP_congrats,
  target: 2,
  family: TOTAL_FAMILY,
};

/** The earned badges to show. Whoever has none has at least set out. */
export function milestones(badges: readonly Badge[], family: string, count: number): Badge[] {
  const { list } = earnedBadges(badges, family, count);
  return list.length > 0 ? list.slice(0, count) : [JOURNEY_STARTED];
}

/** A badge's ring goes on filling after it is earned, up to 1.4 times its target. */
export const ringPercentage = (points: number, target: number | undefined): number | undefined =>
  target ? ((points || 1) / (1.4 * target)) * 100 : undefined;
