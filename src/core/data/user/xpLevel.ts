import type { UserRecord } from '../records/user';

/** The threshold of each level, from level 0 on. */
export const XP_LEVELS = [
  0, 3, 5, 15, 25, 45, 70, 100, 130, 165, 200, 240, 300, 380, 480, 600, 740, 900, 1100, 1350, 1700, 2200,
  2800, 3600, 4600, 5800, 7400, 10000, 13000, 16000, 20000,
] as const;

/** The highest level whose threshold the person has passed; reaching it is not enough. */
export function xpLevel(user?: Pick<UserRecord, 'engagementCounter'>): number {
  const xp = user?.engagementCounter ?? 0;
  return Math.max(0, XP_LEVELS.filter((threshold) => threshold < xp).length - 1);
}
