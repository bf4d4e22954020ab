import { AppendLog } from '../../disk/AppendLog';
import type { Check, DocumentSource } from '../Access';
import { formatTime } from '../fields/times';
import { scopesOf } from '../names';
import type { Query } from '../query/compileQuery';
import { Scope } from '../query/Scope';
import { RpcError } from '../RpcError';
import type { StoredDocument } from '../StoredDocument';
import type { Write, WriteResult } from '../wire';
import { Batch } from './Batch';

export interface Change {
  name: string;
  before?: StoredDocument;
  after?: StoredDocument;
}

interface Commit {
  version: number;
  changes: Change[];
}

/** One entry of the data file. */
interface SavedCommit {
  version: number;
  written: StoredDocument[];
  deleted: string[];
}

const toSaved = ({ version, changes }: Commit): SavedCommit => ({
  version,
  written: changes.flatMap(({ after }) => after ?? []),
  deleted: changes.filter(({ after }) => !after).map(({ name }) => name),
});

/** The largest batch sets off a few thousand. */
const MOST_CONSEQUENCES = 10_000;

type CommitListener = (changes: Change[], version: number) => void;
type Reaction = (changes: Change[]) => void;

/**
 * All documents, in memory, with atomic commits that are saved before they count.
 *
 * There are two kinds of time. Versions order commits and snapshots for the clients, which ignore whatever is older
 * than what they have cached: they follow the machine's clock and never go back. What people see (server timestamps,
 * `request.time`) follows the clock that is handed in, which tests move at will.
 */
export class Store implements DocumentSource {
  readonly #documents = new Map<string, StoredDocument>();
  readonly #scopes = new Map<string, Scope>();
  readonly #listeners = new Set<CommitListener>();
  readonly #reactions = new Set<Reaction>();
  /** While reactions run: the commit that set them off and their own, oldest first. None is saved yet. */
  #rehearsed: Commit[] | undefined;
  readonly #log: AppendLog<SavedCommit> | undefined;
  #version = 0;
  #lastRequestTime = 0;

  constructor(
    private readonly clock: { now(): Date },
    file?: string,
  ) {
    if (!file) return;
    this.#log = new AppendLog<SavedCommit>(file, {
      replay: (commit) => this.#replay(commit),
      snapshot: () => this.#snapshot(),
    });
    // A browser may have cached newer documents of the same names from another data folder at this address.
    const version = this.nextVersion();
    for (const document of this.#documents.values()) this.#put(document.name, { ...document, version });
  }

  nextVersion(): number {
    this.#version = Math.max(Date.now() * 1000, this.#version + 1);
    return this.#version;
  }

  /** Requests within one millisecond get rising times, so that ordering by a server timestamp keeps their order. */
  now(): number {
    const time = this.clock.now().getTime() * 1000;
    const next = this.#lastRequestTime + 1;
    this.#lastRequestTime = next > time && next < time + 1000 ? next : time;
    return this.#lastRequestTime;
  }

  get(name: string): StoredDocument | undefined {
    return this.#documents.get(name);
  }

  names(): string[] {
    return [...this.#documents.keys()];
  }

  run(query: Query): StoredDocument[] {
    return this.#scopes.get(query.scope)?.run(query) ?? [];
  }

  /** All or nothing. A refusal is thrown as an `RpcError`. */
  commit(writes: Write[], check?: Check): { commitTime: string; writeResults: WriteResult[] } {
    const version = this.nextVersion();
    const requestTime = this.now();
    const batch = new Batch((name) => this.get(name), version, requestTime);
    const writeResults = writes.map((write) => batch.add(write));
    // The rules come first: who may not write learns nothing of what exists.
    check?.(batch.effects, (name) => batch.after(name), requestTime);
    if (batch.unmet) throw batch.unmet;
    const changes = batch.effects.filter(({ before, after }) => before !== after);
    if (changes.length > 0) this.#carryOut({ version, changes });
    return { commitTime: formatTime(version), writeResults };
  }

  /** The listener runs inside the commit and must not write. */
  onCommit(listener: CommitListener): () => void {
    this.#listeners.add(listener);
    return () => this.#listeners.delete(listener);
  }

  /**
   * The reaction may write. It runs before the commit returns, and what it writes is saved with that commit: a crash
   * or a full disk keeps both or neither.
   */
  afterCommit(reaction: Reaction): () => void {
    this.#reactions.add(reaction);
    return () => this.#reactions.delete(reaction);
  }

  close(): void {
    this.#log?.close();
  }

  #carryOut(commit: Commit): void {
    if (this.#rehearsed) {
      // A reaction's own commit waits its turn in the rehearsal that is running.
      this.#rehearsed.push(commit);
      this.#apply(commit);
      return;
    }
    const commits = this.#reactions.size > 0 ? this.#rehearse(commit) : [commit];
    this.#log?.append(commits.map(toSaved));
    for (const saved of commits) {
      this.#apply(saved);
      for (const listener of this.#listeners) listener(saved.changes, saved.version);
    }
  }

  /** Gives the commit with all that it sets off, and leaves the documents as they were: nobody sees what is not saved. */
  #rehearse(first: Commit): Commit[] {
    const commits = [first];
    this.#rehearsed = commits;
    try {
      this.#apply(first);
      for (const { changes } of commits) {
        // After an error of any other kind the client would send the write again and again.
        if (commits.length > MOST_CONSEQUENCES)
          throw new RpcError(
            'FAILED_PRECONDITION',
            `A duty on ${changes[0]?.name} sets itself off without end.`,
          );
        for (const reaction of this.#reactions) reaction(changes);
      }
      return commits;
    } finally {
      this.#rehearsed = undefined;
      for (const { name, before } of commits.flatMap(({ changes }) => changes).reverse())
        this.#put(name, before);
    }
  }

  #apply({ changes }: Commit): void {
    for (const { name, after } of changes) this.#put(name, after);
  }

  #replay({ version, written, deleted }: SavedCommit): void {
    this.#version = Math.max(this.#version, version);
    for (const name of deleted) this.#put(name, undefined);
    for (const document of written) this.#put(document.name, document);
  }

  #put(name: string, document: StoredDocument | undefined): void {
    if (document) this.#documents.set(name, document);
    else this.#documents.delete(name);
    for (const id of scopesOf(name)) {
      const scope = this.#scopes.get(id) ?? new Scope();
      scope.put(name, document);
      if (scope.isEmpty) this.#scopes.delete(id);
      else this.#scopes.set(id, scope);
    }
  }

  /** A line for each document, and one that keeps the version even where there is none. */
  #snapshot(): SavedCommit[] {
    const lines = [[], ...[...this.#documents.values()].map((document) => [document])];
    return lines.map((written) => ({ version: this.#version, written, deleted: [] }));
  }
}
