// Runs one of our TypeScript programs on a machine that may have nothing but Node.js: it installs the packages
// that are missing, and turns an expected failure into its one sentence.
import { spawnSync } from 'node:child_process';
import { existsSync, readFileSync } from 'node:fs';
import { resolve } from 'node:path';
import { pathToFileURL } from 'node:url';
import { bundled } from './bundled.js';

function fail(sentence) {
  console.error(`\n${sentence}\n`);
  process.exit(1);
}

function requireNode() {
  const [major, minor] = process.versions.node.split('.').map(Number);
  if (major < 20 || (major === 20 && minor < 19)) {
    fail(`This needs Node.js 20.19 or newer; this is ${process.versions.node}.`);
  }
}

function installPackages() {
  const packagesOf = (file) => (existsSync(file) ? JSON.parse(readFileSync(file, 'utf8')).packages : {});
  const installed = packagesOf('node_modules/.package-lock.json');
  const isComplete = Object.entries(packagesOf('package-lock.json')).every(
    ([path, { version, optional }]) => !path || optional || installed[path]?.version === version,
  );
  if (isComplete) return;

  console.log('Installing packages, which may take some minutes …');
  const { status } = spawnSync('npm ci --include=dev --loglevel=error', { stdio: 'inherit', shell: true });
  if (status !== 0) fail('The packages could not be installed. See what npm says above.');
}

/** The demo is started often, and waited for. The other programs run from their sources. */
async function runnable(program) {
  if (program === 'scripts/start.ts') return bundled(program);
  (await import('tsx/esm/api')).register();
  return program;
}

requireNode();
installPackages();
process.argv.splice(1, 2, resolve(await runnable(process.argv[2])));
try {
  await import(pathToFileURL(process.argv[1]).href);
} catch (error) {
  if (error?.name === 'StartupError') fail(error.message);
  throw error;
}
