import type { UserBadgeRecord } from '../records/badge';
import type { Engagements } from '../records/insight';

type Named = Pick<UserBadgeRecord, 'name' | 'family'>;

export const TOTAL_CHAIN = 'total_points';
const PROGRAM_CHAIN = 'leadership_category_';

/** The kind of engagement that each of these families counts. The back end completes them; the app all others. */
export const COUNTED_KINDS = new Map([
  ['xp_content', 'content'],
  ['xp_social', 'social'],
]);

export const programChain = (program: string) => PROGRAM_CHAIN + program;

/** The badges of a chain are earned one after the other. Empty for a name without a target. */
export const chainOf = ({ name = '' }: Named): string => name.slice(0, Math.max(name.lastIndexOf('_'), 0));

/** The points that count towards a badge. */
export function pointsTowards(badge: Named, engagements: Engagements | undefined): number {
  const chain = chainOf(badge);
  const kind = COUNTED_KINDS.get(badge.family ?? '');
  if (kind) return engagements?.type?.[kind]?.points ?? 0;
  if (chain === TOTAL_CHAIN) return engagements?.total?.points?.points ?? 0;
  if (!chain.startsWith(PROGRAM_CHAIN)) return 0;
  return engagements?.leadership_category?.[chain.slice(PROGRAM_CHAIN.length)]?.points ?? 0;
}
