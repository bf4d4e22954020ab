import type { UserRecord } from '@/core/data/records/user';
import { isCoachee } from '@/core/data/session/roles';
import { featureUnlock } from '@/core/data/user/featureUnlock';

const XP_FOR_INSIGHTS = 50;

/** What a tap on the program's tile offers: at home the insights, there a change; at first nothing. */
export function programTileAction(
  user: UserRecord,
  place: 'home' | 'insights',
): 'Insights' | 'Change' | undefined {
  if (!featureUnlock(user, 'modules').valid) return undefined;
  if (place === 'insights') return isCoachee(user) ? undefined : 'Change';
  const { engagementCounter: xp } = user;
  return xp !== undefined && xp < XP_FOR_INSIGHTS ? undefined : 'Insights';
}
