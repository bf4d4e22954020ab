import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { freePort } from '../googleEmulator';

/** The function runs on this Node.js, and is packed by it. */
export const WITH_NODE_24 = 'npx --yes -p node@24';

/**
 * Google's stand-ins for sign-in, functions and hosting, on the project in this folder. They ask for no account if
 * the project's name begins with "demo-".
 */
export async function startFirebaseTools(folder: string, projectId: string) {
  const configPath = join(folder, 'firebase.json');
  const ports = {
    auth: await freePort(),
    functions: await freePort(),
    hosting: await freePort(),
    hub: await freePort(),
    logging: await freePort(),
  };
  const emulators = Object.fromEntries(Object.entries(ports).map(([name, port]) => [name, { port }]));
  const config = {
    ...JSON.parse(readFileSync(configPath, 'utf8')),
    emulators: { ...emulators, ui: { enabled: false } },
  };
  writeFileSync(configPath, JSON.stringify(config));

  const start = `firebase emulators:start --only auth,functions,hosting --project ${projectId}`;
  // A group of its own, since the emulators are grandchildren.
  const child = spawn(`${WITH_NODE_24} -p firebase-tools@15 ${start}`, {
    cwd: folder,
    shell: true,
    detached: true,
  });
  let isRunning = true;
  const ended = once(child, 'exit').then(() => {
    isRunning = false;
  });
  let output = '';
  const ready = new Promise<void>((resolve) => {
    const listen = (text: Buffer) => {
      output += text;
      if (output.includes('All emulators ready')) resolve();
    };
    child.stdout.on('data', listen);
    child.stderr.on('data', listen);
  });

  const end = () => void (isRunning && process.kill(-Number(child.pid), 'SIGTERM'));
  process.once('exit', end);
  async function stop() {
    end();
    await ended;
  }

  await Promise.race([ready, ended]);
  if (!isRunning) throw new Error(`firebase-tools did not start:\n${output}`);
  const at = (port: number) => `http://127.0.0.1:${port}`;
  return { auth: at(ports.auth), functions: at(ports.functions), hosting: at(ports.hosting), stop };
}
