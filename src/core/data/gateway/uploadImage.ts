import type { FirebaseApp } from 'firebase/app';
import {
  connectStorageEmulator,
  getDownloadURL,
  getMetadata,
  getStorage,
  ref,
  uploadBytes,
} from 'firebase/storage';
import { codeOf } from '../errors/codeOf';
import { emulatorAt } from './emulatorAt';

/** By itself the client would try for ten minutes, while somebody watches a spinner. */
const RETRY_MS = 20_000;
const CACHE_CONTROL = 'public, max-age=4838400';

/** Stores a file and gives the address at which everybody can open it. */
export async function uploadImage(
  app: FirebaseApp,
  localCloud: string | undefined,
  path: string,
  file: Blob,
) {
  const storage = getStorage(app);
  storage.maxUploadRetryTime = RETRY_MS;
  storage.maxOperationRetryTime = RETRY_MS;
  if (localCloud) connectStorageEmulator(storage, ...emulatorAt(localCloud));
  const place = ref(storage, path);
  try {
    await uploadBytes(place, file, { cacheControl: CACHE_CONTROL });
  } catch (error) {
    if (codeOf(error) !== 'storage/unauthorized') throw error;
    // When an answer is lost the client sends the file again, and is refused because its first try took the name.
    const stored = await getMetadata(place).catch(() => undefined);
    if (stored?.size !== file.size) throw error;
  }
  return getDownloadURL(place);
}
