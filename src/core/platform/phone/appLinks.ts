import { attemptOnPhone } from '../attempt';
import { queryOf } from '../queryOf';

interface AppLink {
  /** The whole address. */
  deepLink: string;
  utm_campaign?: string;
}

export function appLinkOf(address: string): AppLink {
  // Not by `URL`: a code in a link often has its "#" unescaped, which would end the query.
  const query = queryOf(address);
  return { deepLink: address, utm_campaign: new URLSearchParams(query).get('utm_campaign') ?? undefined };
}

/** Delivers the link that started the phone app, and each one that opens it later, as long as it runs. */
export function onAppLink(deliver: (link: AppLink) => void): void {
  void attemptOnPhone('listen for links', async () => {
    const { App } = await import('@capacitor/app');
    await App.addListener('appUrlOpen', ({ url }) => deliver(appLinkOf(url)));
    const launch = await App.getLaunchUrl();
    if (launch?.url) deliver(appLinkOf(launch.url));
  });
}
