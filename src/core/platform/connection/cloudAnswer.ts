import type { FirebaseGateway } from '@/core/data/gateway/createGateway';

const DATABASE = 'https://firestore.googleapis.com';
const PATIENCE_MS = 20_000;
const RETRY_AFTER_MS = 2000;

/** Settles once the cloud has answered, be it by an error. A hotel's sign-in page can't answer in its name. */
export async function cloudAnswer({ localCloud = DATABASE }: FirebaseGateway): Promise<void> {
  const ask = () =>
    fetch(localCloud, { mode: 'no-cors', cache: 'no-store', signal: AbortSignal.timeout(PATIENCE_MS) });
  while (!(await ask().catch(() => undefined)))
    await new Promise((resolve) => setTimeout(resolve, RETRY_AFTER_MS));
}
