import * as v from 'valibot';
import { checked, readForm } from '../http/body';
import { isLocalPage } from '../http/loopback';
import { html, page } from '../http/page';
import { reply } from '../http/Reply';
import type { Routes } from '../http/router';
import type { Accounts } from './openAccounts';

const HANDLER_PATH = '/emulator/auth/handler';
const PROVIDER_NAMES = new Map([
  ['google.com', 'Google'],
  ['facebook.com', 'Facebook'],
  ['apple.com', 'Apple'],
]);

/** What the client puts into the address of the provider's window. */
const Attempt = v.object({
  providerId: v.string(),
  authType: v.string(),
  eventId: v.optional(v.string()),
  redirectUrl: v.pipe(v.string(), v.check(isLocalPage, 'The app must run on this machine.')),
});
const attemptAt = (url: URL) => checked(Attempt, Object.fromEntries(url.searchParams));

/**
 * The client learns the outcome of a pop-up or redirect through a frame that Google's loader script manages,
 * unless `window.gapi` is there already. This stand-in needs neither the frame nor the internet.
 */
const LOADER_STAND_IN = `
window.gapi = { iframes: { Iframe() {}, getContext: () => ({ open: async ({ url }, opened) => opened({
  async restyle() {},
  async ping() {},
  send(name, data, answer) {
    // The client's callback throws even after it has accepted the answer.
    try { answer([{ webStorageSupport: true }]); } catch {}
  },
  register(name, handle) {
    addEventListener('message', ({ origin, data }) => {
      if (origin === new URL(url).origin && data?.authEvent) handle(data);
    });
    const kept = JSON.parse(sessionStorage.getItem('localAuthEvent'));
    sessionStorage.removeItem('localAuthEvent');
    handle({ authEvent: kept ?? { type: 'unknown', error: { code: 'auth/no-auth-event' } } });
  },
}) }) } };`;

/** Stands in for the windows of Google, Facebook and Apple. A page that opens them loads /emulator/gapi.js first. */
export function providerWindowRoutes(accounts: Accounts): Routes {
  return {
    'GET /emulator/gapi.js': () => reply('text/javascript', LOADER_STAND_IN),
    [`GET ${HANDLER_PATH}`]: ({ url }) => chooserPage(attemptAt(url).providerId, accounts),
    [`POST ${HANDLER_PATH}`]: async ({ url, request }) =>
      outcomePage(attemptAt(url), await readForm(request)),
  };
}

function chooserPage(providerId: string, accounts: Accounts) {
  const provider = PROVIDER_NAMES.get(providerId) ?? providerId;
  const known = accounts
    .all()
    .flatMap(({ identities }) => identities.filter((one) => one.providerId === providerId));
  return page(
    `Sign in with ${provider}`,
    html`<form method="post">
      <p>This is the local cloud: no real ${provider} account is involved. Be whoever you like.</p>
      <label>E-mail, or none <input name="email" type="email" list="known" autofocus></label>
      <datalist id="known">${known.map(({ email }) => html`<option value="${email}">`)}</datalist>
      <label>Name <input name="name"></label>
      <button>Continue</button>
      <button name="cancel" formnovalidate>Cancel</button>
    </form>`,
  );
}

function outcomePage(attempt: v.InferOutput<typeof Attempt>, form: URLSearchParams) {
  const { providerId, authType, eventId = null, redirectUrl } = attempt;
  const email = form.get('email')?.toLowerCase() || undefined;
  const name = form.get('name') || undefined;
  const profile = {
    sub: email ?? name ?? 'nobody',
    email,
    // The service does not take Facebook's word for an address.
    email_verified: providerId !== 'facebook.com',
    name,
    given_name: providerId === 'google.com' ? name?.split(' ')[0] : undefined,
  };
  const event = {
    type: authType,
    eventId,
    sessionId: 'local',
    urlResponse: redirectUrl,
    postBody: String(new URLSearchParams({ providerId, id_token: JSON.stringify(profile) })),
    error: form.has('cancel') ? { code: 'auth/user-cancelled' } : null,
  };
  return page(
    'Back to the app …',
    html`<script data-event="${JSON.stringify(event)}">
      const authEvent = JSON.parse(document.currentScript.dataset.event);
      if (authEvent.type.endsWith('Redirect')) {
        sessionStorage.setItem('localAuthEvent', JSON.stringify(authEvent));
        location.replace(authEvent.urlResponse);
      } else {
        opener.postMessage({ authEvent }, new URL(authEvent.urlResponse).origin);
      }
    </script>`,
  );
}
