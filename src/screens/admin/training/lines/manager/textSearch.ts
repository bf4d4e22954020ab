import type { FirebaseGateway } from '@/core/data/gateway/createGateway';
import { fitList } from '@/core/data/gateway/fitList';
import type { UserRecord } from '@/core/data/records/user';
import { hasRole } from '@/core/data/session/roles';
import { type LineFields, lineSays, lineText } from '../Line';
import { linesSaying } from '../lineQueries';

/** Some words, or the sentences of one message. */
export type SearchSource = string | string[];

/** The end of a long message counts most: there stands its question. */
export function searchedSentences(sentences: string[]): string[] {
  const distinct = [...new Set(sentences.map((sentence) => sentence.trim()))].filter(Boolean);
  return fitList([...distinct.slice(10).reverse(), ...distinct.slice(0, 10)]);
}

/** The database finds no words within a text. So it gives all lines for them, and `hitsOf` those that say them. */
export function searchQuery(gateway: FirebaseGateway, source: SearchSource) {
  if (typeof source === 'string') return source.trim() ? gateway.agentUttersCollection() : undefined;
  const sentences = searchedSentences(source);
  return sentences.length > 0 ? linesSaying(gateway, sentences) : undefined;
}

export const seesHits = (user: UserRecord) => hasRole(user, 'TEAM', 'ADMIN', 'COACHADMIN');

export const hitsOf = <L extends LineFields>(lines: L[], source: SearchSource) =>
  typeof source === 'string' ? lines.filter((line) => lineSays(line, source)) : lines;

/** The line that says just this, and that the person may change. Of several, the last. */
export const sameQuestion = <L extends LineFields>(
  lines: L[],
  text: string,
  mayChange: (line: L) => boolean,
) => lines.findLast((line) => lineText(line).trim() === text.trim() && mayChange(line));
