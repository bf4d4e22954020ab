import type { FirebaseGateway } from '../gateway/createGateway';
import { brandStore } from './brandStore';
import { LoadAndSaveSignupDefaultCode, runningLoads } from './LoadAndSaveSignupDefaultCode';
import { isCode, readStoredSet } from './storedSet';

/** Gives a person the branding of their own code, unless the device wears one. Call it whenever the record arrives. */
export async function loadOwnBrand(
  gateway: FirebaseGateway,
  { programCode }: { programCode?: string },
): Promise<void> {
  if (!isCode(programCode)) return;
  // The set of the host name goes first, and an earlier call may be loading this very code.
  while (runningLoads().length > 0) await Promise.allSettled(runningLoads());

  const isBranded = isCode(brandStore.getState().set.programCode) || readStoredSet('local');
  const hasNoSet = readStoredSet('session') === false;
  if (!isBranded && !hasNoSet) await LoadAndSaveSignupDefaultCode(gateway, programCode, 'session');
}
