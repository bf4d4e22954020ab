import type { Fields } from './wire';

/** Never changed in place, so what is derived from one may be kept in a `WeakMap`. */
export interface StoredDocument {
  /** The full name: `projects/P/databases/(default)/documents/users/ana`. */
  name: string;
  fields: Fields;
  /** Microseconds since the epoch, like `version`. */
  created: number;
  /** The commit that wrote it last. */
  version: number;
}
