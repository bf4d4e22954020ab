/*
 * Reduces free text to lists of plain words, one list per sentence, so that different spellings of
 * the same thing compare as equal. Single words are swapped first, then word pairs in the rejoined
 * sentence, and articles go last. Sentences left with no words are dropped.
 */
import { wordSet, wordsOf } from '../parser/words';

/** What people type for other words. Those that mean the same become one. */
const MEANT: Record<string, string> = {
  ive: 'i',
  id: 'i would',
  weve: 'we',
  youre: 'you',
  u: 'you',
  hes: 'he',
  shes: 'she',
  theyre: 'they',
  theyve: 'they',
  its: 'it',
  thats: 'that',
  whats: 'what',
  theres: 'there',
  lets: 'let us',
  wanna: 'want to',
  wana: 'want to',
  gonna: 'going to',
  gunna: 'going to',
  gona: 'going to',
  tryna: 'trying to',
  gotta: 'got to',
  aint: 'is not',
  til: 'until',
  till: 'until',
  noone: 'nobody',
  someone: 'somebody',
  everyone: 'everybody',
  anyone: 'anybody',
  ppl: 'people',
  abt: 'about',
  bf: 'boyfriend',
  gf: 'girlfriend',
  nite: 'night',
  gn: 'good night',
  tmrw: 'tomorrow',
  tmr: 'tomorrow',
  tmw: 'tomorrow',
  tomoz: 'tomorrow',
  cuz: 'because',
  cos: 'because',
  coz: 'because',
  bc: 'because',
  ur: 'your',
  r: 'are',
  n: 'and',
  w: 'with',
  b4: 'before',
  idk: 'i do not know',
  thx: 'thanks',
  thnx: 'thanks',
  ty: 'thanks',
  ya: 'you',
  k: 'ok',
  okay: 'ok',
  mom: 'mum',
  mam: 'mum',
  tonite: 'tonight',
  kms: 'kill myself',
  unalive: 'kill',
  selfharm: 'self harm',
  kil: 'kill',
  sucide: 'suicide',
  suicde: 'suicide',
  sucidal: 'suicidal',
};
/**
 * Applied in order to text that has already been through MEANT, so "step mom" arrives as "step
 * mum" and ends as "stepmum".
 */
const MEANT_TOGETHER: [RegExp, string][] = [
  [/\b(my|me) self\b/g, 'myself'],
  [/\bany more\b/g, 'anymore'],
  [/\bno one\b/g, 'nobody'],
  [/\b(some|any|every) one\b/g, '$1body'],
  [/\bstep (dad|father|mum|mom|mother|brother|sister)\b/g, 'step$1'],
];

/** They change nothing about who does what to whom. */
const FILLERS = wordSet('a an the');

/** The words that carry a text, sentence by sentence. */
export const plainSentences = (text: string): string[][] =>
  text
    .split(/[.!?;\n]+/)
    .map((sentence) => {
      // One lookup per word: a replacement is not looked up again, so each value must already be
      // in its final form.
      const words = wordsOf(sentence).map((word) => MEANT[word] ?? word);
      const meant = MEANT_TOGETHER.reduce(
        (joined, [pattern, other]) => joined.replace(pattern, other),
        words.join(' '),
      );
      // Splitting again turns a replacement such as "going to" into two entries. An empty sentence
      // splits into one empty string, which the truthiness test removes.
      return meant.split(' ').filter((word) => word && !FILLERS.has(word));
    })
    .filter(({ length }) => length > 0);
