import {
  closeSync,
  existsSync,
  fstatSync,
  openSync,
  readFileSync,
  renameSync,
  rmSync,
  writeFileSync,
  writeSync,
} from 'node:fs';
import { dirname } from 'node:path';
import { StartupError } from '../StartupError';
import { lockFile } from './lockFile';
import { formatLine, formatLog, parseLog } from './logFormat';
import { makeFolder } from './makeFolder';

const SMALLEST_SIZE_TO_COMPACT = 1024 * 1024;

const bloated = (size: number) => Math.max(SMALLEST_SIZE_TO_COMPACT, 3 * size);

export interface LoggedState<Entry> {
  /** Applies an entry that an earlier run has saved. */
  replay(entry: Entry): void;
  /** Entries that lead from nothing to the present state. */
  snapshot(): Entry[];
}

/**
 * Keeps a state in a file as the list of its changes. Append a change first, then apply it.
 *
 * When `append` returns, the operating system has the entry, so it survives the death of this process. It is not
 * forced onto the disk: a power cut may cost the last seconds.
 */
export class AppendLog<Entry> {
  #descriptor: number | undefined;
  #size = 0;
  /** The size from which the next change compacts the file first. */
  #bloatedSize = 0;
  #unlock: (() => void) | undefined;

  /** Replays the file, or makes it. Throws a `StartupError` if it is damaged, in use or can't be written. */
  constructor(
    private readonly file: string,
    private readonly state: LoggedState<Entry>,
  ) {
    try {
      makeFolder(dirname(file));
      this.#unlock = lockFile(file);
      const content = existsSync(file) ? readFileSync(file, 'utf8') : undefined;
      if (content !== undefined) parseLog<Entry>(content, file).forEach(state.replay);
      // Compacting would be a fifth of the start. For a file that is not torn it waits until the first change.
      if (content?.endsWith('\n')) this.#open();
      else this.#compact();
    } catch (error) {
      this.close();
      if (!(error instanceof Error && 'syscall' in error)) throw error;
      throw new StartupError(
        `The data folder ${dirname(file)} can't be written (${error.message}). Mend that, or choose another folder with DATA_DIR.`,
      );
    }
  }

  /** A crash keeps all of the entries or none. If it throws, as on a full disk, none is kept. */
  append(entries: Entry[]): void {
    if (this.#size > this.#bloatedSize && this.#descriptor !== undefined) this.#tryToCompact();
    if (this.#descriptor === undefined) throw new Error(`${this.file} is closed.`);
    // What a failed write has left behind lacks the end of its line, and the next one covers it.
    const bytes = Buffer.from(formatLine(entries));
    for (let written = 0; written < bytes.length; ) {
      written += writeSync(this.#descriptor, bytes, written, bytes.length - written, this.#size + written);
    }
    this.#size += bytes.length;
  }

  close(): void {
    this.#closeFile();
    this.#unlock?.();
    this.#unlock = undefined;
  }

  /** A disk that has no room for a second copy of the state may still have some for its changes. */
  #tryToCompact(): void {
    try {
      this.#compact();
    } catch (error) {
      console.error(`${this.file} could not be compacted, and goes on growing.`, error);
      this.#bloatedSize = bloated(this.#size);
    }
  }

  /** The new file takes the old one's place in one step, so a crash leaves the one or the other, whole. */
  #compact(): void {
    const content = Buffer.from(formatLog(this.state.snapshot()));
    const draft = `${this.file}.new`;
    try {
      writeFileSync(draft, content, { flush: true, mode: 0o600 });
    } catch (error) {
      rmSync(draft, { force: true });
      throw error;
    }
    this.#closeFile();
    renameSync(draft, this.file);
    this.#bloatedSize = bloated(content.length);
    this.#open();
  }

  #open(): void {
    this.#descriptor = openSync(this.file, 'r+');
    this.#size = fstatSync(this.#descriptor).size;
  }

  #closeFile(): void {
    if (this.#descriptor !== undefined) closeSync(this.#descriptor);
    this.#descriptor = undefined;
  }
}
