import type { FirebaseGateway } from '../gateway/createGateway';
import { get } from '../gateway/database';
import { isDocumentId } from '../isDocumentId';
import type { DefaultSet } from '../records/signupCode';
import { countsAsFilled } from '../storedText';
import { brandingOf } from './brandingOf';
import { brandStore, refreshDefaultSet } from './brandStore';
import { isCode, type SetStorage, writeStoredSet } from './storedSet';

const running = new Map<Promise<unknown>, SetStorage>();

/**
 * Loads the branding of a sign-up code, stores it and lets it take over; with the storage "none" it only
 * answers. Gives nothing where the code has no set or the read failed. Never fails.
 */
export async function LoadAndSaveSignupDefaultCode(
  gateway: FirebaseGateway,
  code: string,
  storage: SetStorage | 'none' = 'local',
): Promise<DefaultSet | undefined> {
  if (!isCode(code)) return undefined;
  try {
    if (storage === 'none') return await readSet(gateway, code);
    return await track(loadAndSave(gateway, code, storage), storage);
  } catch (error) {
    // Nothing is stored: a failed read does not show that the code has no set.
    console.warn('Could not load the branding', error);
    if (storage === 'local') brandStore.setState({ unread: code });
    return undefined;
  }
}

/** The loads that may still change the set in force. */
export const runningLoads = (): Promise<unknown>[] => [...running.keys()];

async function readSet(gateway: FirebaseGateway, code: string) {
  const record = isDocumentId(code) ? await get(gateway.signupCodeByName(code)) : undefined;
  return record && { ...brandingOf(record), programCode: code };
}

async function loadAndSave(gateway: FirebaseGateway, code: string, storage: SetStorage) {
  const set = await readSet(gateway, code);
  if (storage === 'local') brandStore.setState({ unread: undefined });
  if (!set || !countsAsFilled(set.programTitle)) {
    writeStoredSet(storage, false);
    return undefined;
  }
  writeStoredSet(storage, set);
  refreshDefaultSet(set);
  return set;
}

function track<T>(load: Promise<T>, storage: SetStorage): Promise<T> {
  const announce = () => brandStore.setState({ pending: [...running.values()].includes('local') });
  const tracked = load.finally(() => {
    running.delete(tracked);
    announce();
  });
  running.set(tracked, storage);
  announce();
  return tracked;
}
