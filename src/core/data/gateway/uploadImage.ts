import type { FirebaseApp } from 'firebase/app';
import { connectStorageEmulator, getDownloadURL, getStorage, ref, uploadBytes } from 'firebase/storage';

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
  if (localCloud) {
    const { hostname, port } = new URL(localCloud);
    connectStorageEmulator(storage, hostname, Number(port || 80));
  }
  const uploaded = await uploadBytes(ref(storage, path), file, { cacheControl: CACHE_CONTROL });
  return getDownloadURL(uploaded.ref);
}
