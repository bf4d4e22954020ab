import { PUBLIC_EDITION } from '@/core/data/catalogue/publicEdition';
import type { FirebaseGateway } from '@/core/data/gateway/createGateway';
import { arrayUnion, deleteField, update } from '@/core/data/gateway/database';
import type { Role, SessionUser } from '@/core/data/records/user';
import { codeAfter, leaveTeams } from '@/core/data/user/leaveTeams';
import { teamsOf } from '@/core/data/user/teamsOf';

/** Leaving this stands for returning to the public programs. */
export const PUBLIC_PROGRAMS_CODE = '#VELMOAICONTENT';

/** Who leaves the last team is an ordinary user again, and shares no chats with the next one unasked. */
export const removeTeam = (gateway: FirebaseGateway, user: SessionUser, ...left: string[]): Promise<void> =>
  leaveTeams(gateway, user.uid, left, (record, remaining) => {
    if (teamsOf(record).length > left.length) return { code: codeAfter(left, record, remaining) };
    const roles = new Set<Role>([...(record.roles ?? []), 'default']);
    roles.delete('COACHEE');
    roles.delete('OBSERVE');
    return {
      roles: [...roles],
      programs: arrayUnion(PUBLIC_EDITION),
      code: '',
      groupCompetitionId: deleteField(),
      coachAccess: false,
    };
  });

export const shareChats = (gateway: FirebaseGateway, uid: string, coachAccess: boolean) =>
  update(gateway.user(uid), { coachAccess });
