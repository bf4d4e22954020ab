/*
 * Keeps a branding set as JSON in the local or session storage, under the same key in both.
 * Reading has three outcomes that callers tell apart: a set, false for a code known to have none,
 * and undefined when nothing usable is stored.
 */
import type { DefaultSet } from '../records/signupCode';

export type SetStorage = 'local' | 'session';

export const STORED_SET_KEY = 'defaultSet';
const storageOf = (storage: SetStorage) => (storage === 'local' ? localStorage : sessionStorage);

/** The stored set; false where a code turned out to have none. A set counts only with a code. */
export function readStoredSet(storage: SetStorage): DefaultSet | false | undefined {
  try {
    // An absent entry parses to null and ends as undefined, never as false.
    const stored = JSON.parse(storageOf(storage).getItem(STORED_SET_KEY) ?? 'null');
    return stored === false || isCode(stored?.programCode) ? stored : undefined;
  } catch (error) {
    console.warn('error sessionStorage spot', error);
    return undefined;
  }
}

export function writeStoredSet(storage: SetStorage, set: DefaultSet | false): void {
  try {
    storageOf(storage).setItem(STORED_SET_KEY, JSON.stringify(set));
  } catch (error) {
    console.warn('Could not keep the branding on this device', error);
  }
}

export const removeStoredSet = (storage: SetStorage) => storageOf(storage).removeItem(STORED_SET_KEY);

/**
 * Asks only for a "#" somewhere, so a text with slashes passes too; whether it can name a document
 * is checked separately.
 */
export const isCode = (code: unknown): code is string => typeof code === 'string' && code.includes('#');
