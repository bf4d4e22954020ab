import { ALL_PUBLIC, PUBLIC_EDITION } from '@/core/data/catalogue/publicEdition';
import type { FirebaseGateway } from '@/core/data/gateway/createGateway';
import { arrayRemove, arrayUnion, deleteField, get, update } from '@/core/data/gateway/database';
import { isDocumentId } from '@/core/data/isDocumentId';
import type { Person, Role, UserRecord } from '@/core/data/records/user';
import { hasRole, isStaff } from '@/core/data/session/roles';
import { codeAfter, leaveTeams } from '@/core/data/user/leaveTeams';
import { addOwner, removeOwner } from '@/core/data/user/owners';
import { sharesChats } from '@/core/data/user/sharesChats';
import { isInTeam, teamsOf } from '@/core/data/user/teamsOf';

const rolesWith = ({ roles = [] }: UserRecord, added: Role, ...dropped: Role[]) => [
  ...roles.filter((role) => role !== added && !dropped.includes(role)),
  added,
];

/** Who was in no team has shared her chats with an earlier coach at most. */
export const joinTeam = (gateway: FirebaseGateway, client: Person, code: string) =>
  update(gateway.user(client.uid), {
    groups: arrayUnion(code),
    ...(!isInTeam(client) && { coachAccess: false }),
  });

/** A manager changes his own plan, so he is no COACHEE any more. */
export function grantManagement(gateway: FirebaseGateway, client: Person, code: string) {
  const roles = hasRole(client, 'COACHEE') ? rolesWith(client, 'OBSERVE', 'COACHEE') : undefined;
  return addOwner(gateway, code, client.uid, roles);
}

/** Somebody who has no team left gets the public programs. */
export const removeMembership = (gateway: FirebaseGateway, { uid }: Person, code: string) =>
  leaveTeams(gateway, uid, [code], (client, remaining) => ({
    code: codeAfter([code], client, remaining),
    ...(remaining.length === 0 && { programs: arrayUnion(PUBLIC_EDITION) }),
  }));

/** Somebody who has no team left becomes an independent user. */
export const removeFromTeams = (gateway: FirebaseGateway, { uid }: Person, ownCodes: string[]) =>
  leaveTeams(gateway, uid, ownCodes, (client, remaining) => {
    if (!client.groups?.length) return undefined;
    const code = client.code && !ownCodes.includes(client.code) ? client.code : 'Code was removed';
    if (remaining.length > 0) return { code };
    const roles = rolesWith(client, 'default', 'OBSERVE', 'COACHEE');
    return { code, roles, programs: arrayUnion(PUBLIC_EDITION) };
  });

/** A client holds one of these three. */
export const setAccessRole = (gateway: FirebaseGateway, client: Person, role: Role) =>
  update(gateway.user(client.uid), { roles: rolesWith(client, role, 'default', 'OBSERVE', 'COACHEE') });

export const addRole = (gateway: FirebaseGateway, { uid }: Person, role: Role) =>
  update(gateway.user(uid), { roles: arrayUnion(role) });

/**
 * Takes a coach's teams and brands, as far as they are the writer's, and then the roles. The rules admit no single
 * batch for it; the roles go last, so that a broken run can be repeated.
 */
export async function demoteCoach(gateway: FirebaseGateway, writer: Person, client: Person) {
  const reachesAll = hasRole(writer, 'ADMIN');
  const own = writer.ownedGroups ?? [];
  const theirs = reachesAll ? [...teamsOf(client), ...(client.ownedGroups ?? [])] : [];

  for (const code of new Set([...own, ...theirs].filter(isDocumentId))) {
    const team = await get(gateway.group(code));
    if (team?.owner?.includes(client.uid)) await removeOwner(gateway, writer, code, client);
  }
  const keepsABrand = !reachesAll && client.adminPrograms?.some((code) => !own.includes(code));
  await update(gateway.user(client.uid), {
    roles: rolesWith(client, 'OBSERVE', 'REMOTECOACH', 'COACHADMIN'),
    adminPrograms: keepsABrand ? arrayRemove(...own) : deleteField(),
  });
}

/** Deleting reads the chats, so a coach needs the client's leave. */
export const mayDelete = (writer: UserRecord, client: UserRecord) =>
  !isStaff(client) && (hasRole(writer, 'ADMIN') || (hasRole(writer, 'COACHADMIN') && sharesChats(client)));

/** The editions of which a writer can make this client a creator. */
export function creatorPools(writer: UserRecord, client: UserRecord, ownBrands: string[]): string[] {
  const pools = client.programs?.filter((pool) => pool !== PUBLIC_EDITION && pool !== ALL_PUBLIC) ?? [];
  const all = [client.programCode, writer.programCode, ...pools].flatMap((pool) => pool || []);
  return hasRole(writer, 'ADMIN') ? all : all.filter((pool) => ownBrands.includes(pool));
}
