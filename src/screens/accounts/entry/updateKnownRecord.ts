import type { FirebaseGateway } from '@/core/data/gateway/createGateway';
import { arrayUnion, type Changes, update } from '@/core/data/gateway/database';
import type { UserRecord } from '@/core/data/records/user';
import { isCoach } from '@/core/data/session/roles';
import { sharingAfterJoining } from '@/core/data/user/sharesChats';
import { forgetWelcomeAnswers, readWelcomeAnswers } from '../welcomeAnswers';
import { storeRecord } from './storeRecord';

const united = (list?: string[]) => (list?.length ? arrayUnion(...list) : undefined);

/** What a known account takes over from a sign-up: it gains teams, programs and a coach's roles, and loses nothing. */
export function UpdateExistingUserSignUp(known: UserRecord, newUser: UserRecord): Changes<UserRecord> {
  return {
    ...sharingAfterJoining(known, newUser.groups),
    groups: united(newUser.groups),
    programs: united(newUser.programs),
    roles: isCoach(newUser) ? united(newUser.roles) : undefined,
    mobileNotifications: 'daily',
    emailNotificationsInitiated: false,
    mobileNotificationsInitiated: false,
  };
}

/** Writes the changes together with the answers of the welcome chat; nothing when there is nothing to write. */
export async function updateKnownRecord(gateway: FirebaseGateway, uid: string, changes: Changes<UserRecord>) {
  const all = { ...changes, onboardingResponses: readWelcomeAnswers() ?? changes.onboardingResponses };
  if (Object.values(all).every((value) => value === undefined)) return;
  await storeRecord(gateway, update(gateway.user(uid), all));
  forgetWelcomeAnswers();
}
