import { useStore } from 'zustand';
import { createStore } from 'zustand/vanilla';

interface InstallPromptEvent extends Event {
  prompt(): Promise<unknown>;
}

const offer = createStore<{ install?: () => void }>(() => ({}));

/** The browser makes its offer to install the app once, often before any screen stands: call this at start. */
export function catchInstallOffer(): void {
  window.addEventListener('beforeinstallprompt', (event) => {
    event.preventDefault();
    offer.setState({
      install() {
        // An offer can be used once. After a refusal the browser makes a new one.
        offer.setState({ install: undefined });
        (event as InstallPromptEvent).prompt().catch(console.error);
      },
    });
  });
}

/** The way to run the browser's install prompt, while it offers one. */
export const useInstallOffer = () => useStore(offer, ({ install }) => install);
