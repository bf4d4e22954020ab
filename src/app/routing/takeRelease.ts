import type { FirebaseGateway } from '@/core/data/gateway/createGateway';
import { pendingWritesSent } from '@/core/data/gateway/doSignOut';
import { fetchPage } from '@/core/platform/connection/fetchPage';
import { isReplaced } from '@/core/platform/connection/newRelease';

const PATIENCE_MS = 5000;

/**
 * Loads the app anew if its host has another release. To be called as one screen gives way to another, when nothing is
 * being typed; should somebody begin to, or the connection go, the next change of screen will do.
 */
export async function takeRelease(gateway: FirebaseGateway): Promise<void> {
  if (!isReplaced.getState()) return;
  let isTyping = false;
  const noteTyping = () => {
    isTyping = true;
  };
  window.addEventListener('input', noteTyping, { capture: true, once: true });
  // What the last screen wrote on leaving may not even be on the device yet.
  await pendingWritesSent(gateway);
  const page = await fetchPage(PATIENCE_MS);
  if (page?.ok && !isTyping) location.reload();
}
