/** A conversation has two sides: its user, and the coaches of a team or the service. */
import type { Person, SessionUser } from '@/core/data/records/user';
import { isAdmin } from '@/core/data/session/roles';
import type { Receiver } from '@/core/data/user/notifyUser';
import { teamsOf } from '@/core/data/user/teamsOf';

/** Stands for the service wherever a team's code or an owner's uid could stand. */
export const SERVICE = 'default';

/** The side follows from whose conversation it is, never from a screen's mode. In their own, coaches write as everybody does. */
export const writesAsCoach = (writer: Person, userId: string): boolean => writer.uid !== userId;

export interface Told {
  receiver: Receiver;
  /** Of the unread entry. */
  coachId: string;
}

const byMail = (uid: string, username: string): Told => ({
  receiver: { uid, username, emailNotifications: 'daily' },
  coachId: uid,
});

/** What people write in their own conversations reaches the owners of the team, and the service only where it has none. */
export const toService = (name = 'User Service'): Told => byMail(SERVICE, name);
export const toOwners = (writer: Person, owners: string[]): Told[] =>
  owners.filter((uid) => uid !== writer.uid).map((uid) => byMail(uid, 'Coach'));

/**
 * The keys under which a chat box looks for the conversations of `user`, and the one that it writes with. That one is
 * always among them, or a conversation begun with it would never be found again. Nothing for a coach who owns none
 * of the client's teams.
 */
export function boxKeys(writer: SessionUser, user: Person, groupId: string, isCoach = false) {
  const teams = teamsOf(user);
  const among = (key: string, ...keys: string[]) => ({ key, keys: [...new Set(keys)] });
  const withService = (key: string) => among(key, SERVICE, key, ...teams);
  if (!writesAsCoach(writer, user.uid)) return withService((!isCoach && groupId) || SERVICE);

  const shared = teams.filter((code) => writer.ownedGroups?.includes(code));
  if (isAdmin(writer))
    return withService([SERVICE, ...teams].includes(groupId) ? groupId : (shared[0] ?? SERVICE));
  const key = shared.includes(groupId) ? groupId : shared[0];
  return key === undefined ? undefined : among(key, key, ...shared);
}
