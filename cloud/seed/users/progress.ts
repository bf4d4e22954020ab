import type { Plain } from '@cloud/core/Reader';
import type { EngagementRecord } from '@/core/data/records/engagement';
import type { InsightRecord } from '@/core/data/records/insight';
import type { UserRecord } from '@/core/data/records/user';
import { rankingEntries } from '@/core/data/user/rankingEntries';
import { badgesOf } from '../badges';
import type { Document } from '../Document';
import { daysAgo } from '../daysAgo';

/** Of all points, so many were earned in the last week, three at a time. */
const RECENT_SHARE = 0.15;
const POINTS_PER_ACT = 3;

/** What follows from a person's points: statistics, badges, places in the rankings, and the acts of the last week. */
export function progressOf(
  uid: string,
  user: Plain<UserRecord>,
  insight: InsightRecord | undefined,
): Document[] {
  const rankings = Object.entries(rankingEntries(uid, user)).map(
    ([kind, entry]): Document => [`users/${uid}/rankings/${kind}`, entry],
  );
  if (!insight) return rankings;
  return [
    ...rankings,
    [`insights/${uid}`, insight],
    ...badgesOf(uid, insight.engagements),
    ...recentActs(uid, user),
  ];
}

function recentActs(userId: string, { engagementCounter = 0 }: Plain<UserRecord>): Document[] {
  const length = Math.ceil((engagementCounter * RECENT_SHARE) / POINTS_PER_ACT);
  return Array.from({ length }, (_, index) => {
    const act: Plain<EngagementRecord> = {
      userId,
      type: 'chat',
      points: POINTS_PER_ACT,
      message: ['Answered a question'],
      createdAt: daysAgo(2 + (index % 4)),
    };
    return [`insightsEngagement/${userId}-${index}`, act];
  });
}
