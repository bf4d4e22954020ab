/** What the app calls somebody whose name it does not know. */
export const NO_NAME = 'Padawan';

/** Puts a person's name into a text that staff wrote. */
export const withName = (text: string | undefined, name: string): string =>
  (text ?? '').replace('{{username}}', () => name);
