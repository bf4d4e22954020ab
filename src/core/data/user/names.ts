import { cutText, withoutPiles } from '../cutText';
import { asText } from '../storedText';

/** What the app calls somebody whose name it does not know. */
export const NO_NAME = 'Padawan';

/** Forms take no longer name. What a provider gave, or an older form, is cut wherever others read it. */
export const LONGEST_NAME = 60;

export const cutName = (username: string | undefined): string =>
  cutText(withoutPiles(asText(username)), LONGEST_NAME);

/** A stored user name may carry more behind a "/", which is shown only where the name is edited. */
export const displayName = (username: string | undefined): string => cutName(username).split('/')[0] ?? '';

/** What to call a person: the name up to its first blank, or up to another `end`. */
export const firstName = (username: string | undefined, end = / /): string =>
  displayName(username).split(end)[0] || NO_NAME;

const GONE = 'DELETED ACCOUNT';

/** The record that a deleted account leaves behind. */
export const isDeleted = ({ email }: { email?: string }): boolean => email === GONE;

/** The same without doubt. Deletions used to fail at their last step, and some people then took a name and stayed. */
export const isClosed = ({ email, username }: { email?: string; username?: string }): boolean =>
  email === GONE && username === GONE;
