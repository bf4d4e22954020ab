import {
  type CollectionReference,
  collection,
  type DocumentReference,
  doc,
  type Firestore,
} from 'firebase/firestore';
import type { AppErrorRecord } from '../records/appError';
import type { UserRecord } from '../records/user';

/** Where each kind of record lives. Ids go into the path unchanged: check one that comes from outside. */
export function references(db: Firestore) {
  const one = <T>(path: string) => doc(db, path) as DocumentReference<T>;
  const all = <T>(path: string) => collection(db, path) as CollectionReference<T>;

  return {
    // People
    user: (uid: string) => one<UserRecord>(`users/${uid}`),
    users: () => all<UserRecord>('users'),

    // Codes and teams

    // Catalogue and pages

    // Chat

    // Insights, goals and journal

    // Notifications

    // Monitoring
    appErrors: () => all<AppErrorRecord>('appErrors'),
  };
}
