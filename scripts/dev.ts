// The demo with hot reload. Page and cloud share one port, as they do under `npm start`.
import { createServer as createHttpServer } from 'node:http';
import type { ViteDevServer } from 'vite';
import { runDemo } from './runDemo';

process.env.DEVICE_PLATFORM ??= 'BROWSER';

// Never listens: it only takes the hot-reload sockets that reach the cloud's port.
const sockets = createHttpServer();

let starting: Promise<ViteDevServer> | undefined;
function vite() {
  starting ??= import('vite').then(({ createServer }) =>
    createServer({ mode: 'demo', server: { middlewareMode: true, hmr: { server: sockets } } }),
  );
  return starting;
}

// The cloud comes first, so that a taken port or a bad folder is told at once.
const cloud = await runDemo(async (request, response) => (await vite()).middlewares(request, response));
cloud.server.on('upgrade', (...upgrade) => sockets.emit('upgrade', ...upgrade));
await vite();
