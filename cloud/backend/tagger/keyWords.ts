import { keywordsOf, stemOf, stemsOf } from '@cloud/agents/parser/words';
import { isVerb } from './advice';
import type { Article } from './readArticle';

export interface KeyWord {
  /** In the form that comes first in the text. */
  word: string;
  weight: number;
}

/** A word between an article or preposition and the end of its phrase is most likely a thing. */
const THING =
  /\b(?:an?|the|your|their|our|my|each|every|of|for|about|with) (?:\p{L}+ )??(\p{L}+)(?=[.,;:!?]| (?:is|are|and|or|that|of|in|on|to|for|with|at|you)\b)/giu;

/** By their stems, the weightiest first. A word weighs by how often it comes, and more as a thing or in a heading. */
export function keyWordsOf({ title, subtitle, paragraphs }: Article): Map<string, KeyWord> {
  const body = paragraphs.flat().join(' ');
  const things = stemsOf([...body.matchAll(THING)].map(([, thing]) => thing).join(' '));
  const found = new Map<string, KeyWord>();

  for (const word of keywordsOf(`${title} ${subtitle} ${body}`)) {
    const stem = stemOf(word);
    const isTelling = things.has(stem) || !(isVerb(word) || /(ly|ed|est)$/.test(word));
    const known = found.get(stem) ?? { word, weight: things.has(stem) ? 1.5 : 0 };
    found.set(stem, { ...known, weight: known.weight + (isTelling ? 1 : 0.3) });
  }
  for (const stem of stemsOf(title)) {
    const known = found.get(stem);
    if (known) known.weight *= 1.5;
  }
  return new Map([...found].sort(([, a], [, b]) => b.weight - a.weight));
}

/** How much of the article's matter a sentence holds, for its length. */
export function weightOf(sentence: string, keyWords: Map<string, KeyWord>): number {
  const stems = [...stemsOf(sentence)];
  const sum = stems.reduce((total, stem) => total + (keyWords.get(stem)?.weight ?? 0), 0);
  return sum / Math.sqrt(stems.length || 1);
}
