/*
 * Builds the share addresses for all services from one text, the fixed praise followed by the
 * person's feedback. `withQuery` encodes the values and leaves out empty ones, and serves both the
 * website link and the address around it.
 */
import { settings } from '@/core/settings';

const TITLE = 'Check out this new app, Velmo !';
const PRAISE = 'I am happy to have discovered Velmo, a wonderful AI-powered coaching experience!';

// Not `URLSearchParams`: mail programs take its "+" for a plus sign.
const withQuery = (address: string, query: Record<string, string>) =>
  `${address}?${Object.entries(query)
    .filter(([, value]) => value)
    .map(([name, value]) => `${name}=${encodeURIComponent(value)}`)
    .join('&')}`;

/** By service, in the order of the buttons: the address that opens a prepared post. */
export function shareAddresses(feedback: string) {
  const text = `${PRAISE} ${feedback}`;
  // The mark tells the services apart in the link. The finished link is encoded again as part of
  // the outer query, so its own "?" and "=" don't mix with the service's parameters.
  const website = (share: string) => withQuery(settings.links.website, { share });
  // Services that take no separate link, Email and WhatsApp, get it at the end of the text.
  return {
    Twitter: withQuery('https://twitter.com/intent/tweet', {
      url: website('TWB'),
      text,
      via: 'Velmo',
      hashtags: 'reflection,selfimprovement,coaching,mindset',
      related: settings.relatedSocialAccount,
    }),
    LinkedIn: withQuery('https://www.linkedin.com/shareArticle', {
      url: website('LIB'),
      mini: 'true',
      title: TITLE,
      summary: text,
    }),
    Email: withQuery('mailto:', { subject: TITLE, body: `${text} ${website('EMB')}` }),
    Facebook: withQuery('https://www.facebook.com/sharer/sharer.php', {
      u: website('FBB'),
      quote: text,
      hashtag: '#selfimprovement',
    }),
    Reddit: withQuery('https://www.reddit.com/submit', { url: website('RDB'), title: text }),
    WhatsApp: withQuery('https://api.whatsapp.com/send', { text: `${text} ${website('WAB')}` }),
  };
}
