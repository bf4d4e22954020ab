import { randomUUID } from 'node:crypto';
import { DEMO_PROJECT } from '@/core/demoProject';
import type { DocumentSource } from '../firestore/Access';
import { databaseRoot } from '../firestore/names';
import { HttpError } from '../http/HttpError';
import { json, type Reply } from '../http/Reply';
import type { Call, Routes } from '../http/router';
import { parseOrExplain, recordLookUps } from '../rules/createAccess';
import { isAllowed } from '../rules/evaluation/isAllowed';
import { fromJson, fromMicroseconds } from '../rules/toRuleValue';
import { type Metadata, openFiles } from './openFiles';
import { readUpload } from './readUpload';

interface Options {
  /** Without one, the files live in memory only. */
  dataDir?: string;
  clock: { now(): Date };
  /** The text of a rules file. */
  rules: string;
  /** For the rules' `firestore.get`. */
  storedDocument: DocumentSource['get'];
  readToken(bearer: string): { sub: string } | undefined;
}

const LOOK_UP_LIMIT = 2;

/** The three calls of file storage that the app needs. All else gets a 4xx: after a 5xx the client keeps trying. */
export function createStorage({ dataDir, clock, rules: rulesText, storedDocument, readToken }: Options) {
  const rules = parseOrExplain(rulesText, 'storage.rules', 'firebase.storage');
  const files = openFiles(dataDir);

  function authOf({ request }: Call) {
    const { authorization } = request.headers;
    if (!authorization) return null;
    const claims = readToken(authorization.replace(/^Firebase /, ''));
    if (!claims) throw new HttpError(401, 'The ID token is not valid, or has expired.');
    return { uid: claims.sub, token: claims };
  }

  /** With `incoming` the call is an upload. */
  function admit(call: Call, bucket: string, name: string, incoming?: Metadata) {
    const asResource = (metadata?: Metadata) =>
      fromJson(metadata && { ...metadata, size: Number(metadata.size) });
    const states = { before: storedDocument, after: storedDocument };
    const isAdmitted = isAllowed(rules, {
      method: incoming ? 'create' : 'get',
      path: ['b', bucket, 'o', ...name.split('/')],
      resource: asResource(files.get(bucket, name)?.metadata),
      request: new Map([
        ['auth', fromJson(authOf(call))],
        ['resource', asResource(incoming)],
        ['time', fromMicroseconds(clock.now().getTime() * 1000)],
      ]),
      lookUp: recordLookUps(databaseRoot(DEMO_PROJECT.projectId), states, LOOK_UP_LIMIT).lookUp,
    });
    if (!isAdmitted) throw new HttpError(403, 'Permission denied.');
  }

  async function upload(call: Call): Promise<Reply> {
    const { bucket, name: inPath } = addressOf(call);
    const name = call.url.searchParams.get('name');
    if (inPath || !name) throw new HttpError(400, 'An upload names its file by "name".');
    const { claims, bytes } = await readUpload(call.request);
    const metadata = {
      ...claims,
      bucket,
      name,
      size: String(bytes.length),
      timeCreated: clock.now().toISOString(),
      downloadTokens: randomUUID(),
    };
    admit(call, bucket, name, metadata);
    files.put({ metadata, bytes });
    return json(metadata);
  }

  function read(call: Call): Reply {
    const { bucket, name } = addressOf(call);
    if (!name) throw new HttpError(400, 'Files are not listed.');
    const asked = call.url.searchParams;
    const isDownload = asked.get('alt') === 'media';
    const file = files.get(bucket, name);
    if (!(isDownload && file && asked.get('token') === file.metadata.downloadTokens))
      admit(call, bucket, name);
    if (!file) throw new HttpError(404, 'Not found.');
    if (!isDownload) return json(file.metadata);

    const headers = {
      'content-type': file.metadata.contentType,
      'cache-control': file.metadata.cacheControl ?? 'private, max-age=0',
      // The file comes from the app's own origin, and its type is only what the upload claimed.
      'x-content-type-options': 'nosniff',
      'content-security-policy': 'sandbox',
    };
    return { status: 200, headers, body: file.bytes };
  }

  function notServed(): never {
    throw new HttpError(405, 'Files are neither changed nor deleted.');
  }

  const routes: Routes = {
    'POST /v0/b/*': upload,
    'GET /v0/b/*': read,
    'PUT /v0/b/*': notServed,
    'PATCH /v0/b/*': notServed,
    'DELETE /v0/b/*': notServed,
  };
  return { routes, clear: files.clear };
}

function addressOf({ rest }: Call) {
  const [, bucket, name = ''] = /^([^/]+)\/o(?:\/(.*))?$/.exec(rest) ?? [];
  if (!bucket) throw new HttpError(404, 'Not found.');
  try {
    return { bucket: decodeURIComponent(bucket), name: decodeURIComponent(name) };
  } catch {
    throw new HttpError(400, 'The address is not well encoded.');
  }
}
