import { type FirebaseOptions, initializeApp } from 'firebase/app';
import { browserLocalPersistence, connectAuthEmulator, initializeAuth } from 'firebase/auth';
import {
  connectFirestoreEmulator,
  initializeFirestore,
  memoryLocalCache,
  persistentLocalCache,
  persistentMultipleTabManager,
} from 'firebase/firestore';
import { isStorageBlocked } from '@/core/platform/heldInMemory';
import { emulatorAt } from './emulatorAt';
import { references } from './references';

interface Options {
  /** The address of the local cloud; without it the gateway talks to Google. */
  localCloud?: string;
  /** Lets several gateways live side by side, as in a test with two people. */
  name?: string;
}

/** A folder of the file storage, such as "users/" and a uid. The storage client loads with the first upload. */
export interface ImageFolder {
  /** Gives the address at which the file can be opened. */
  upload(name: string, file: Blob): Promise<string>;
}

export function createGateway(config: FirebaseOptions, { localCloud, name }: Options = {}) {
  const app = initializeApp(config, name);
  // Not in IndexedDB: there the client takes a write that a full device refuses for done, and then signs the person out.
  const auth = initializeAuth(app, { persistence: browserLocalPersistence });
  const db = initializeFirestore(app, {
    ignoreUndefinedProperties: true,
    // On the device, waiting writes survive a reload, and all tabs share one connection.
    localCache:
      typeof indexedDB === 'undefined' || isStorageBlocked()
        ? memoryLocalCache()
        : persistentLocalCache({ tabManager: persistentMultipleTabManager() }),
  });

  if (localCloud) {
    connectAuthEmulator(auth, localCloud, { disableWarnings: true });
    connectFirestoreEmulator(db, ...emulatorAt(localCloud));
  }

  const storageImages = (folder: string): ImageFolder => ({
    upload: async (name, file) =>
      (await import('./uploadImage')).uploadImage(app, localCloud, `velmoai/images/${folder}/${name}`, file),
  });

  return { app, auth, db, localCloud, storageImages, ...references(db) };
}

/** The app's one door to the cloud. */
export type FirebaseGateway = ReturnType<typeof createGateway>;
