import { capitalised } from '@/core/data/storedText';
import { sentimentClassOf } from '../parser/sentimentClassOf';
import { SYNONYMS } from './synonyms';

const SWAPS = SYNONYMS.flatMap((row) =>
  row.map((phrase) => ({
    pattern: new RegExp(`(?<![\\w'-])(?:(an?) )?(${phrase})(?![\\w'-])`, 'i'),
    others: row.filter((other) => other !== phrase),
  })),
);

const QUESTION =
  /^(how|what|why|when|where|which|who|can|could|should|would|do|does|did|is|are|have|has|will)\b/i;
const STATEMENT = /^(i|we|my|our|it|there|the|this|that|he|she|they|everything|nothing|today)\b\S* \S/i;

const OPENERS = {
  ownQuestion: ['In your view, ', 'Tell me, ', 'Honestly, '],
  question: ['If you think about it, ', 'Looking at it honestly, ', 'Take a moment: ', 'In your own words, '],
  statement: ['Honestly, ', 'To be honest, ', 'I would say ', 'Actually, ', 'I think '],
};

const continued = (text: string) => (/^I\b/.test(text) ? text : text.charAt(0).toLowerCase() + text.slice(1));
const toneOf = (text: string) => sentimentClassOf(text).replace(/_(short|long)$/, '');

/** The text with one phrase exchanged, in every possible way. */
function swapped(text: string): string[][] {
  return SWAPS.filter(({ pattern }) => pattern.test(text)).map(({ pattern, others }) =>
    others.map((other) =>
      text.replace(pattern, (found, article: string | undefined) => {
        const phrase = article ? `${/^[aeiou]/.test(other) ? 'an' : 'a'} ${other}` : other;
        return /^[A-Z]/.test(found) ? capitalised(phrase) : phrase;
      }),
    ),
  );
}

function openersOf(text: string) {
  if (!text.endsWith('?')) return STATEMENT.test(text) ? OPENERS.statement : [];
  if (!QUESTION.test(text)) return [];
  return /\bI\b/.test(text) ? OPENERS.ownQuestion : OPENERS.question;
}

/** One from each list in turn, so that a short choice draws on all of them. */
export function inTurn<T>(lists: T[][]): T[] {
  const longest = Math.max(0, ...lists.map((list) => list.length));
  return Array.from({ length: longest }, (_, index) =>
    lists.flatMap((list) => list.slice(index, index + 1)),
  ).flat();
}

/** Other wordings of a sentence, the closest first. One that would change its tone or its kind is left out. */
export function rewordings(sentence: string): string[] {
  const text = sentence.trim().replaceAll('’', "'");
  const swaps = inTurn(swapped(text));
  const bases = [text, ...swaps];
  const opened = openersOf(text).map(
    (opener, index) => opener + continued(bases[index % bases.length] ?? text),
  );
  const twice = swaps.flatMap((once) => inTurn(swapped(once)));
  const tone = toneOf(text);
  return [...new Set([...swaps, ...opened, ...twice])].filter(
    (other) => other.toLowerCase() !== text.toLowerCase() && toneOf(other) === tone,
  );
}
