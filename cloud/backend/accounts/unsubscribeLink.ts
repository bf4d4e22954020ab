import { createHmac, randomBytes, timingSafeEqual } from 'node:crypto';
import { ROUTES } from '@/core/routes';
import type { Backend } from '../Backend';

/** No access rule names this collection, so no client reads it. */
const KEY_PATH = 'backendKeys/unsubscribe';

function signingKey(backend: Backend): string {
  const stored = backend.get<{ key: string }>(KEY_PATH)?.key;
  const key = stored ?? randomBytes(32).toString('hex');
  if (!stored) backend.set(KEY_PATH, { key });
  return key;
}

const tokenOf = (backend: Backend, uid: string) =>
  createHmac('sha256', signingKey(backend)).update(uid).digest('hex');

/** Its token stands for this person alone, and stays good: people also unsubscribe from old mails. */
export function unsubscribeLink(backend: Backend, uid: string): string {
  const query = new URLSearchParams({ whatfor: 'emntfda', witptu: uid, token: tokenOf(backend, uid) });
  return `${backend.appUrl}/#${ROUTES.LINK_UNSUBSCRIBE_EMAIL}?${query}`;
}

export function isUnsubscribeToken(backend: Backend, uid: string, token: string): boolean {
  const expected = Buffer.from(tokenOf(backend, uid));
  const given = Buffer.from(token);
  return given.length === expected.length && timingSafeEqual(given, expected);
}
