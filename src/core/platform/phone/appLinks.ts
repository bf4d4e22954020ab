import { attemptOnPhone } from '../attempt';
import { queryOf } from '../queryOf';

interface AppLink {
  /** The whole address. */
  deepLink: string;
  code?: string;
  utm_campaign?: string;
}

export function appLinkOf(address: string): AppLink {
  // Not by `URL`: a code in a link often has its "#" unescaped, which would end the query.
  const query = new URLSearchParams(queryOf(address));
  const read = (name: string) => query.get(name) ?? undefined;
  return { deepLink: address, code: read('code'), utm_campaign: read('utm_campaign') };
}

const isReload = () =>
  performance.getEntriesByType('navigation').some((entry) => 'type' in entry && entry.type === 'reload');

/** Delivers the link that started the phone app, and each one that opens it later, as long as it runs. */
export function onAppLink(deliver: (link: AppLink) => void): void {
  void attemptOnPhone('listen for links', async () => {
    const { App } = await import('@capacitor/app');
    await App.addListener('appUrlOpen', ({ url }) => deliver(appLinkOf(url)));
    // The phone goes on naming the link that started the app, whose edition the person may have left since.
    if (isReload()) return;
    const launch = await App.getLaunchUrl();
    if (launch?.url) deliver(appLinkOf(launch.url));
  });
}
