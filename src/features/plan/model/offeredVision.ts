import type { UserRecord } from '@/core/data/records/user';

/** The vision that comes along with a choice. It replaces only another one of the app's, never words of the person or a coach. */
export const offeredVision = (user: UserRecord, vision: string | undefined): UserRecord =>
  vision && !user.hasOwnVision ? { achievementGoal: vision } : {};
