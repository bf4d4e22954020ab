import type { UserRecord } from '../records/user';
import { foundedTeamsOf } from './teamsOf';

export type Sharing = Pick<UserRecord, 'coachAccess' | 'teamsUnconfirmed'>;

/** Whether the person's coaches may read her chats: not before she has said that these teams are hers. */
export const sharesChats = ({ coachAccess, teamsUnconfirmed }: Sharing): boolean =>
  coachAccess === true && !teamsUnconfirmed;

/** What changes for whoever adds a code with these groups. Anybody can found a team, and send her its code as her coach. */
export const sharingAfterJoining = (
  user: UserRecord,
  groups: string[] | undefined,
): Pick<UserRecord, 'coachAccess'> =>
  foundedTeamsOf({ groups }).every((code) => user.groups?.includes(code)) ? {} : { coachAccess: false };
