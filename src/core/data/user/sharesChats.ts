import type { UserRecord } from '../records/user';
import { isInTeam } from './teamsOf';

export type Sharing = Pick<UserRecord, 'coachAccess' | 'teamsUnconfirmed'>;

/** Whether the person's coaches may read her chats: not before she has said that these teams are hers. */
export const sharesChats = ({ coachAccess, teamsUnconfirmed }: Sharing): boolean =>
  coachAccess === true && !teamsUnconfirmed;

/** What changes with any new team. Who was in none has shared her chats with an earlier coach at most. */
export const sharingAfterJoining = (user: UserRecord): Pick<UserRecord, 'coachAccess'> =>
  isInTeam(user) ? {} : { coachAccess: false };
