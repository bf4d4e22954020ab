/*
 * Starts the app: one gateway is created, passed to the start-up steps and then given to the
 * components by context, so all of them work with the same instance. `guardStorage` is imported
 * first because modules run in the order of their imports, and it thus comes before the others.
 */
import './app/start/guardStorage';
import { StrictMode } from 'react';
import { createRoot } from 'react-dom/client';
import { BrandRoot } from './app/BrandRoot';
import { preloadRoute } from './app/routing/preloadRoute';
import { followDeviceFaults } from './app/start/followDeviceFaults';
import { releaseDatabases } from './app/start/releaseDatabases';
import { startEdition } from './app/start/startEdition';
import { createGateway } from './core/data/gateway/createGateway';
import { GatewayContext } from './core/data/gateway/GatewayContext';
import { followBackButton } from './core/platform/back/followBackButton';
import { isBrowser } from './core/platform/flavour';
import { keepFocus } from './core/platform/focus/keepFocus';
import { catchInstallOffer } from './core/platform/install/installOffer';
import { readyPlayer } from './core/platform/player';
import { endLeftToken } from './core/platform/push/ownToken';
import { messagingRegister, unregister } from './core/platform/push/serviceWorker';
import { firebaseConfig, isDemo } from './core/settings';

const root = document.getElementById('root');
if (!root) throw new Error('The page has no element "root"');

releaseDatabases();
// A phone has the page on board, and finds the demo's cloud at an address of its own.
const localCloud = isDemo ? import.meta.env.VITE_LOCAL_CLOUD || location.origin : undefined;
/**
 * `localCloud` is undefined outside the demo. Within it, an unset or empty setting falls back to
 * the page's own origin.
 */
const gateway = createGateway(firebaseConfig, { localCloud });

followDeviceFaults(gateway);
if (isBrowser()) catchInstallOffer();
keepFocus();
readyPlayer();
// Passed as a function so that the user is looked up at each call; this early, `currentUser` may
// still be null.
followBackButton(() => gateway.auth.currentUser !== null);
startEdition(gateway);
endLeftToken(gateway);
preloadRoute(location.hash);

createRoot(root).render(
  <StrictMode>
    <GatewayContext value={gateway}>
      <BrandRoot />
    </GatewayContext>
  </StrictMode>,
);

// Nothing waits for this, so the first render does not depend on it.
void (isBrowser() ? messagingRegister() : unregister());
