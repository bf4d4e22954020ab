import { randomUUID } from 'node:crypto';
import * as v from 'valibot';
import type { SocketHandler } from './http/acceptSockets';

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
