/** Puts a person's name into a text that staff wrote. */
export const withName = (text: string | undefined, name: string): string =>
  (text ?? '').replace('{{username}}', () => name);
