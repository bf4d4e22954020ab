import type { FirebaseGateway } from '@/core/data/gateway/createGateway';
import { pendingWritesSent } from '@/core/data/gateway/doSignOut';
import { fetchPage } from '@/core/platform/connection/fetchPage';
import { isReplaced } from '@/core/platform/connection/newRelease';

const PATIENCE_MS = 5000;

/**
 * Loads the app anew if its host has another release. To be called as one screen gives way to another, when nothing is
 * under way; should somebody begin to use the new screen, or the connection be slow or gone, the next change will do.
 */
export async function takeRelease(gateway: FirebaseGateway): Promise<void> {
  if (!isReplaced.getState()) return;
  const patience = AbortSignal.timeout(PATIENCE_MS);
  let isInUse = false;
  const noteUse = () => {
    isInUse = true;
  };
  for (const act of ['input', 'click'])
    window.addEventListener(act, noteUse, { capture: true, once: true, signal: patience });
  // What the last screen wrote on leaving may not even be on the device yet.
  await pendingWritesSent(gateway);
  const page = await fetchPage(PATIENCE_MS);
  if (page?.ok && !isInUse && !patience.aborted) location.reload();
}
