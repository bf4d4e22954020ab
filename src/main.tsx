import './app/start/guardStorage';
import { StrictMode } from 'react';
import { createRoot } from 'react-dom/client';
import { BrandRoot } from './app/BrandRoot';
import { preloadRoute } from './app/routing/preloadRoute';
import { startEdition } from './app/start/startEdition';
import { createGateway } from './core/data/gateway/createGateway';
import { GatewayContext } from './core/data/gateway/GatewayContext';
import { onFullDevice } from './core/data/gateway/keptOnDevice';
import { showNotice } from './core/data/notice';
import { followBackButton } from './core/platform/back/followBackButton';
import { isBrowser } from './core/platform/flavour';
import { keepFocus } from './core/platform/focus/keepFocus';
import { catchInstallOffer } from './core/platform/install/installOffer';
import { messagingRegister, unregister } from './core/platform/push/serviceWorker';
import { firebaseConfig, isDemo } from './core/settings';

const root = document.getElementById('root');
if (!root) throw new Error('The page has no element "root"');

// A phone has the page on board, and finds the demo's cloud at an address of its own.
const localCloud = isDemo ? import.meta.env.VITE_LOCAL_CLOUD || location.origin : undefined;
const gateway = createGateway(firebaseConfig, { localCloud });

onFullDevice(() =>
  showNotice(
    'This device has no storage space left, so some things cannot be loaded. Please free some and try again.',
  ),
);
if (isBrowser()) catchInstallOffer();
keepFocus();
followBackButton(() => gateway.auth.currentUser !== null);
startEdition(gateway);
preloadRoute(location.hash);

createRoot(root).render(
  <StrictMode>
    <GatewayContext value={gateway}>
      <BrandRoot />
    </GatewayContext>
  </StrictMode>,
);

void (isBrowser() ? messagingRegister() : unregister());
