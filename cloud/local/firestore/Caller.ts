import type { Access, Auth, Basis } from './Access';
import { checkWire, WireQuery, WireWrites } from './checkWire';
import { checkDocumentName } from './names';
import { compileQuery, type Query } from './query/compileQuery';
import type { Store } from './store/Store';
import type { StructuredQuery, Write } from './wire';

/** One client's way into the database, under the rules and the index check. Refusals are thrown as `RpcError`. */
export class Caller {
  constructor(
    private readonly store: Store,
    private readonly access: Access,
    private readonly requireIndex: (query: StructuredQuery) => void,
    private readonly auth: Auth,
  ) {}

  admitDocument(name: string): Basis {
    checkDocumentName(name);
    return this.access.get(this.auth, name);
  }

  mayRead(name: string): boolean {
    try {
      this.admitDocument(name);
      return true;
    } catch {
      return false;
    }
  }

  admitQuery(parent: string, structuredQuery: StructuredQuery): { query: Query; basis: Basis } {
    checkWire(WireQuery, structuredQuery);
    const query = compileQuery(parent, structuredQuery);
    const basis = this.access.list(this.auth, parent, structuredQuery);
    this.requireIndex(structuredQuery);
    return { query, basis };
  }

  commit(writes: Write[]) {
    checkWire(WireWrites, writes);
    return this.store.commit(writes, this.access.check(this.auth));
  }
}
