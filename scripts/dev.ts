// The demo with hot reload. Page and cloud share one port, as they do under `npm start`.
import { createServer as createHttpServer } from 'node:http';
import { createServer } from 'vite';
import { runDemo } from './runDemo';

process.env.DEVICE_PLATFORM ??= 'BROWSER';

// Never listens: it only takes the hot-reload sockets that reach the cloud's port.
const sockets = createHttpServer();
const vite = await createServer({ mode: 'demo', server: { middlewareMode: true, hmr: { server: sockets } } });
const cloud = await runDemo(vite.middlewares);
cloud.server.on('upgrade', (...upgrade) => sockets.emit('upgrade', ...upgrade));
