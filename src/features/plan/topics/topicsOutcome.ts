import type { UserRecord } from '@/core/data/records/user';

const WATCHED = [
  'currentCategory',
  'currentLeadershipQuality',
  'todaysLeadershipQuality',
  'achievementGoal',
  'username',
] as const;

/** What became of a person's record while the topics dialog was open. A missing field and an empty one are alike. */
export function topicsOutcome(before: UserRecord, after: UserRecord): 'same' | 'changed' | 'otherModule' {
  const changed = WATCHED.filter((field) => (before[field] ?? '') !== (after[field] ?? ''));
  if (changed.includes('currentLeadershipQuality')) return 'otherModule';
  return changed.length > 0 ? 'changed' : 'same';
}
