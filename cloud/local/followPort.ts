import { existsSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import type { Documents } from './firestore/Documents';

/**
 * Records name their pictures by complete addresses, as they do in production. When a data folder comes back on
 * another port, the addresses that led to the old one move along.
 */
export function followPort(documents: Documents, dataDir: string, port: number): void {
  const file = join(dataDir, 'port');
  const lastPort = existsSync(file) ? Number(readFileSync(file, 'utf8')) : undefined;
  if (lastPort === port) return;
  if (lastPort) documents.replaceText(`localhost:${lastPort}/`, `localhost:${port}/`);
  writeFileSync(file, String(port));
}
