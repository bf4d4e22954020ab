import { reasonOf } from './reasonOf';

/** Lets a write fail in words for the person: `failure`, then its reason. */
export async function sayingWhy<T>(failure: string, write: Promise<T>): Promise<T> {
  try {
    return await write;
  } catch (cause) {
    throw new Error(`${failure} ${reasonOf(cause)}`, { cause });
  }
}
