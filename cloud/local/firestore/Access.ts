import type { StoredDocument } from './StoredDocument';
import type { StructuredQuery } from './wire';

/** Who asks: `null` when signed out. `token` holds the claims of the ID token. */
export type Auth = { uid: string; token?: Record<string, unknown> } | null;

/** The names of the documents on which an answer rests: if one changes, a listener is judged again. */
export type Basis = Set<string>;

/** The net effect of a batch on one document; `get` where a transaction has only read it. */
export interface Effect {
  method: 'create' | 'update' | 'delete' | 'get';
  name: string;
  before?: StoredDocument;
  after?: StoredDocument;
}

/** `after` gives any document as the whole batch would leave it; `at` is the request's time in microseconds. */
export type Check = (
  effects: Effect[],
  after: (name: string) => StoredDocument | undefined,
  at: number,
) => void;

/** What the rules may look at. */
export interface DocumentSource {
  get(name: string): StoredDocument | undefined;
  /** The time of a request made now, in microseconds since the epoch. */
  now(): number;
}

/** Who may do what. A refusal is thrown as an `RpcError` with the status PERMISSION_DENIED. */
export interface Access {
  get(auth: Auth, name: string): Basis;
  list(auth: Auth, parent: string, query: StructuredQuery): Basis;
  check(auth: Auth): Check;
}
