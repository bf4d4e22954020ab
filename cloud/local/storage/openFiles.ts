import { createHash } from 'node:crypto';
import { existsSync, readFileSync, renameSync, rmSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { makeFolder } from '../disk/makeFolder';

export interface Metadata {
  bucket: string;
  name: string;
  size: string;
  contentType: string;
  cacheControl?: string;
  timeCreated: string;
  downloadTokens: string;
}

interface StoredFile {
  metadata: Metadata;
  bytes: Buffer;
}

export interface Files {
  get(bucket: string, name: string): StoredFile | undefined;
  put(file: StoredFile): void;
  clear(): void;
}

/** A hash, so that no name from outside becomes a path. */
const keyOf = (bucket: string, name: string) =>
  createHash('sha256')
    .update(JSON.stringify([bucket, name]))
    .digest('hex');

export const openFiles = (dataDir: string | undefined): Files =>
  dataDir ? filesOnDisk(join(dataDir, 'files')) : filesInMemory();

function filesInMemory(): Files {
  const files = new Map<string, StoredFile>();
  return {
    get: (bucket, name) => files.get(keyOf(bucket, name)),
    put: (file) => files.set(keyOf(file.metadata.bucket, file.metadata.name), file),
    clear: () => files.clear(),
  };
}

/** One file for each: a line of metadata, then the bytes. It gets its name in one step, so it is whole or absent. */
function filesOnDisk(folder: string): Files {
  return {
    get(bucket, name) {
      const path = join(folder, keyOf(bucket, name));
      if (!existsSync(path)) return undefined;
      const content = readFileSync(path);
      const lineEnd = content.indexOf('\n');
      return {
        metadata: JSON.parse(content.toString('utf8', 0, lineEnd)),
        bytes: content.subarray(lineEnd + 1),
      };
    },
    put({ metadata, bytes }) {
      makeFolder(folder);
      const draft = join(folder, 'upload.new');
      const content = Buffer.concat([Buffer.from(`${JSON.stringify(metadata)}\n`), bytes]);
      writeFileSync(draft, content, { flush: true, mode: 0o600 });
      renameSync(draft, join(folder, keyOf(metadata.bucket, metadata.name)));
    },
    clear: () => rmSync(folder, { recursive: true, force: true }),
  };
}
