import { PUBLIC_EDITION } from '@/core/data/catalogue/publicEdition';
import type { BadgeRecord, UserBadgeRecord } from '@/core/data/records/badge';
import type { InsightRecord } from '@/core/data/records/insight';
import type { UserRecord } from '@/core/data/records/user';
import { COUNTED_KINDS, pointsTowards } from '@/core/data/user/badgeChains';
import type { Backend, PlainFields } from '../Backend';
import type { WriteDuty } from '../Duty';
import { badgesToOpen } from './badgesToOpen';

const totalOf = (insight: PlainFields | undefined) =>
  (insight as InsightRecord | undefined)?.engagements?.total?.points?.points;

export const advanceBadgesOnPoints: WriteDuty = {
  on: 'write',
  path: 'insights/{uid}',
  run(backend, { params: { uid = '' }, before, after }) {
    if (totalOf(after) !== totalOf(before)) advanceBadges(backend, uid);
  },
};

export const advanceBadgesOnCompletion: WriteDuty = {
  on: 'write',
  path: 'users/{uid}/badges/{id}',
  run(backend, { params: { uid = '' }, before, after }) {
    if (after?.completed && !before?.completed) advanceBadges(backend, uid);
  },
};

/**
 * Gives each chain with points its next badge, and completes those that the app does not celebrate. That starts it
 * anew, so points that pass several targets at once earn them all.
 */
function advanceBadges(backend: Backend, uid: string) {
  const user = backend.get<UserRecord>(`users/${uid}`);
  if (!user) return;
  const editions = [PUBLIC_EDITION, user.programs].flat();
  const definitions = backend
    .query<BadgeRecord>('badges', { where: [['active', '==', true]] })
    .map(({ data }) => data)
    .filter(({ program }) => program && editions.includes(program));
  const folder = `users/${uid}/badges`;
  const own = backend.query<UserBadgeRecord>(folder).map(({ id, data }) => ({ ...data, id }));
  const engagements = backend.get<InsightRecord>(`insights/${uid}`)?.engagements;

  const opened = badgesToOpen(definitions, own, engagements);
  for (const badge of opened) backend.set(`${folder}/${badge.id}`, { ...badge, createdAt: backend.now() });

  for (const badge of [...own, ...opened]) {
    const isOurs = badge.active && !badge.completed && COUNTED_KINDS.has(badge.family ?? '');
    if (isOurs && pointsTowards(badge, engagements) >= (badge.target ?? Infinity)) {
      backend.update(`${folder}/${badge.id}`, { completed: true });
    }
  }
}
