import { PUBLIC_EDITION } from '@/core/data/catalogue/publicEdition';
import type { FirebaseGateway } from '@/core/data/gateway/createGateway';
import { deleteField, transaction } from '@/core/data/gateway/database';
import { textsIn } from '@/core/data/storedValues';
import { withoutCodes } from '@/core/data/user/codesOfOthers';
import { defaultNewUserData } from '@/core/data/user/newUserData';
import { readUser } from '@/core/data/user/readPerson';
import { teamsOf } from '@/core/data/user/teamsOf';
import { rolesWithoutTeam } from './removeTeam';

/**
 * For whoever never chose these teams and editions. All that came with them goes, from the brand to the modules of the
 * plan, where somebody who merely leaves a team keeps her plan.
 */
export const disown = (gateway: FirebaseGateway, uid: string, codes: string[]): Promise<void> =>
  transaction(gateway, async (step) => {
    const stored = await step.get(gateway.user(uid));
    if (!stored) return;
    const record = readUser(stored);
    const changes = withoutCodes(record, codes);
    const { currentCategory, currentLeadershipQuality } = defaultNewUserData;
    const losesModule = 'currentCategory' in changes || 'currentLeadershipQuality' in changes;

    step.update(gateway.user(uid), {
      ...changes,
      ...(losesModule && { currentCategory, currentLeadershipQuality }),
      ...(teamsOf(record).every((code) => codes.includes(code)) && { roles: rolesWithoutTeam(record) }),
      programs: textsIn(changes.programs ?? record.programs, [PUBLIC_EDITION]),
      programLogo: deleteField(),
      groupCompetitionId: deleteField(),
      hidePublicContent: false,
      coachAccess: false,
    });
  });
