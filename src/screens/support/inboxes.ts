import type { FirebaseGateway } from '@/core/data/gateway/createGateway';
import { limit, orderBy, query, where } from '@/core/data/gateway/database';
import type { GroupRecord } from '@/core/data/records/group';
import type { Person, SessionUser } from '@/core/data/records/user';
import { hasRole, isAdmin, ROLES } from '@/core/data/session/roles';
import { isDeleted } from '@/core/data/user/names';
import { EXTEND } from '@/core/data/user/teamsOf';
import { SERVICE } from '@/features/support/conversations/sides';

/** The own conversations of every key, and those of others that hold something unread. */
export const LATEST = 'Latest';

export interface Inbox {
  /** "Latest", "default" for the service, or a team's code. */
  groupId: string;
  /** It lists everybody's conversations of its key, not only the own. */
  isCoach: boolean;
  groupOwners: string[];
}

export const hasCoachRole = (user: Person) => hasRole(user, ROLES.ADMIN, ROLES.REMOTECOACH, ROLES.COACHADMIN);

/** The tabs in their order, and the key of the one shown first. `teams` are a coach's own, or those that a person is in. */
export function inboxesOf(user: SessionUser, teams: GroupRecord[]): { inboxes: Inbox[]; first: string } {
  const isCoach = hasCoachRole(user);
  const ofTeams = teams.flatMap(({ code, owner }) =>
    code && code !== EXTEND ? { groupId: code, isCoach, groupOwners: (isCoach && owner) || [SERVICE] } : [],
  );
  return {
    inboxes: [
      { groupId: LATEST, isCoach, groupOwners: [SERVICE] },
      ...ofTeams,
      { groupId: SERVICE, isCoach: isAdmin(user), groupOwners: [SERVICE] },
    ],
    first: (!isCoach && ofTeams.at(-1)?.groupId) || SERVICE,
  };
}

export function conversationsOf(gateway: FirebaseGateway, uid: string, { groupId, isCoach }: Inbox) {
  const newest = (count: number, ...filters: ReturnType<typeof where>[]) =>
    query(gateway.dialogues(), ...filters, orderBy('createdAt', 'desc'), limit(count));
  const own = where('userId', '==', uid);
  const ofKey = where('coachId', '==', groupId);

  if (groupId === LATEST) return newest(80, own, where('dialogueType', '==', 'SUPPORT'));
  return isCoach
    ? newest(30, ofKey, where('phase', 'in', ['created', 'session_ended']))
    : newest(15, own, ofKey);
}

/** The members of a team whom its coach can write to. */
export const clientsAmong = (members: Person[], coach: Person): Person[] =>
  members.filter((member) => member.roles && member.uid !== coach.uid && !isDeleted(member));
