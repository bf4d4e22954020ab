import type { FirebaseGateway } from '../gateway/createGateway';
import { brandStore, restoreStoredSet } from './brandStore';
import { LoadAndSaveSignupDefaultCode, runningLoads } from './LoadAndSaveSignupDefaultCode';
import { isCode, readStoredSet, removeStoredSet } from './storedSet';

/**
 * Gives a person the branding of their own code, unless the device wears one. Call it whenever the record arrives.
 * The branding that the record had `before` goes with its code, wherever the device has it from.
 */
export async function loadOwnBrand(
  gateway: FirebaseGateway,
  { programCode }: { programCode?: string },
  before = programCode,
): Promise<void> {
  if (!isCode(programCode) && !isCode(before)) return;
  // The set of the host name goes first, and an earlier call may be loading this very code.
  while (runningLoads().length > 0) await Promise.allSettled(runningLoads());

  if (before !== programCode) dropBrand(before);
  const isBranded = isCode(brandStore.getState().set.programCode) || readStoredSet('local');
  const hasNoSet = readStoredSet('session') === false;
  if (isCode(programCode) && !isBranded && !hasNoSet)
    await LoadAndSaveSignupDefaultCode(gateway, programCode, 'session');
}

function dropBrand(programCode: string | undefined) {
  for (const storage of ['local', 'session'] as const) {
    const set = readStoredSet(storage);
    if (!set || set.programCode === programCode) removeStoredSet(storage);
  }
  restoreStoredSet();
}
