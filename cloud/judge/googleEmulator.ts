import { spawn, spawnSync } from 'node:child_process';
import { once } from 'node:events';
import { existsSync, readdirSync, realpathSync } from 'node:fs';
import { type AddressInfo, createServer } from 'node:net';
import { homedir } from 'node:os';
import { delimiter, dirname, join } from 'node:path';
import { setTimeout as sleep } from 'node:timers/promises';
import { StartupError } from '@cloud/local/StartupError';

const MAIN_CLASS = 'com.google.cloud.datastore.emulator.firestore.CloudFirestore';
const JAR_IN_CLOUD_SDK = 'platform/cloud-firestore-emulator/cloud-firestore-emulator.jar';
const START_LIMIT_MS = 90_000;

export const HOW_TO_INSTALL =
  "Google's Firestore emulator is not installed. It needs Java and " +
  '"gcloud components install cloud-firestore-emulator", or the path of its jar in FIRESTORE_EMULATOR_JAR.';

export interface GoogleEmulator {
  url: string;
  port: number;
  /** Until then, the emulator allows everything. Each project has its own rules and documents. */
  loadRules(projectId: string, rulesText: string): Promise<void>;
  stop(): Promise<void>;
}

/** The path of the emulator's jar, or undefined where the jar or Java is missing. */
export function findGoogleEmulator(): string | undefined {
  const candidates = [process.env.FIRESTORE_EMULATOR_JAR, ...jarsOfCloudSdk(), ...jarsOfFirebaseTools()];
  const jar = candidates.find((path) => path && existsSync(path));
  return jar && spawnSync('java', ['-version']).status === 0 ? jar : undefined;
}

function jarsOfCloudSdk(): string[] {
  return (process.env.PATH ?? '')
    .split(delimiter)
    .map((folder) => join(folder, 'gcloud'))
    .filter((command) => existsSync(command))
    .map((command) => join(dirname(realpathSync(command)), '..', JAR_IN_CLOUD_SDK));
}

function jarsOfFirebaseTools(): string[] {
  const folder = join(homedir(), '.cache/firebase/emulators');
  const names = existsSync(folder) ? readdirSync(folder) : [];
  return names
    .filter((name) => /^cloud-firestore-emulator.*\.jar$/.test(name))
    .map((name) => join(folder, name));
}

/** Resolves as soon as it answers. The jar is started directly: gcloud asks for a newer Java than it needs. */
export async function startGoogleEmulator(jar: string): Promise<GoogleEmulator> {
  const port = await freePort();
  const url = `http://127.0.0.1:${port}`;
  const child = spawn(
    'java',
    ['-Duser.language=en', '-cp', jar, MAIN_CLASS, '--host=127.0.0.1', `--port=${port}`],
    { stdio: 'ignore' },
  );
  const ended = once(child, 'exit');
  const kill = () => child.kill('SIGKILL');
  process.once('exit', kill);

  async function stop() {
    process.off('exit', kill);
    kill();
    await ended;
  }

  const deadline = Date.now() + START_LIMIT_MS;
  while (!(await answers(url))) {
    if (child.exitCode !== null || Date.now() > deadline) {
      await stop();
      throw new StartupError(
        `Google's Firestore emulator did not start. To see why, run: java -cp ${jar} ${MAIN_CLASS}`,
      );
    }
    await sleep(20);
  }
  return { url, port, stop, loadRules: (projectId, rulesText) => loadRules(url, projectId, rulesText) };
}

export async function freePort(): Promise<number> {
  const server = createServer().listen(0, '127.0.0.1');
  await once(server, 'listening');
  const { port } = server.address() as AddressInfo;
  await once(server.close(), 'close');
  return port;
}

function answers(url: string): Promise<boolean> {
  return fetch(url).then(
    (response) => response.ok,
    () => false,
  );
}

async function loadRules(url: string, projectId: string, content: string) {
  const response = await fetch(`${url}/emulator/v1/projects/${projectId}:securityRules`, {
    method: 'PUT',
    body: JSON.stringify({ rules: { files: [{ content }] } }),
  });
  if (!response.ok)
    throw new StartupError(`Google's emulator does not accept the rules: ${await response.text()}`);
}
