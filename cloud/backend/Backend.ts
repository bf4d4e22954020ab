import type { Timestamp } from '@/core/data/records/Timestamp';

/** A record of the app as the back end sees it: plain values, with dates for timestamps. */
export type Plain<T> = T extends Timestamp ? Date : T extends object ? { [K in keyof T]: Plain<T[K]> } : T;

export type PlainFields = Record<string, unknown>;

export interface Found<T> {
  id: string;
  path: string;
  data: Plain<T>;
}

export interface Search {
  /** Looks into every collection of this name, at any depth. */
  group?: boolean;
  where?: [
    field: string,
    operator: '==' | '<' | '<=' | '>' | '>=' | 'in' | 'array-contains',
    value: unknown,
  ][];
  orderBy?: [field: string, direction: 'asc' | 'desc'];
  limit?: number;
}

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
 * duty does, so reading a counter and writing it back loses no update.
 */
export interface Backend {
  /** Sees what the duty has written so far; `query` sees the state before the duty began. */
  get<T>(path: string): Plain<T> | undefined;
  query<T>(collection: string, search?: Search): Found<T>[];
  set(path: string, fields: PlainFields): void;
  /** Changes some fields; a key with dots reaches into a map, `undefined` deletes. Creates a missing document. */
  update(path: string, changes: PlainFields): void;
  remove(path: string): void;
  newId(): string;
  now(): Date;
  sendMail(mail: Mail): void;
  sendPush(push: Push): void;
  /** The address at which people open the app, for links in mails. */
  appUrl: string;
}
