import type { UserRecord } from '@/core/data/records/user';

/** The vision that comes along with a choice. It replaces only another one of the app's, never the person's own words. */
export const offeredVision = (user: UserRecord, vision: string | undefined): UserRecord =>
  vision && !user.hasOwnVision ? { achievementGoal: vision } : {};
