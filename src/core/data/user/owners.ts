import type { FirebaseGateway } from '../gateway/createGateway';
import { arrayRemove, arrayUnion, batch, type Changes, type WithId } from '../gateway/database';
import type { GroupRecord } from '../records/group';
import type { Person, Role } from '../records/user';

/** Makes a client an owner and a member. He takes the code into `ownedGroups` himself, at his next visit. */
export const addOwner = (gateway: FirebaseGateway, code: string, uid: string, roles?: Role[]) =>
  batch(gateway, (writes) => {
    writes.update(gateway.user(uid), { groups: arrayUnion(code), roles });
    writes.update(gateway.group(code), { owner: arrayUnion(uid) });
  });

/**
 * Takes the ownership, and with it the clients; a membership stays. Who steps back himself remains the brand's
 * creator. The rules refuse a write to a list of the owner's that does not hold the code.
 */
export function removeOwner(
  gateway: FirebaseGateway,
  writer: Person,
  code: string,
  owner: Person,
  along?: Changes<GroupRecord>,
) {
  const lists =
    owner.uid === writer.uid ? (['ownedGroups'] as const) : (['ownedGroups', 'adminPrograms'] as const);
  const holding = lists.filter((list) => owner[list]?.includes(code));

  return batch(gateway, (writes) => {
    writes.update(gateway.group(code), { ...along, owner: arrayRemove(owner.uid) });
    if (holding.length === 0) return;
    writes.update(
      gateway.user(owner.uid),
      Object.fromEntries(holding.map((list) => [list, arrayRemove(code)])),
    );
  });
}

/** The record and its code stay, but nobody can join any more. */
export const deactivateTeam = (gateway: FirebaseGateway, coach: Person, code: string) =>
  removeOwner(gateway, coach, code, coach, { active: false });

/** For an owner who leaves for good: a team that has no other is closed. */
export const withdraw = (gateway: FirebaseGateway, coach: Person, { id, owner }: WithId<GroupRecord>) =>
  owner?.some((uid) => uid !== coach.uid)
    ? removeOwner(gateway, coach, id, coach)
    : deactivateTeam(gateway, coach, id);
