import { closeSync, existsSync, openSync, readFileSync, renameSync, writeFileSync, writeSync } from 'node:fs';
import { dirname } from 'node:path';
import { StartupError } from '../StartupError';
import { lockFile } from './lockFile';
import { formatLine, formatLog, parseLog } from './logFormat';
import { makeFolder } from './makeFolder';

const SMALLEST_SIZE_TO_COMPACT = 1024 * 1024;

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
  #compactedSize = 0;
  #unlock: (() => void) | undefined;

  /** Replays the file, or makes it. Throws a `StartupError` if it is damaged, in use or can't be written. */
  constructor(
    private readonly file: string,
    private readonly state: LoggedState<Entry>,
  ) {
    try {
      makeFolder(dirname(file));
      this.#unlock = lockFile(file);
      if (existsSync(file)) parseLog<Entry>(readFileSync(file, 'utf8'), file).forEach(state.replay);
      this.#compact();
    } catch (error) {
      this.close();
      if (!(error instanceof Error && 'syscall' in error)) throw error;
      throw new StartupError(
        `The data folder ${dirname(file)} can't be written (${error.message}). Mend that, or choose another folder with DATA_DIR.`,
      );
    }
  }

  append(entry: Entry): void {
    if (this.#descriptor === undefined) throw new Error(`${this.file} is closed.`);
    if (this.#size > Math.max(SMALLEST_SIZE_TO_COMPACT, 3 * this.#compactedSize)) {
      this.#descriptor = this.#compact();
    }
    // Writing at a position, the next entry covers whatever a failed one has left behind.
    const line = Buffer.from(formatLine(entry));
    for (let written = 0; written < line.length; ) {
      written += writeSync(this.#descriptor, line, written, line.length - written, this.#size + written);
    }
    this.#size += line.length;
  }

  close(): void {
    this.#closeFile();
    this.#unlock?.();
    this.#unlock = undefined;
  }

  /** The new file takes the old one's place in one step, so a crash leaves the one or the other, whole. */
  #compact(): number {
    const content = Buffer.from(formatLog(this.state.snapshot()));
    const draft = `${this.file}.new`;
    writeFileSync(draft, content, { flush: true, mode: 0o600 });
    this.#closeFile();
    renameSync(draft, this.file);
    this.#size = content.length;
    this.#compactedSize = content.length;
    this.#descriptor = openSync(this.file, 'r+');
    return this.#descriptor;
  }

  #closeFile(): void {
    if (this.#descriptor !== undefined) closeSync(this.#descriptor);
    this.#descriptor = undefined;
  }
}
