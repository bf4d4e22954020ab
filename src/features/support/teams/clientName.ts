import { cutText } from '@/core/data/cutText';
import type { UserRecord } from '@/core/data/records/user';
import { asText } from '@/core/data/storedText';
import { displayName, NO_NAME } from '@/core/data/user/names';

const SHOWN_LETTERS = 9;

/** Somebody who uses a team's code without being coached or observed. */
export const isAnonymous = ({ roles }: UserRecord): boolean => roles?.length === 1 && roles[0] === 'default';

/** Where there is no name the address stands in, unless it is to be hidden. */
export const fullName = (client: UserRecord): string =>
  displayName(client.username).trim() || (!isAnonymous(client) && asText(client.email)) || NO_NAME;

const masked = (username: string | undefined): string =>
  `${cutText(displayName(username), SHOWN_LETTERS)}*****`;

/** A client's name as a coach sees it. Only her card shows more of it, to those who run an organisation. */
export const clientName = (client: UserRecord): string =>
  isAnonymous(client) ? masked(client.username) : fullName(client);

/**
 * The same for a name that a conversation has stored. Without the client's record, which a coach can't read once she
 * has left him, nobody knows whether she hides it.
 */
export const storedName = (username: string | undefined, client: UserRecord | undefined): string =>
  client && !isAnonymous(client) ? displayName(username) : masked(client?.username ?? username);
