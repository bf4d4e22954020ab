import type { BrandedEdition } from '@/core/settings';
import { EDITION_TITLE } from './titles';

/** What an address says about the edition: the code of the branding set to load, and the title until then. */
export interface EditionChoice {
  code?: string;
  title?: string;
}

/** The first branded edition whose key passes the test. */
export function findEdition(
  editions: Record<string, BrandedEdition>,
  isNamed: (key: string) => boolean,
): EditionChoice {
  const edition = Object.entries(editions).find(([word, { key }]) => isNamed(key || word))?.[1];
  return edition ? { code: edition.code, title: edition.title || EDITION_TITLE } : {};
}
