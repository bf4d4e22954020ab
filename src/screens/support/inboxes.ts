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
}

export const hasCoachRole = (user: Person) => hasRole(user, ROLES.ADMIN, ROLES.REMOTECOACH, ROLES.COACHADMIN);

/** The tabs in their order, and the key of the one shown first. `teams` are a coach's own, or those that a person is in. */
export function inboxesOf(user: SessionUser, teams: GroupRecord[]): { inboxes: Inbox[]; first: string } {
  const isCoach = hasCoachRole(user);
  const ofTeams = teams.flatMap(({ code }) => (code && code !== EXTEND ? { groupId: code, isCoach } : []));
  return {
    inboxes: [{ groupId: LATEST, isCoach }, ...ofTeams, { groupId: SERVICE, isCoach: isAdmin(user) }],
    first: (!isCoach && ofTeams.at(-1)?.groupId) || SERVICE,
  };
}

/** How many conversations an inbox begins with. */
export const pageSizeOf = ({ groupId, isCoach }: Inbox) => (groupId === LATEST ? 80 : isCoach ? 30 : 15);

/** The newest of an inbox's open or archived conversations. Read together, many of one kind would hide the other. */
export function conversationsOf(
  gateway: FirebaseGateway,
  uid: string,
  { groupId, isCoach }: Inbox,
  phase: 'created' | 'session_ended',
  count: number,
) {
  const own = where('userId', '==', uid);
  const ofKey = where('coachId', '==', groupId);
  const ofInbox =
    groupId === LATEST ? [own, where('dialogueType', '==', 'SUPPORT')] : isCoach ? [ofKey] : [own, ofKey];
  return query(
    gateway.dialogues(),
    ...ofInbox,
    where('phase', '==', phase),
    orderBy('createdAt', 'desc'),
    limit(count),
  );
}

/** The members of a team whom its coach can write to. */
export const clientsAmong = (members: Person[], coach: Person): Person[] =>
  members.filter((member) => member.roles && member.uid !== coach.uid && !isDeleted(member));
