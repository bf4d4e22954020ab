import type { IncomingMessage, ServerResponse } from 'node:http';

const LOOPBACK_HOST = /^(([\w-]+\.)*localhost|127\.0\.0\.1|\[::1\])$/;

const isLoopback = (address: string) =>
  URL.canParse(address) && LOOPBACK_HOST.test(new URL(address).hostname);

/** For where a page sends the browser next. "javascript://localhost/…" has the right host too, but runs code. */
export const isLocalPage = (address: string) => /^https?:\/\//.test(address) && isLoopback(address);

/**
 * Listening on loopback keeps other machines out, but not other sites in this machine's browser. They give
 * themselves away by their Origin or, if they point a name of their own at 127.0.0.1, by the Host.
 */
export function isFromThisMachine({ headers: { host, origin } }: IncomingMessage) {
  return isLoopback(`http://${host}`) && (origin === undefined || isLoopback(origin));
}

/** Lets the asking page read the answer; the coach host and branded editions are origins of their own. */
export function allowOrigin({ method, headers }: IncomingMessage, response: ServerResponse) {
  if (!headers.origin) return;
  response.setHeader('access-control-allow-origin', headers.origin);
  response.setHeader('access-control-allow-credentials', 'true');
  response.setHeader('vary', 'origin');
  if (method !== 'OPTIONS') return;
  response.setHeader('access-control-allow-methods', 'GET, POST, PUT, PATCH, DELETE');
  response.setHeader('access-control-allow-headers', headers['access-control-request-headers'] ?? '');
  response.setHeader('access-control-max-age', '3600');
}
