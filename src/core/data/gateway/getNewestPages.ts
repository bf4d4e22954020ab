import {
  collection,
  connectFirestoreEmulator,
  getDocs,
  getFirestore,
  limit,
  orderBy,
  query,
  startAfter,
  where,
} from 'firebase/firestore/lite';
import type { FirebaseGateway } from './createGateway';
import { type CollectionReference, type WithId, withoutNulls } from './database';
import { emulatorAt } from './emulatorAt';

export interface Newest<T> {
  /** The field whose time orders the records. One without it is not read. */
  by: keyof T & string;
  after?: Date;
}

/**
 * Reads a collection page by page, newest first, each page when it is asked for. The last one is not full, and may be
 * empty. Without a connection it fails.
 *
 * The pages come through the light client, which keeps nothing. The full one would store every record on the device,
 * go through all that it has stored for each further page, and let every other read and write wait meanwhile.
 */
export async function* getNewestPages<T>(
  { app, localCloud }: FirebaseGateway,
  { path }: CollectionReference<T>,
  { by, after }: Newest<T>,
  size: number,
): AsyncGenerator<WithId<T>[]> {
  const db = getFirestore(app);
  if (localCloud) connectFirestoreEmulator(db, ...emulatorAt(localCloud));

  const filters = after ? [where(by, '>', after)] : [];
  const first = query(collection(db, path), ...filters, orderBy(by, 'desc'), limit(size));
  let next = first;
  while (true) {
    const { docs } = await getDocs(next);
    yield docs.map((row) => ({ ...withoutNulls(row.data()), id: row.id }) as WithId<T>);
    if (docs.length < size) return;
    next = query(first, startAfter(docs.at(-1)));
  }
}
