import { randomBytes } from 'node:crypto';
import type { Backend, PlainFields } from '@cloud/backend/Backend';
import type { Plain } from '@cloud/core/Reader';
import type { Documents, PlainWrite } from '../firestore/Documents';

interface Opening {
  open(): void;
  discard(): void;
}

export interface Surroundings {
  documents: Documents;
  clock: { now(): Date };
  outbox: Pick<Backend, 'sendMail' | 'sendPush'>;
  accounts: Pick<Backend, 'uidOf' | 'signInOf'> & {
    /** Nothing of it exists until `open` is called. */
    prepare(email: string, origin: string): ReturnType<Backend['createAccount']> & Opening;
  };
  appUrl(): string;
}

/** Holds back what `work` writes and sends until it has returned, then commits it as one. */
export function runDuty<Result>(
  { documents, clock, outbox, accounts, appUrl }: Surroundings,
  work: (backend: Backend) => Result,
) {
  const writes: PlainWrite[] = [];
  const openings: Opening[] = [];
  const deliveries: (() => void)[] = [];

  const result = work({
    get: <T>(path: string) =>
      writes.filter((write) => write.path === path).reduce(applied, documents.get(path)) as
        | Plain<T>
        | undefined,
    query: documents.query,
    set: (path, fields) => writes.push({ path, set: fields }),
    update: (path, changes) => writes.push({ path, update: changes }),
    remove: (path) => writes.push({ path, remove: true }),
    newId: () => randomBytes(10).toString('hex'),
    now: clock.now,
    uidOf: accounts.uidOf,
    signInOf: accounts.signInOf,
    createAccount(email) {
      const { open, discard, ...account } = accounts.prepare(email, appUrl());
      openings.push({ open, discard });
      return account;
    },
    sendMail: (mail) => deliveries.push(() => outbox.sendMail(mail)),
    sendPush: (push) => deliveries.push(() => outbox.sendPush(push)),
    appUrl: appUrl(),
  });

  // Accounts lie in a file of their own, and go first: one without its record gets it at the first sign-in, whereas
  // a record without its account would tell of success and be of no use.
  for (const { open } of openings) open();
  try {
    if (writes.length > 0) documents.commit(writes);
  } catch (error) {
    for (const { discard } of openings) discard();
    throw error;
  }
  for (const deliver of deliveries) deliver();
  return result;
}

/** A document as a write leaves it. */
export function applied(fields: PlainFields | undefined, write: PlainWrite): PlainFields | undefined {
  if ('remove' in write) return undefined;
  if ('set' in write) return { ...write.set };
  return Object.entries(write.update).reduce(
    (changed, [key, value]) => withValue(changed, key.split('.'), value),
    fields ?? {},
  );
}

function withValue(map: PlainFields, [key = '', ...deeper]: string[], value: unknown): PlainFields {
  const { [key]: inner, ...others } = map;
  if (deeper.length === 0) return value === undefined ? others : { ...others, [key]: value };
  return { ...others, [key]: withValue(typeof inner === 'object' ? { ...inner } : {}, deeper, value) };
}
