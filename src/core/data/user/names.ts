/** What the app calls somebody whose name it does not know. */
export const NO_NAME = 'Padawan';

/** What to call a person: the name up to its first blank, or up to another `end`. */
export const firstName = (username: string | undefined, end = / /): string =>
  username?.split(end)[0] || NO_NAME;
