import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { fileURLToPath } from 'node:url';

const PROGRAM = fileURLToPath(new URL('serverProcess.ts', import.meta.url));

/** Serves the database from a data folder, in a process of its own. */
export async function spawnServer(dataDir: string) {
  const child = spawn(process.execPath, ['--import', 'tsx', PROGRAM, dataDir], {
    stdio: ['ignore', 'pipe', 'inherit'],
  });
  const ended = once(child, 'exit');
  const [printed] = await Promise.race([once(child.stdout, 'data'), ended]);
  if (!Buffer.isBuffer(printed)) throw new Error('The database ended before it served anything.');
  return {
    port: Number.parseInt(String(printed), 10),
    async kill() {
      child.kill('SIGKILL');
      await ended;
    },
  };
}
