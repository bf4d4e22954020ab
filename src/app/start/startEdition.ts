import { createStore } from 'zustand/vanilla';
import { LoadAndSaveSignupDefaultCode } from '@/core/data/brand/LoadAndSaveSignupDefaultCode';
import type { FirebaseGateway } from '@/core/data/gateway/createGateway';
import { isBrowser } from '@/core/platform/flavour';
import { onAppLink } from '@/core/platform/phone/appLinks';
import { settings } from '@/core/settings';
import { accountLinkingReturn } from './accountLinkingReturn';
import type { EditionChoice } from './findEdition';
import { readAppLink } from './readAppLink';
import { readHost } from './readHost';

/** What the host name, or the last link that opened the phone app, asked for. */
export const chosenEdition = createStore<EditionChoice>(() => ({}));

/** Acts on the address that the app was opened with. Call this before the router starts. */
export function startEdition(gateway: FirebaseGateway): void {
  function choose(choice: EditionChoice) {
    chosenEdition.setState(choice);
    if (choice.code) void LoadAndSaveSignupDefaultCode(gateway, choice.code);
  }

  if (!isBrowser()) {
    onAppLink((link) => choose(readAppLink(link, settings.brandedEditions)));
    return;
  }
  const { hostname, search, href } = window.location;
  choose(readHost(hostname, settings));
  const profile = search && accountLinkingReturn(href);
  if (profile) window.history.replaceState(null, '', profile);
}
