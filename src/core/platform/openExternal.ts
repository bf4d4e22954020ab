import { attemptOnPhone } from './attempt';
import { isBrowser } from './flavour';

const WEB = ['http:', 'https:'];
const OTHER_APPS = ['mailto:', 'tel:'];

/** As people write addresses: "www.example.org/book". */
const STARTS_WITH_DOMAIN = /^\s*([\p{L}\d-]+\.)+\p{L}{2,}(:\d+)?([/?#]|\s*$)/u;

/** The address, if it is a whole one of a kind that cannot run code, or lacks only its "https://". */
export function externalAddress(address = ''): URL | undefined {
  try {
    const url = new URL(STARTS_WITH_DOMAIN.test(address) ? `https://${address.trim()}` : address);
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
