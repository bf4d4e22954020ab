import { createStore } from 'zustand/vanilla';
import { LoadAndSaveSignupDefaultCode } from '@/core/data/brand/LoadAndSaveSignupDefaultCode';
import type { FirebaseGateway } from '@/core/data/gateway/createGateway';
import { isBrowser } from '@/core/platform/flavour';
import { appLinkOf, onAppLink } from '@/core/platform/phone/appLinks';
import { LINK_PATH } from '@/core/routes';
import { settings } from '@/core/settings';
import { accountLinkingReturn } from './accountLinkingReturn';
import type { EditionChoice } from './findEdition';
import { readAppLink } from './readAppLink';
import { readHost } from './readHost';

/** What the host name, or the last link that opened the app, asked for. */
export const chosenEdition = createStore<EditionChoice>(() => ({}));

/** Acts on the address that the app was opened with. Call this before the router starts. */
export function startEdition(gateway: FirebaseGateway): void {
  function choose(choice: EditionChoice) {
    chosenEdition.setState(choice);
    if (choice.code) void LoadAndSaveSignupDefaultCode(gateway, choice.code);
  }

  const { brandedEditions } = settings;
  if (!isBrowser()) {
    onAppLink((link) => choose(readAppLink(link, brandedEditions)));
    return;
  }
  const { hostname, pathname, search, href } = window.location;
  const isAppLink = pathname === LINK_PATH;
  const linked = isAppLink ? readAppLink(appLinkOf(href), brandedEditions) : {};
  choose(linked.code ? linked : readHost(hostname, settings));
  // The link has done its work. With the router's part behind it, its code would read differently after a reload.
  const next = isAppLink ? '/' : search && accountLinkingReturn(href);
  if (next) window.history.replaceState(null, '', next);
}
