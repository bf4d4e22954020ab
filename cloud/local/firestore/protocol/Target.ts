import type { Basis } from '../Access';
import type { Caller } from '../Caller';
import { scopesOf } from '../names';
import type { Query } from '../query/compileQuery';
import { RpcError } from '../RpcError';
import type { StoredDocument } from '../StoredDocument';
import type { Change, Store } from '../store/Store';
import type { StructuredQuery } from '../wire';

export interface TargetRequest {
  targetId: number;
  documents?: { documents: string[] };
  query?: { parent: string; structuredQuery: StructuredQuery };
  /** One of these two is set where the client holds an earlier result. */
  resumeToken?: string;
  readTime?: string;
}

/** How a result has changed: the documents that are new or changed in it, and the names that have left it. */
export interface Difference {
  entered: StoredDocument[];
  left: string[];
}

/** One listener, on documents or on a query, and what its client knows of the result. */
export class Target {
  #query: Query | undefined;
  #basis: Basis = new Set();
  #result = new Map<string, StoredDocument>();

  constructor(
    private readonly request: TargetRequest,
    private readonly caller: Caller,
    private readonly store: Store,
  ) {}

  get topics(): string[] {
    return [...this.#basis, ...(this.#query ? [this.#query.scope] : this.#names)];
  }

  /** Throws if the caller may not, or may no longer, see the result. */
  admit(): void {
    const { query, documents } = this.request;
    if (query) {
      const admitted = this.caller.admitQuery(query.parent, query.structuredQuery);
      this.#query = admitted.query;
      this.#basis = admitted.basis;
    } else if (documents) {
      this.#basis = new Set(this.#names.flatMap((name) => [...this.caller.admitDocument(name)]));
    } else {
      throw new RpcError('UNIMPLEMENTED', 'The local database listens to documents and queries only.');
    }
  }

  restsOn(changes: Change[]): boolean {
    return changes.some(({ name }) => this.#basis.has(name));
  }

  /** Reads the whole result anew. A document that is asked for by name and is missing counts as having left. */
  read(): Difference {
    const known = this.#result;
    const documents = this.#query
      ? this.store.run(this.#query)
      : this.#names.flatMap((name) => this.store.get(name) ?? []);
    this.#result = new Map(documents.map((document) => [document.name, document]));
    return {
      entered: documents.filter((document) => known.get(document.name) !== document),
      left: (this.#query ? [...known.keys()] : this.#names).filter((name) => !this.#result.has(name)),
    };
  }

  follow(changes: Change[]): Difference {
    const entered = changes.flatMap(({ after }) => (after && this.#matches(after) ? after : []));
    const staying = new Set(entered.map(({ name }) => name));
    const left = changes
      .map(({ name }) => name)
      .filter((name) => this.#result.has(name) && !staying.has(name));
    // In a window one document pushes another out, or makes room for one.
    if (this.#query?.offset || (this.#hasLimit && entered.length + left.length > 0)) return this.read();
    for (const document of entered) this.#result.set(document.name, document);
    for (const name of left) this.#result.delete(name);
    return { entered, left };
  }

  get #names(): string[] {
    return this.request.documents?.documents ?? [];
  }

  get #hasLimit(): boolean {
    return Number.isFinite(this.#query?.limit);
  }

  #matches(document: StoredDocument): boolean {
    if (!this.#query) return this.#names.includes(document.name);
    return scopesOf(document.name).includes(this.#query.scope) && this.#query.matches(document);
  }
}
