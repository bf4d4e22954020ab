import { displayName } from '@/core/data/user/names';

/** Puts a person's name into a text that staff wrote. */
export const withName = (text: string | undefined, username: string): string =>
  (text ?? '').replace('{{username}}', () => displayName(username));
