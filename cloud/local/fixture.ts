export interface FixtureAccount {
  uid: string;
  email: string;
  password: string;
  /** As after a link in a mail. */
  emailVerified?: boolean;
}

/** Accounts and whole documents, loaded past the access rules. It is the body of `POST /local/fixture`. */
export interface Fixture {
  /** Empties the accounts, the documents, the files and the outbox first. */
  clear?: boolean;
  accounts?: FixtureAccount[];
  /** The fields of each document, by its path. A time is a `Date` or `{ $time: '2024-05-05T09:00:00Z' }`. */
  documents?: Record<string, object>;
}
