import { isDenied } from './codeOf';
import { messageOf } from './messageOf';

/** Lets a write fail in words for the person: `failure`, then its reason. */
export async function sayingWhy<T>(failure: string, write: Promise<T>): Promise<T> {
  try {
    return await write;
  } catch (cause) {
    const reason = isDenied(cause) ? 'You may not change this, or it no longer exists.' : messageOf(cause);
    throw new Error(`${failure} ${reason}`, { cause });
  }
}
