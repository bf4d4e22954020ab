import type { WithId } from '@/core/data/gateway/database';
import type { UserBadgeRecord } from '@/core/data/records/badge';
import { chainOf } from '@/core/data/user/badgeChains';

export type Badge = WithId<UserBadgeRecord>;

export const ALL_FAMILIES = 'all';
export const TOTAL_FAMILY = 'total';

const LOOKED_BACK = { inAll: 30, inOneFamily: 5 };

const timeOf = ({ createdAt }: Badge) => createdAt?.toDate().getTime() ?? 0;
const newestFirst = (a: Badge, b: Badge) => timeOf(b) - timeOf(a) || (b.target ?? 0) - (a.target ?? 0);
const isTotal = ({ category }: Badge) => category === 'total';

/** The badge that a person is working towards in a chain. */
export const openBadge = (badges: readonly Badge[], chain: string): Badge | undefined =>
  badges.find((badge) => !badge.completed && chainOf(badge) === chain);

/**
 * What a person has earned lately, as far as it has a picture. `list` holds about `count` badges: of one family the
 * newest first, of all families the newest of each, ending with the most recent.
 */
export function earnedBadges(badges: readonly Badge[], family = ALL_FAMILIES, count = 10) {
  const inAll = family === ALL_FAMILIES;
  const recent = badges
    .filter((badge) => badge.completed && (inAll || badge.family === family))
    .sort(newestFirst)
    .slice(0, inAll ? LOOKED_BACK.inAll : LOOKED_BACK.inOneFamily)
    .filter(({ iconUrl }) => iconUrl);

  const list: Badge[] = [];
  let hasMetTotal = false;
  for (const badge of recent) {
    hasMetTotal ||= isTotal(badge);
    if (hasMetTotal && list.length >= count) break;
    if (!list.some((listed) => listed.family === badge.family)) list.unshift(badge);
    else if (!inAll) list.push(badge);
  }

  return { list, latest: recent.find((badge) => !isTotal(badge)), latestTotal: recent.find(isTotal) };
}
