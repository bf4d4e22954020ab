import type { Server } from 'node:http';
import { type WebSocket, WebSocketServer } from 'ws';
import { isFromThisMachine } from './loopback';
import { urlOf } from './router';

export type SocketHandler = (socket: WebSocket, url: URL) => void;

/** The longest that a client has to say is an ID token. */
const LARGEST_MESSAGE = 64 * 1024;

/** Opens WebSockets by path. Other upgrades are left to whoever shares the port, such as hot reload. */
export function acceptSockets(server: Server, handlers: Record<string, SocketHandler>) {
  const sockets = new WebSocketServer({ noServer: true, maxPayload: LARGEST_MESSAGE });

  server.on('upgrade', (request, connection, head) => {
    connection.on('error', () => connection.destroy());
    const url = urlOf(request);
    const handler = url && handlers[url.pathname];
    if (!handler) {
      if (server.listenerCount('upgrade') === 1) connection.end('HTTP/1.1 404 Not Found\r\n\r\n');
    } else if (!isFromThisMachine(request)) {
      connection.end('HTTP/1.1 403 Forbidden\r\n\r\n');
    } else {
      sockets.handleUpgrade(request, connection, head, (socket) => {
        socket.on('error', () => socket.terminate());
        handler(socket, url);
      });
    }
  });
}
