import { createHash } from 'node:crypto';
import { existsSync, readdirSync, readFileSync, statSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { buildApp, type Flavour } from './buildApp';

export const DEMO_FOLDER = 'dist/demo';
export const PHONE_DEMO_FOLDER = 'dist/phoneDemo';

/** Builds the app for the local cloud that serves it, unless no source has changed since the last time. */
export async function buildDemo(flavour: Flavour = 'browser') {
  const folder = flavour === 'browser' ? DEMO_FOLDER : PHONE_DEMO_FOLDER;
  const stamp = `${folder}.stamp`;
  const sources = fingerprint();
  const isBuilt = existsSync(stamp) && existsSync(join(folder, 'index.html'));
  if (isBuilt && readFileSync(stamp, 'utf8') === sources) return;

  console.log('Building the app …');
  await buildApp(flavour, folder, 'demo');
  writeFileSync(stamp, sources);
}

function fingerprint() {
  const hash = createHash('sha256');
  for (const path of [
    'index.html',
    'vite.config.ts',
    'package-lock.json',
    'scripts/buildApp.ts',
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
