/** The tagger's proposals for the texts of an item. No language model runs here: all is picked from its own words. */

import { inTurn, rewordings } from '@cloud/agents/writer/rewordings';
import { capitalised } from '@/core/data/storedText';
import { adviceIn, inFirstPerson } from './advice';
import { type KeyWord, keyWordsOf, weightOf } from './keyWords';
import { type Article, countWords, withoutEnd } from './readArticle';

const MOST_TAGS = 12;
const MOST_SENTENCES = 8;
const LONGEST_COMMITMENT = 80;
const LONGEST_CONCLUSION = 150;
/** A text bears one stock sentence about a key word for so many of its words. */
const WORDS_PER_SUBJECT = 20;
/** Stock sentences fill a list up to this length. */
const ENOUGH = 4;

const COMMITMENT_FRAMES = [
  'I will look for one example of “_” in my day.',
  'I will write down what “_” means to me.',
  'I will talk with someone about “_” this week.',
  'I will take five minutes to think about “_” today.',
];

const QUESTION_FRAMES = [
  'Where did you last come across “_” in your own day?',
  'What does “_” mean to you at the moment?',
  'What would you like to change about “_”?',
  'Who could you learn from when it comes to “_”?',
];

const ADVICE_FRAMES = [
  'When could you _?',
  'What would help you to _?',
  'What would change if you were to _?',
];

/** Taken out of its paragraph, such a sentence no longer says what it is about. */
const POINTS_BACK =
  /^(?:(?:it|this|that|these|those|they|he|she|there|here|both|which)\b|(?:\S+ ){1,2}(?:it|them|this)\b)/i;

export function propose(article: Article) {
  const keyWords = keyWordsOf(article);
  const sentences = article.paragraphs.flat();
  const words = [...keyWords.values()].map(({ word }) => word);
  const subjects = words.slice(0, Math.floor(countWords(sentences.join(' ')) / WORDS_PER_SUBJECT));

  const room = LONGEST_COMMITMENT - 'I will .'.length;
  const advice = best(
    sentences.flatMap((sentence) => adviceIn(sentence, room)),
    keyWords,
  );
  const commitments = advice.map((order) => `I will ${inFirstPerson(order)}.`);
  const questions = inTurn([
    sentences.filter((sentence) => sentence.length <= LONGEST_CONCLUSION && /\byour?\b.*\?$/i.test(sentence)),
    advice.map((order, at) => filled(ADVICE_FRAMES[at % ADVICE_FRAMES.length], order)),
  ]);

  return {
    tags: words.slice(0, MOST_TAGS),
    explanation: conclusionsOf(article, keyWords),
    actions: toppedUp(commitments, COMMITMENT_FRAMES, subjects, LONGEST_COMMITMENT),
    questions: toppedUp(questions, QUESTION_FRAMES, subjects, LONGEST_CONCLUSION),
  };
}

function best(sentences: string[], keyWords: Map<string, KeyWord>) {
  const worth = (sentence: string) => weightOf(sentence, keyWords) / (POINTS_BACK.test(sentence) ? 4 : 1);
  return [...new Set(sentences)].sort((a, b) => worth(b) - worth(a)).slice(0, MOST_SENTENCES);
}

const filled = (frame: string | undefined, words: string) => frame?.replace('_', () => words) ?? '';

function toppedUp(own: string[], frames: string[], subjects: string[], longest: number) {
  const fits = (sentence: string) => sentence !== '' && sentence.length <= longest;
  const found = own.filter(fits).slice(0, MOST_SENTENCES);
  const stock = subjects.map((subject, at) => filled(frames[at], subject)).filter(fits);
  return [...found, ...stock.slice(0, Math.max(0, ENOUGH - found.length))];
}

/** Statements come first; advice and the subtitle stand in where they are few. */
function conclusionsOf({ subtitle, paragraphs }: Article, keyWords: Map<string, KeyWord>) {
  const statementsOf = (sentences: string[]) =>
    sentences
      .filter((sentence) => !sentence.endsWith('?'))
      .flatMap((sentence) => partsOf(sentence))
      .map(asSentence)
      .filter((part) => countWords(part) >= 4);
  const all = statementsOf(paragraphs.flat());
  const isAdvice = (sentence: string) => adviceIn(sentence, LONGEST_CONCLUSION).length > 0;
  const statements = best(
    all.filter((sentence) => !isAdvice(sentence)),
    keyWords,
  );
  const others = [...statementsOf([subtitle]), ...best(all.filter(isAdvice), keyWords)];
  return [...new Set([...statements, ...others])].slice(0, Math.max(statements.length, ENOUGH + 1));
}

/** Where a long sentence is parted, the cleanest break first. */
const BREAKS = [/[;:] | [–—] /, /, (?:and|but|so|yet) /, /,? (?:because|while|although|which) /, /, /];

function partsOf(sentence: string, [pattern, ...rougher] = BREAKS): string[] {
  if (withoutEnd(sentence).length < LONGEST_CONCLUSION) return [sentence];
  return pattern ? sentence.split(pattern).flatMap((part) => partsOf(part, rougher)) : [];
}

function asSentence(part: string) {
  const words = withoutEnd(part).replace(/^(?:and|but|so|yet|then|however|instead),? /i, '');
  return capitalised(words) + (/[.!]["”]$/.test(words) ? '' : '.');
}

/** Beyond this a text is mostly its pictures, and would not leave room for the variants in their document. */
const LONGEST_KEPT_HTML = 200_000;

/** The text as it stands, since the editor counts it as the first variant; then reworded, and as a summary. */
export function textVariants(html: string, { paragraphs }: Article, conclusions: string[]): string[] {
  if (paragraphs.length === 0) return [];
  const asHtml = (each: string[][]) => each.map((sentences) => element('p', sentences.join(' '))).join('');
  const reworded = paragraphs.map((sentences) => sentences.map(inOtherWords));
  const [lead, ...points] = conclusions;
  const steps = paragraphs.flat().filter((sentence) => adviceIn(sentence, LONGEST_CONCLUSION).length > 0);
  const list = [...new Set([...points, ...steps])]
    .slice(0, MOST_SENTENCES)
    .map((point) => element('li', point));

  return [
    ...new Set([
      html && html.length <= LONGEST_KEPT_HTML ? html : asHtml(paragraphs),
      asHtml(reworded),
      ...(lead && list.length > 1 ? [`<p>${element('strong', lead)}</p><ul>${list.join('')}</ul>`] : []),
    ]),
  ];
}

/** The generator also puts "Honestly, " and the like in front, which suits a chat and no article. */
function inOtherWords(sentence: string) {
  if (sentence.length > 2 * LONGEST_CONCLUSION) return sentence;
  return rewordings(sentence).find((other) => countWords(other) === countWords(sentence)) ?? sentence;
}

const element = (name: string, text: string) =>
  `<${name}>${text.replaceAll('&', '&amp;').replaceAll('<', '&lt;').replaceAll('>', '&gt;')}</${name}>`;
