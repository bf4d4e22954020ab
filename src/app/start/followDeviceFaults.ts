import { isDraft } from '@/core/data/drafts';
import type { FirebaseGateway } from '@/core/data/gateway/createGateway';
import { askDevice, onDeviceFault } from '@/core/data/gateway/keptOnDevice';
import { showNotice } from '@/core/data/notice';
import { awaitsReload } from '@/core/data/session/signOut';
import { readStoredAuthUser } from '@/core/data/session/storedAuthUser';
import { isPageReachable, reloadWhenReachable } from '@/core/platform/connection/reloadWhenReachable';

const FULL =
  'This device has no storage space left, so some things cannot be loaded. Please free some and try again.';
const LOST = "The browser has cut the app off from this device's storage. A reload brings it back.";
const LOSES_TEXT = 'What you have typed here would be lost by that.';
const LOST_AGAIN =
  "The browser keeps cutting the app off from this device's storage. If a reload does not help, please close the browser or the app completely, and open it again.";

/** The window's name outlasts a reload. The session storage may be lost as well. */
const RELOADED = 'reloaded for its storage';
/** A text that the device has refused comes back into its field first. */
const COMING_BACK_MS = 500;

/** Whether a field holds a text that a reload would drop. */
const mayLoseText = () =>
  [...document.querySelectorAll<HTMLInputElement>(':read-write')].some((field) => {
    const text = field.value ?? field.textContent;
    return text.trim() && !isDraft(text) && !field.closest('[aria-hidden="true"]');
  });

let isRegaining = false;

/** Loads the page anew, which gives it back its databases. Nobody loses a text by that, or ends up without the page. */
async function regainStorage() {
  if (isRegaining) return;
  isRegaining = true;
  const isReachable = await isPageReachable();
  await new Promise((resolve) => setTimeout(resolve, COMING_BACK_MS));
  isRegaining = false;

  if (mayLoseText()) return showNotice(`${LOST} ${LOSES_TEXT}`, { offersReload: true });
  if (window.name === RELOADED) return showNotice(LOST_AGAIN, { offersReload: true });
  if (!isReachable) return showNotice(LOST, { offersReload: true });
  window.name = RELOADED;
  location.reload();
}

export function followDeviceFaults(gateway: FirebaseGateway): void {
  onDeviceFault({ full: () => showNotice(FULL), lost: regainStorage });
  // A page that comes back by "back" or "forward" has given its databases up, and its person may have signed out since. So
  // no typed text holds up the reload, and what was hers is hidden until then.
  addEventListener('pageshow', ({ persisted }) => {
    if (!persisted) return;
    isRegaining = true;
    const { currentUser } = gateway.auth;
    if (currentUser && currentUser.uid !== readStoredAuthUser()?.uid) awaitsReload.setState(true, true);
    // Whoever has long work open is asked first, and may stay to copy it.
    addEventListener('beforeunload', ({ defaultPrevented }) => {
      if (defaultPrevented) showNotice(`${LOST} ${LOSES_TEXT}`, { offersReload: true });
    });
    void reloadWhenReachable(() => showNotice(LOST, { offersReload: true }));
  });
  // iOS takes the storage in the background, and the person should not be the first to notice.
  document.addEventListener('visibilitychange', async () => {
    // Where the last reload has helped, the next one may help as well.
    if (await askDevice(gateway)) window.name = '';
  });
}
