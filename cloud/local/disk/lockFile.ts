import { existsSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { dirname } from 'node:path';
import { StartupError } from '../StartupError';

/** Claims a file for this process and returns what releases it. The claim of a process that died is taken over. */
export function lockFile(file: string): () => void {
  const lock = `${file}.lock`;
  const release = () => rmSync(lock, { force: true });
  if (existsSync(lock)) {
    const holder = readFileSync(lock, 'utf8');
    const pid = Number.parseInt(holder, 10);
    if (pid > 0 && identityOf(pid) === holder) {
      throw new StartupError(
        `The data folder ${dirname(file)} is in use by another local cloud (process ${pid}). Stop that one, or choose another folder with DATA_DIR.`,
      );
    }
    release();
  }
  writeFileSync(lock, identityOf(process.pid) ?? '', { flag: 'wx' });
  return release;
}

/**
 * Names a living process. Containers hand out the same ids again and leave killed processes unburied, so where the
 * system tells, the state and the start time count too.
 */
function identityOf(pid: number): string | undefined {
  try {
    if (process.platform !== 'linux') {
      process.kill(pid, 0);
      return String(pid);
    }
    const status = readFileSync(`/proc/${pid}/stat`, 'utf8');
    const [state, ...figures] = status.slice(status.lastIndexOf(')') + 2).split(' ');
    const startTime = figures[18];
    return state === 'Z' ? undefined : `${pid} ${startTime}`;
  } catch {
    return undefined;
  }
}
