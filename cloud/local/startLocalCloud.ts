import { readFileSync } from 'node:fs';
import { createServer, type IncomingMessage, type ServerResponse } from 'node:http';
import type { Duty } from '@cloud/backend/Duty';
import { DUTIES } from '@cloud/backend/duties';
import { inCloudFolder } from '@cloud/core/inCloudFolder';
import { agentServices } from './agentServices';
import { createAuth } from './auth/createAuth';
import { controls } from './controls';
import { createClock } from './createClock';
import { startDuties } from './duties/startDuties';
import { createFirestore, type FirestoreOptions } from './firestore/createFirestore';
import type { Fixture } from './fixture';
import { followPort } from './followPort';
import { acceptSockets } from './http/acceptSockets';
import { HttpError } from './http/HttpError';
import { listenOnLoopback } from './http/listenOnLoopback';
import { allowOrigin, isFromThisMachine } from './http/loopback';
import { createRouter, refuse } from './http/router';
import { parseIndexFile } from './indexes/IndexFile';
import { createOutbox } from './outbox/createOutbox';
import { presenceSocket } from './presence';
import { serveFolder } from './serveFolder';
import { speechRoutes } from './speech/speechRoutes';
import { createStorage } from './storage/createStorage';
import { withDates } from './timeMarkers';
import { voiceAssistantPages } from './voiceAssistantPages';

export interface LocalCloudOptions {
  /** 0 for any free port. */
  port: number;
  /** Without it, everything lives in memory. */
  dataDir?: string;
  /** Gets the requests that no service claims. */
  serveApp?(request: IncomingMessage, response: ServerResponse): void;
  /** Loaded only into an empty cloud. */
  seed?(url: string): Fixture | Promise<Fixture>;
  /** False answers as older projects do, which tell an unknown address from a wrong password. */
  enumerationProtection?: boolean;
  duties?: Record<string, Duty>;
  onRefusedWrite?: FirestoreOptions['onRefusedWrite'];
}

/** Everything that the app needs of Firebase and of the back end, on one port of this machine. Not for production. */
export async function startLocalCloud(options: LocalCloudOptions) {
  const { dataDir, seed, enumerationProtection, serveApp = notFound } = options;
  let url = '';

  const clock = createClock();
  const outbox = createOutbox(clock);
  const auth = createAuth({ dataDir, clock, sendMail: outbox.sendMail, enumerationProtection });
  const firestore = createFirestore({
    dataDir,
    clock,
    readToken: auth.readToken,
    onRefusedWrite: options.onRefusedWrite,
    rules: readFileSync(inCloudFolder('firestore.rules'), 'utf8'),
    indexes: parseIndexFile(readFileSync(inCloudFolder('firestore.indexes.json'), 'utf8')),
  });
  const { documents, storedDocument } = firestore;
  const storage = createStorage({
    dataDir,
    clock,
    storedDocument,
    readToken: auth.readToken,
    rules: readFileSync(inCloudFolder('storage.rules'), 'utf8'),
  });
  const uidOf = (bearer: string) => auth.readToken(bearer)?.sub;
  const agents = agentServices(documents, clock, uidOf);
  const duties = startDuties(
    options.duties ?? DUTIES,
    { documents, clock, outbox, accounts: auth.forDuties, appUrl: () => url },
    uidOf,
    agents.record,
  );

  function loadFixture({ clear, accounts = [], documents: byPath = {} }: Fixture) {
    const writes = Object.entries(byPath).map(([path, fields]) => ({
      path,
      set: withDates(fields) as object,
    }));
    auth.load(accounts, clear);
    duties.unnoticed(() => (clear ? documents.clear(writes) : documents.commit(writes)));
    if (clear) {
      outbox.clear();
      storage.clear();
      agents.clear();
    }
  }

  const servePictures = serveFolder(inCloudFolder('seed/pictures'), '/local/pictures');
  const serveMedia = serveFolder(inCloudFolder('seed/media'), '/local/media');
  const route = createRouter({
    ...auth.routes,
    ...storage.routes,
    ...voiceAssistantPages(documents),
    ...agents.routes,
    ...speechRoutes((token) => auth.readToken(token) !== undefined),
    ...controls({ documents, outbox, clock, loadFixture, runTimedDuties: duties.runTimedDuties }),
    'GET /functions/*': duties.callFunction,
    'POST /functions/*': duties.callFunction,
    'GET /local/media/*': ({ request, response }) => void serveMedia(request, response),
    'GET /local/pictures/*': ({ request, response }) => void servePictures(request, response),
  });

  // The database client holds requests open for minutes, and reuses its connections for as long.
  const server = createServer({ requestTimeout: 0, keepAliveTimeout: 75_000 }, (request, response) => {
    if (!isFromThisMachine(request)) {
      return refuse(response, new HttpError(403, 'The local cloud only serves pages at localhost.'));
    }
    allowOrigin(request, response);
    if (request.method === 'OPTIONS') response.writeHead(204).end();
    else if (!firestore.handle(request, response) && !route(request, response)) serveApp(request, response);
  });
  acceptSockets(server, { '/.ws': presenceSocket, '/local/push': outbox.pushSocket });

  let stopListening: (() => Promise<void>) | undefined;
  async function close() {
    duties.stop();
    await stopListening?.();
    await firestore.close();
  }

  try {
    const listener = await listenOnLoopback(server, options.port);
    stopListening = listener.close;
    url = `http://localhost:${listener.port}`;
    if (dataDir) duties.unnoticed(() => followPort(documents, dataDir, listener.port));
    // The documents are loaded last, so a first start that was cut short is seeded again.
    if (seed && documents.isEmpty()) loadFixture(await seed(url));
    return { url, port: listener.port, server, documents, close };
  } catch (error) {
    await close();
    throw error;
  }
}

export type LocalCloud = Awaited<ReturnType<typeof startLocalCloud>>;

function notFound(_request: IncomingMessage, response: ServerResponse) {
  refuse(response, new HttpError(404, 'Not found.'));
}
