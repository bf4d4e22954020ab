import { once } from 'node:events';
import type { Server } from 'node:http';
import { type AddressInfo, createServer, type Socket } from 'node:net';
import { StartupError } from '../StartupError';

const NO_IPV6 = ['EADDRNOTAVAIL', 'EAFNOSUPPORT'];

const codeOf = (error: unknown) => (error as NodeJS.ErrnoException).code ?? '';

/** Listens on 127.0.0.1 and on ::1, since clients differ in which of them they take "localhost" for. */
export async function listenOnLoopback(server: Server, port: number) {
  const sockets = new Set<Socket>();
  server.on('connection', (socket) => {
    sockets.add(socket);
    socket.once('close', () => sockets.delete(socket));
  });
  const ipv6 = createServer({ allowHalfOpen: true, noDelay: true }, (socket) => {
    server.emit('connection', socket);
  });

  async function close() {
    const closed = [server, ipv6].map((listener) => new Promise((resolve) => listener.close(resolve)));
    for (const socket of sockets) socket.destroy();
    await Promise.all(closed);
  }

  async function listen(): Promise<number> {
    await once(server.listen(port, '127.0.0.1'), 'listening');
    const chosen = (server.address() as AddressInfo).port;
    try {
      await once(ipv6.listen(chosen, '::1'), 'listening');
    } catch (error) {
      if (NO_IPV6.includes(codeOf(error))) return chosen;
      await close();
      // Any free port will do, and this one was free for one family of addresses only.
      if (port === 0 && codeOf(error) === 'EADDRINUSE') return listen();
      throw error;
    }
    return chosen;
  }

  try {
    return { port: await listen(), close };
  } catch (error) {
    throw explained(error, port);
  }
}

function explained(error: unknown, port: number) {
  const reason = {
    EADDRINUSE: `Port ${port} is in use. Stop the program that holds it, or choose another port with PORT.`,
    EACCES: `This user may not open port ${port}. Choose a port above 1023 with PORT.`,
    ERR_SOCKET_BAD_PORT: `${port} is no port. PORT must be a whole number up to 65535.`,
  }[codeOf(error)];
  return reason ? new StartupError(reason) : error;
}
