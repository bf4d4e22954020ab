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

/** A client's name as a coach sees it. */
export const clientName = (client: UserRecord): string =>
  isAnonymous(client) ? `${cutText(asText(client.username), SHOWN_LETTERS)}*****` : fullName(client);

/** The name to show in place of one that a conversation has stored, where the client's is to be hidden. */
export const maskOf = (client: UserRecord | undefined): string | undefined =>
  client && isAnonymous(client) ? clientName(client) : undefined;
