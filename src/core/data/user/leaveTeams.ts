import { isCode } from '../brand/storedSet';
import { PUBLIC_EDITION } from '../catalogue/publicEdition';
import type { FirebaseGateway } from '../gateway/createGateway';
import { arrayRemove, type Changes, deleteField, transaction } from '../gateway/database';
import { fitList } from '../gateway/fitList';
import { isDocumentId } from '../isDocumentId';
import type { GroupRecord } from '../records/group';
import type { UserRecord } from '../records/user';
import { textsIn } from '../storedValues';
import { teamsOf } from './teamsOf';

/** Nobody is in more, unless a stranger has put her there, who would have her wait for thousands of records. */
const MOST_TEAMS = 100;

/**
 * Takes somebody out of these teams, and out of each edition whose last team has gone with them, unless she creates it.
 * Her plan goes on. `changesOf` tells what else changes; without an answer nothing is written.
 *
 * As a transaction it goes by the newest record, and a coach's screen loses the client only once it is stored.
 */
export const leaveTeams = (
  gateway: FirebaseGateway,
  uid: string,
  codes: string[],
  changesOf: (user: UserRecord, remaining: string[]) => Changes<UserRecord> | undefined,
): Promise<void> =>
  transaction(gateway, async (step) => {
    const user = await step.get(gateway.user(uid));
    if (!user) return;
    const remaining = teamsOf(user).filter((code) => !codes.includes(code));
    const changes = changesOf(user, remaining);
    if (!changes) return;

    const recordsOf = (teams: string[]) =>
      Promise.all(
        fitList(teams.filter(isDocumentId), MOST_TEAMS).map((code) => step.get(gateway.group(code))),
      );
    const leftCodes = teamsOf(user).filter((code) => codes.includes(code));
    const leftTeams = await recordsOf(leftCodes);
    const left = textsIn(leftCodes, ...leftTeams.map(editionsOf));
    const kept = textsIn(user.adminPrograms, remaining, ...(await recordsOf(remaining)).map(editionsOf));

    // A coach can also assign some by hand that none of the teams names: any as the look, his own among the programs.
    async function assignedByHand() {
      const coaches = textsIn(...leftTeams.map((team) => team?.owner));
      const brands = await recordsOf(textsIn(user?.programs).filter(isCode));
      const theirs = brands.filter((brand) => textsIn(brand?.owner).some((owner) => coaches.includes(owner)));
      return textsIn(
        [user?.programCode],
        theirs.map((brand) => brand?.code),
      );
    }
    const assigned = remaining.length === 0 ? await assignedByHand() : [];
    const ended = [...left, ...assigned].filter((edition) => isCode(edition) && !kept.includes(edition));

    step.update(gateway.user(uid), {
      ...changes,
      groups: user.groups && arrayRemove(...codes),
      ...withoutEditions(user, ended),
      ...(user.hidePublicContent && remaining.length === 0 && { hidePublicContent: false }),
    });
  });

const editionsOf = (team: GroupRecord | undefined) => [team?.programCode, ...textsIn(team?.programs)];

function withoutEditions(
  { programCode = '', programs = [] }: UserRecord,
  ended: string[],
): Changes<UserRecord> {
  if (![programCode, ...programs].some((edition) => ended.includes(edition))) return {};
  return {
    programs: textsIn(
      programs.filter((edition) => !ended.includes(edition)),
      [PUBLIC_EDITION],
    ),
    ...(ended.includes(programCode) && { programCode: deleteField(), programLogo: deleteField() }),
  };
}

/** The code for the profile: one that named a team of `left` names a team that remains. */
export const codeAfter = (left: string[], { code }: UserRecord, remaining: string[]) =>
  left.some((team) => team === code) ? (remaining[0] ?? '') : code;
