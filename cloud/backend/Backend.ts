import type { Reader } from '@cloud/core/Reader';

export type PlainFields = Record<string, unknown>;

export interface Mail {
  to: string;
  subject: string;
  text: string;
  links: { label: string; url: string }[];
}

export interface Push {
  token: string;
  title: string;
  body: string;
}

/**
 * All that a duty may do. It works past the access rules. The calls are synchronous and nothing else runs while a
 * duty does, so reading a counter and writing it back loses no update. `get` sees what the duty has written so
 * far; `query` sees the state before the duty began.
 */
export interface Backend extends Reader {
  set(path: string, fields: PlainFields): void;
  /** Changes some fields; a key with dots reaches into a map, `undefined` deletes. Creates a missing document. */
  update(path: string, changes: PlainFields): void;
  remove(path: string): void;
  newId(): string;
  now(): Date;
  /** Whose sign-in address this is. */
  uidOf(email: string): string | undefined;
  /**
   * The address that a person signs in with, and whether it is proven. An invited one has none before she has come: her
   * account knows neither a password nor a provider.
   */
  signInOf(uid: string): { email: string; isProven: boolean } | undefined;
  /** Opens a sign-in account without a password. Whoever follows the link sets one. */
  createAccount(email: string): { uid: string; passwordLink: string };
  /** Hands a mail to the post. Duties take `mailTo`, which decides who gets what. */
  sendMail(mail: Mail): void;
  sendPush(push: Push): void;
  /** The address at which people open the app, for links in mails. */
  appUrl: string;
}
