import { createHash } from 'node:crypto';
import type { Mail, Push } from '@cloud/backend/Backend';
import type { WebSocket } from 'ws';
import type { SocketHandler } from '../http/acceptSockets';

/** An entry of `GET /local/outbox`. */
export type Sent = { sentAt: string } & (({ kind: 'mail' } & Mail) | ({ kind: 'push' } & Push));

const KEPT_ENTRIES = 500;
const POLICY_VIOLATION = 1008;

/** Where mails and pushes end up, as nothing leaves this machine. It lasts as long as the process. */
export function createOutbox(clock: { now(): Date }) {
  let entries: Sent[] = [];
  const tokenByDevice = new Map<WebSocket, string>();

  function keep(entry: Sent) {
    entries = [entry, ...entries].slice(0, KEPT_ENTRIES);
  }

  const pushSocket: SocketHandler = (socket, url) => {
    const device = url.searchParams.get('device');
    if (!device) return socket.close(POLICY_VIOLATION, 'The address names no device.');
    // Others can read the token in the user's record; the hash keeps them from listening in with it.
    const token = `local-${createHash('sha256').update(device).digest('base64url')}`;
    tokenByDevice.set(socket, token);
    socket.once('close', () => tokenByDevice.delete(socket));
    socket.send(JSON.stringify({ token }));
  };

  return {
    pushSocket,
    /** Newest first. */
    entries: () => entries,
    clear() {
      entries = [];
    },
    sendMail(mail: Mail) {
      keep({ kind: 'mail', sentAt: clock.now().toISOString(), ...mail });
    },
    sendPush(push: Push) {
      keep({ kind: 'push', sentAt: clock.now().toISOString(), ...push });
      const { token, ...notification } = push;
      for (const [socket, deviceToken] of tokenByDevice) {
        if (deviceToken === token) socket.send(JSON.stringify({ message: { notification } }));
      }
    },
  };
}

export type Outbox = ReturnType<typeof createOutbox>;
