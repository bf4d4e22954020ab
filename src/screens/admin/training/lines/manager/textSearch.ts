import type { FirebaseGateway } from '@/core/data/gateway/createGateway';
import { fitList } from '@/core/data/gateway/fitList';
import type { UserRecord } from '@/core/data/records/user';
import { hasRole } from '@/core/data/session/roles';
import { type LineFields, lineText } from '../Line';
import { linesFrom, linesSaying } from '../lineQueries';

/** A text, or the sentences of one message. */
export type SearchSource = string | string[];

/** The end of a long message counts most: there stands its question. */
export function searchedSentences(sentences: string[]): string[] {
  const distinct = [...new Set(sentences.map((sentence) => sentence.trim()))].filter(Boolean);
  return fitList([...distinct.slice(10).reverse(), ...distinct.slice(0, 10)]);
}

/** Nothing where there is nothing to search. */
export function searchQuery(gateway: FirebaseGateway, source: SearchSource) {
  const searched = typeof source === 'string' ? source.trim() : searchedSentences(source);
  if (searched.length === 0) return undefined;
  return typeof searched === 'string' ? linesFrom(gateway, searched) : linesSaying(gateway, searched);
}

export const seesHits = (user: UserRecord) => hasRole(user, 'TEAM', 'ADMIN', 'COACHADMIN');

/** The query of one text also brings those that merely sort after it. */
export const hitsOf = <L extends LineFields>(lines: L[], source: SearchSource) =>
  typeof source === 'string' ? lines.filter((line) => lineText(line).includes(source.trim())) : lines;

/** The line that says just this, and that the person may change. Of several, the last. */
export const sameQuestion = <L extends LineFields>(
  lines: L[],
  text: string,
  mayChange: (line: L) => boolean,
) => lines.findLast((line) => lineText(line).trim() === text.trim() && mayChange(line));
