import type { Plain } from '@cloud/core/Reader';
import type { ContentRecord } from '@/core/data/records/content';
import { asText } from '@/core/data/storedText';

/** An item's words, without markup. */
export interface Article {
  title: string;
  subtitle: string;
  /** The sentences of each paragraph. */
  paragraphs: string[][];
}

/** Ten pages say what a text is about, and nothing else runs while the tagger does. */
const MOST_CHARACTERS = 30_000;

const BLOCK_END = /<(?:\/(?:p|div|h\d|li|t[dh]|blockquote)|br)\b[^<>]*>/i;
const SENTENCE_END = /(?<=[.!?…]["”]?)(?<!\b(?:Dr|Mrs?|Ms|Prof|vs|e\.g|i\.e)\.) (?=["“]?[\p{Lu}\d])/u;

const ENTITIES: Record<string, string> = {
  amp: '&',
  lt: '<',
  gt: '>',
  nbsp: ' ',
  quot: '"',
  apos: "'",
  lsquo: "'",
  rsquo: "'",
  ldquo: '“',
  rdquo: '”',
  ndash: '–',
  mdash: '—',
  hellip: '…',
};

function characterOf(entity: string, name: string) {
  if (Object.hasOwn(ENTITIES, name)) return ENTITIES[name] as string;
  const code = name.startsWith('#') ? Number(name.replace('#', '0')) : 0;
  return code > 0 && code <= 0x10ffff ? String.fromCodePoint(code) : entity;
}

export function readArticle({ category, title, subtitle, text }: Plain<ContentRecord>): Article {
  // A quote stands in its title, and its subtitle is only the author.
  if (category === 'quotes') return { title: '', subtitle: '', paragraphs: paragraphsOf(asText(title)) };
  return { title: asText(title), subtitle: asText(subtitle), paragraphs: paragraphsOf(asText(text)) };
}

const paragraphsOf = (html: string) =>
  html
    .split(BLOCK_END)
    .map(plainText)
    .join('\n')
    .slice(0, MOST_CHARACTERS)
    .split('\n')
    .filter(Boolean)
    .map((paragraph) => paragraph.split(SENTENCE_END));

const plainText = (html: string) =>
  html
    .replace(/<[^<>]*>/g, '')
    .replace(/&(#?\w+);/g, characterOf)
    .replaceAll('’', "'")
    .replace(/\s+/g, ' ')
    // The editor puts blanks around bold words.
    .replace(/ (?=[.,;:!?](?: |$))/g, '')
    .trim();

export const countWords = (text: string) => text.split(' ').length;

export const withoutEnd = (sentence: string) => sentence.replace(/[\s.,;:!?…]{1,5}$/, '');
