import { closeSync, existsSync, openSync, readFileSync, renameSync, writeFileSync, writeSync } from 'node:fs';
import { dirname } from 'node:path';
import { StartupError } from '../StartupError';
import { lockFile } from './lockFile';
import { formatEntry, formatLog, parseLog } from './logFormat';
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
  #isLineOpen = false;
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
    this.appendTentatively(entry);
    this.confirm();
  }

  /** The entries appended this way survive a crash all together, or none of them: only `confirm` makes them count. */
  appendTentatively(entry: Entry): void {
    if (this.#descriptor === undefined) throw new Error(`${this.file} is closed.`);
    if (!this.#isLineOpen && this.#size > Math.max(SMALLEST_SIZE_TO_COMPACT, 3 * this.#compactedSize)) {
      this.#descriptor = this.#compact();
    }
    this.#write(this.#descriptor, (this.#isLineOpen ? '\t' : '') + formatEntry(entry));
    this.#isLineOpen = true;
  }

  confirm(): void {
    if (!this.#isLineOpen || this.#descriptor === undefined) return;
    this.#write(this.#descriptor, '\n');
    this.#isLineOpen = false;
  }

  close(): void {
    this.#closeFile();
    this.#unlock?.();
    this.#unlock = undefined;
  }

  /** Writing at a position, the next text covers whatever a failed one has left behind. */
  #write(descriptor: number, text: string): void {
    const bytes = Buffer.from(text);
    for (let written = 0; written < bytes.length; ) {
      written += writeSync(descriptor, bytes, written, bytes.length - written, this.#size + written);
    }
    this.#size += bytes.length;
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
