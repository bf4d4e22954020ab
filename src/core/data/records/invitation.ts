import type { Timestamp } from './Timestamp';

/** invitedUsers/{id}: a coach asks the back end to bring somebody into a team. It never holds a password. */
export interface InvitationRecord {
  creatorId: string;
  creatorEmail?: string;
  creatorUsername?: string;
  /** The team's code. */
  code: string;
  /** In lower case. */
  email: string;
  username: string;
  /** The coach's. */
  timezone: string;
  /** When the mail is due. */
  scheduledAt: Timestamp;
  createdAt: Timestamp;
  /** The account of the address: the one that it had when it was invited, or that the back end has made. */
  newId?: string;
  /** The back end sets it once the mail is sent. */
  emailInvitation?: boolean;
  /** The back end's word on the outcome. Without `emailInvitation` it tells a failure. */
  comment?: string;
}
