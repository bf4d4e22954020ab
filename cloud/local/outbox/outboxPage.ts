import { html, page } from '../http/page';
import type { Sent } from './createOutbox';

export function outboxPage(entries: Sent[]) {
  return page('Outbox', [
    html`<p>Mails and push messages of the local cloud, newest first. None of them has left this machine.
      <a href="">Refresh</a></p>`,
    entries.length > 0 ? entries.map(card) : html`<article><p>Nothing has been sent yet.</p></article>`,
  ]);
}

function card(entry: Sent) {
  const time = new Date(entry.sentAt).toLocaleString('en-GB', { dateStyle: 'medium', timeStyle: 'short' });
  if (entry.kind === 'push') {
    return html`<article>
      <small>Push to device ${entry.token.slice(0, 14)}… · ${time}</small>
      <h2>${entry.title}</h2>
      <p>${entry.body}</p>
    </article>`;
  }
  const links = entry.links.filter(({ url }) => /^https?:\/\//.test(url));
  return html`<article>
    <small>Mail to ${entry.to} · ${time}</small>
    <h2>${entry.subject}</h2>
    <p>${entry.text}</p>
    ${links.map(({ label, url }) => html`<a class="button" href="${url}">${label}</a>`)}
  </article>`;
}
