import { createHash } from 'node:crypto';
import { existsSync, readdirSync, readFileSync, statSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { buildApp } from './buildApp';

export const DEMO_FOLDER = 'dist/demo';
const STAMP = `${DEMO_FOLDER}.stamp`;

/** Builds the browser flavour for the local cloud, unless no source has changed since the last time. */
export async function buildDemo() {
  const sources = fingerprint();
  const isBuilt = existsSync(STAMP) && existsSync(join(DEMO_FOLDER, 'index.html'));
  if (isBuilt && readFileSync(STAMP, 'utf8') === sources) return;

  console.log('Building the app …');
  await buildApp('browser', DEMO_FOLDER, 'demo');
  writeFileSync(STAMP, sources);
}

function fingerprint() {
  const hash = createHash('sha256');
  for (const path of [
    'index.html',
    'vite.config.ts',
    'package-lock.json',
    ...below('src'),
    ...below('public'),
  ]) {
    hash.update(`${path} ${statSync(path).mtimeMs}\n`);
  }
  return hash.digest('hex');
}

// By hand, since Node's own recursion asks the disk about every file once more.
const below = (folder: string): string[] =>
  readdirSync(folder, { withFileTypes: true }).flatMap((entry) =>
    entry.isDirectory() ? below(`${folder}/${entry.name}`) : `${folder}/${entry.name}`,
  );
