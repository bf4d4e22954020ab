import { cloudControls } from '@testing/cloudControls';
import { startLocalCloud } from '../local/startLocalCloud';
import { hasProvenEmail } from './people';
import type { Stage } from './play';

/** The local cloud without the back end, whose writes would change the documents under a row. */
export async function startLocalStage(): Promise<Stage & { close(): Promise<void> }> {
  const { url, documents, close } = await startLocalCloud({ port: 0, duties: {} });
  const tokens = new Map<string, string>();

  async function tokenOf(uid: string) {
    const token = tokens.get(uid) ?? (await signInNewAccount(url, uid));
    tokens.set(uid, token);
    return token;
  }

  const reset: Stage['reset'] = (stored) =>
    documents.clear(Object.entries(stored).map(([path, set]) => ({ path, set })));

  return { url, tokenOf, reset, close };
}

export async function signInNewAccount(url: string, uid: string): Promise<string> {
  const account = {
    uid,
    email: `${uid}@example.org`,
    emailVerified: hasProvenEmail(uid),
    password: crypto.randomUUID(),
  };
  await cloudControls(() => url).fixture({ accounts: [account] });
  const response = await fetch(`${url}/identitytoolkit.googleapis.com/v1/accounts:signInWithPassword`, {
    method: 'POST',
    body: JSON.stringify(account),
  });
  if (!response.ok) throw new Error(`${uid} could not sign in: ${await response.text()}`);
  return (await response.json()).idToken;
}
