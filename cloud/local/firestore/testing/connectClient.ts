import { randomUUID } from 'node:crypto';
import { initializeApp } from 'firebase/app';
import { connectFirestoreEmulator, type FirestoreSettings, initializeFirestore } from 'firebase/firestore';
import { DEMO_PROJECT } from '@/core/demoProject';

/** A client of the real SDK with a cache of its own, like one browser. */
export function connectClient(port: number, token?: string, settings: FirestoreSettings = {}) {
  const app = initializeApp({ projectId: DEMO_PROJECT.projectId }, randomUUID());
  const database = initializeFirestore(app, settings);
  connectFirestoreEmulator(database, '127.0.0.1', port, { mockUserToken: token });
  return database;
}
