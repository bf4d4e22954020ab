import { attemptOnPhone } from './attempt';
import { isBrowser } from './flavour';

const WEB = ['http:', 'https:'];
const OTHER_APPS = ['mailto:', 'tel:'];

/** The address, if it is a whole one of a kind that cannot run code. */
export function externalAddress(address: string | undefined): URL | undefined {
  try {
    const url = new URL(address ?? '');
    return [...WEB, ...OTHER_APPS].includes(url.protocol) ? url : undefined;
  } catch {
    return undefined;
  }
}

/** The only way to open an address outside the app: a new tab, or the phone's browser. Ignores unsafe ones. */
export function openExternal(address: string | undefined): void {
  const url = externalAddress(address);
  if (!url) return;
  if (isBrowser() || OTHER_APPS.includes(url.protocol)) {
    window.open(url.href, '_blank', 'noopener,noreferrer');
    return;
  }
  void attemptOnPhone('open the browser', async () => {
    const { Browser } = await import('@capacitor/browser');
    await Browser.open({ url: url.href });
  });
}
