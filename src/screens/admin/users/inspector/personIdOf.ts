import { isDocumentId } from '@/core/data/isDocumentId';
import type { Dialogue } from '../readRecords';

/** The uid of a dialogue's person. Feedback after unsubscribing names whomever its sender likes, behind a prefix. */
export function personIdOf({ userId }: Pick<Dialogue, 'userId'>): string | undefined {
  const uid = userId?.replace(/^unsubscribe:/, '');
  return isDocumentId(uid) ? uid : undefined;
}
