import { randomUUID } from 'node:crypto';
import * as v from 'valibot';
import type { SocketHandler } from './http/acceptSockets';
import { reply } from './http/Reply';
import type { Handler } from './http/router';

/** `t` is "c" for control (a ping) or "d" for a request, which has the number `r` and the action `a`. */
const Message = v.pipe(
  v.string(),
  v.parseJson(),
  v.object({
    t: v.string(),
    d: v.object({ t: v.optional(v.string()), r: v.optional(v.number()), a: v.optional(v.string()) }),
  }),
);

/** Statistics and sign-in. Everything else asks for data, which the app's Realtime Database refuses. */
const HOUSEKEEPING = ['s', 'auth', 'unauth', 'gauth', 'appcheck', 'unappeck', 'n'];

/** Speaks just enough of the Realtime Database's protocol that `.info/connected` is true while we run. */
export const presenceSocket: SocketHandler = (socket, url) => {
  const send = (t: 'c' | 'd', d: object) => socket.send(JSON.stringify({ t, d }));

  send('c', { t: 'h', d: { ts: Date.now(), v: '5', h: url.host, s: randomUUID() } });
  socket.on('message', (text) => {
    const message = v.safeParse(Message, String(text));
    if (!message.success) return; // The keep-alive is a bare "0".
    const { t, d } = message.output;
    if (t === 'c' && d.t === 'p') send('c', { t: 'o', d: null });
    if (t === 'd') {
      send('d', { r: d.r, b: { s: HOUSEKEEPING.includes(d.a ?? '') ? 'ok' : 'permission_denied', d: {} } });
    }
  });
};

/**
 * After one failed WebSocket the client turns to long polling, and remembers that over reloads. This script
 * makes it forget and hang up, so that its next attempt is a WebSocket again.
 */
export const declineLongPolling: Handler = ({ url }) => {
  const callback = Number(url.searchParams.get('cb'));
  return reply(
    'text/javascript',
    `parent.localStorage.removeItem('firebase:previous_websocket_failure');
     parent['pLPCommand${callback}']?.('close');`,
  );
};
