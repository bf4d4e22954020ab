import { isDocumentId } from '@/core/data/isDocumentId';
import type { Backend } from './Backend';

/**
 * Whether somebody else signs in with this address. People write any into their records, and their own words into the
 * mails that go there.
 */
export function isAnothersAddress(backend: Backend, email: string, uid: string): boolean {
  const address = email.toLowerCase();
  const entry = isDocumentId(address)
    ? backend.get<{ userId: string }>(`accountEmails/${address}`)
    : undefined;
  return entry !== undefined && entry.userId !== uid;
}
