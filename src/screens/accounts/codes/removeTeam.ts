import { PUBLIC_EDITION } from '@/core/data/catalogue/publicEdition';
import type { FirebaseGateway } from '@/core/data/gateway/createGateway';
import { arrayUnion, deleteField } from '@/core/data/gateway/database';
import type { Role, SessionUser, UserRecord } from '@/core/data/records/user';
import { codeAfter, leaveTeams } from '@/core/data/user/leaveTeams';
import { teamsOf } from '@/core/data/user/teamsOf';

/** Leaving this stands for returning to the public programs. */
export const PUBLIC_PROGRAMS_CODE = '#VELMOAICONTENT';

/** The roles of somebody who has left the last team. */
export function rolesWithoutTeam({ roles = [] }: UserRecord): Role[] {
  const remaining = new Set<Role>([...roles, 'default']);
  remaining.delete('COACHEE');
  remaining.delete('OBSERVE');
  return [...remaining];
}

/** Who leaves the last team is an ordinary user again, and shares no chats with the next one unasked. */
export const removeTeam = (gateway: FirebaseGateway, user: SessionUser, left: string): Promise<void> =>
  leaveTeams(gateway, user.uid, [left], (record, remaining) => {
    if (teamsOf(record).length > 1) return { code: codeAfter([left], record, remaining) };
    return {
      roles: rolesWithoutTeam(record),
      programs: arrayUnion(PUBLIC_EDITION),
      code: '',
      groupCompetitionId: deleteField(),
      coachAccess: false,
    };
  });
