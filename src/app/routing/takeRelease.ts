import type { FirebaseGateway } from '@/core/data/gateway/createGateway';
import { pendingWritesSent } from '@/core/data/gateway/doSignOut';
import { inBackground } from '@/core/data/inBackground';
import { isReplaced } from '@/core/platform/connection/newRelease';
import { reloadWhenReachable } from '@/core/platform/connection/reloadWhenReachable';

/** Loads the app anew if its host has another release. To be called where one screen has gone and took its texts along. */
export function takeRelease(gateway: FirebaseGateway): void {
  if (!isReplaced.getState()) return;
  // What the last screen wrote on leaving may not even be on the device yet.
  inBackground(
    gateway,
    pendingWritesSent(gateway).then(() => reloadWhenReachable()),
    'takeRelease',
  );
}
