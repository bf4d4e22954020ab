import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { fileURLToPath } from 'node:url';

const DATABASE_ALONE = new URL('serverProcess.ts', import.meta.url);

/** Runs a program that serves a data folder and prints its port, in a process of its own. */
export async function spawnServer(dataDir: string, program = DATABASE_ALONE) {
  const child = spawn(process.execPath, ['--import', 'tsx', fileURLToPath(program), dataDir], {
    stdio: ['ignore', 'pipe', 'inherit'],
  });
  const ended = once(child, 'exit');
  const [printed] = await Promise.race([once(child.stdout, 'data'), ended]);
  if (!Buffer.isBuffer(printed)) throw new Error(`${program} ended before it served anything.`);
  return {
    port: Number.parseInt(String(printed), 10),
    async kill() {
      child.kill('SIGKILL');
      await ended;
    },
  };
}
