import { readFile, stat } from 'node:fs/promises';
import type { IncomingMessage, ServerResponse } from 'node:http';
import { extname, join, resolve, sep } from 'node:path';
import { promisify } from 'node:util';
import { gzip } from 'node:zlib';
import { hostedPageAt, hostingHeaders } from './hosting';
import { HttpError } from './http/HttpError';
import { refuse, urlOf } from './http/router';

const TYPES: Record<string, string> = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.css': 'text/css; charset=utf-8',
  '.txt': 'text/plain; charset=utf-8',
  '.json': 'application/json',
  '.map': 'application/json',
  '.webmanifest': 'application/manifest+json',
  '.svg': 'image/svg+xml',
  '.png': 'image/png',
  '.jpg': 'image/jpeg',
  '.jpeg': 'image/jpeg',
  '.gif': 'image/gif',
  '.webp': 'image/webp',
  '.ico': 'image/x-icon',
  '.woff': 'font/woff',
  '.woff2': 'font/woff2',
  '.mp3': 'audio/mpeg',
  '.wav': 'audio/wav',
  '.mp4': 'video/mp4',
  '.webm': 'video/webm',
  '.pdf': 'application/pdf',
};
const COMPRESSIBLE = /^text\/|json|svg/;

/** Serves the files of a folder, which has the address `prefix`, as hosting serves the app's. */
export function serveFolder(folder: string, prefix = '') {
  const root = resolve(folder);
  const compressedFiles = new Map<string, { version: string; bytes: Promise<Buffer> }>();

  function compressed(file: string, version: string) {
    const known = compressedFiles.get(file);
    if (known?.version === version) return known.bytes;
    const bytes = readFile(file).then((plain) => promisify(gzip)(plain));
    compressedFiles.set(file, { version, bytes });
    // It may go well the next time.
    bytes.catch(() => compressedFiles.delete(file));
    return bytes;
  }

  async function serve(request: IncomingMessage, response: ServerResponse) {
    if (request.method !== 'GET' && request.method !== 'HEAD') throw new HttpError(404, 'Not found.');
    const { pathname = '' } = urlOf(request) ?? {};
    for (const { key, value } of hostingHeaders(pathname)) response.setHeader(key, value);
    const found =
      (await find(root, pathname.slice(prefix.length))) ?? (await find(root, hostedPageAt(pathname)));
    if (!found) return void response.writeHead(404).end('Not found.');

    const { file, version } = found;
    const type = TYPES[extname(file)] ?? 'application/octet-stream';
    response.setHeader('etag', version);
    response.setHeader('vary', 'origin, accept-encoding');
    if (request.headers['if-none-match'] === version) return void response.writeHead(304).end();

    const compress = COMPRESSIBLE.test(type) && request.headers['accept-encoding']?.includes('gzip');
    const bytes = await (compress ? compressed(file, version) : readFile(file));
    if (compress) response.setHeader('content-encoding', 'gzip');
    else response.setHeader('accept-ranges', 'bytes');

    // A player that can't ask for a part of its file can't seek.
    const range = compress ? undefined : rangeOf(request.headers.range, bytes.length);
    if (range && range.first > range.last)
      return void response.writeHead(416, { 'content-range': `bytes */${bytes.length}` }).end();
    if (range) response.setHeader('content-range', `bytes ${range.first}-${range.last}/${bytes.length}`);
    const body = range ? bytes.subarray(range.first, range.last + 1) : bytes;
    response.writeHead(range ? 206 : 200, { 'content-type': type, 'content-length': body.length }).end(body);
  }

  return (request: IncomingMessage, response: ServerResponse) => {
    serve(request, response).catch((error) => refuse(response, error));
  };
}

/** Of "bytes=5-9", "bytes=5-" and "bytes=-5". For any other header the whole file is sent. */
function rangeOf(header: string | undefined, size: number) {
  const [, from, to] = /^bytes=(\d*)-(\d*)$/.exec(header ?? '') ?? [];
  if (from) return { first: Number(from), last: Math.min(to ? Number(to) : size, size - 1) };
  return to ? { first: Math.max(0, size - Number(to)), last: size - 1 } : undefined;
}

/** Finds nothing for a path that is malformed, is no file, or leads out of the folder. */
async function find(root: string, path = '') {
  try {
    const file = join(root, decodeURIComponent(path), path.endsWith('/') ? 'index.html' : '');
    if (!file.startsWith(root + sep)) return undefined;
    const facts = await stat(file);
    return facts.isFile() ? { file, version: `W/"${facts.size}-${facts.mtimeMs}"` } : undefined;
  } catch {
    return undefined;
  }
}
