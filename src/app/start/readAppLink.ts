/*
 * Finds the edition in a link's code, its deep link or its campaign, in that order, and falls back
 * to edition keys that occur in the deep link.
 */
import { queryOf } from '@/core/platform/queryOf';
import type { BrandedEdition } from '@/core/settings';
import { type EditionChoice, findEdition } from './findEdition';

interface AppLink {
  deepLink?: string;
  code?: string;
  utm_campaign?: string;
}

const isCode = (text = '') => text.length > 2 && text.includes('#');

/** The edition that a link which opened the phone app asks for. */
export function readAppLink(link: AppLink, editions: Record<string, BrandedEdition>): EditionChoice {
  const { deepLink = '' } = link;
  // A campaign counts only if it has a '#' and more than two characters.
  const code = [link.code || coachCodeIn(deepLink), link.utm_campaign].find(isCode);
  return code ? { code } : findEdition(editions, (key) => deepLink.includes(key));
}

function coachCodeIn(deepLink: string): string | undefined {
  const value = new URLSearchParams(queryOf(deepLink)).get('coachcode') ?? '';
  if (value.length <= 4) return undefined;
  if (value.startsWith('#')) return value;
  // 'NORTH' becomes '#NORTH', while 'ab#cd' is refused.
  return value.includes('#') ? undefined : `#${value}`;
}
