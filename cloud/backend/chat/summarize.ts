import { keywordsOf, wordsOf } from '@cloud/agents/parser/words';
import { COMMITMENT_CLASS } from '@cloud/agents/questionClasses';
import { cutText } from '@/core/data/cutText';
import { type Exchange, isInChat } from './exchanges';

const TITLE_LENGTH = 80;
const CONCLUSIONS = 3;
/** The word after one of these is something that the person does. */
const BEFORE_ACTIONS = new Set(['i', 'we', 'will', 'to', 'should', 'could', 'would', 'can', 'must']);

/** The results of a session, all in the person's own words. */
export function summarize(exchanges: Exchange[]) {
  const statements = exchanges.filter(
    ({ message, reading, questionClass }) =>
      isInChat(message) && reading.sentiment.endsWith('_long') && questionClass !== 'utter_ask_feedback',
  );
  const commitment = statements.findLast(({ questionClass }) => questionClass === COMMITMENT_CLASS);
  const [longest] = exchanges
    .filter(({ message }) => isInChat(message))
    .sort((a, b) => b.answer.length - a.answer.length);
  return {
    wordCollection: {
      keys: counted(exchanges.flatMap(({ answer }) => keywordsOf(answer))),
      actions: counted(exchanges.flatMap(({ answer }) => actionsOf(answer))),
      intents: counted(exchanges.map(({ reading }) => reading.intent)),
    },
    lastConclusions: statements.slice(-CONCLUSIONS).map(({ answer }) => answer),
    title: shortened((commitment ?? longest)?.answer ?? ''),
  };
}

function actionsOf(answer: string) {
  const words = wordsOf(answer);
  return words.filter((_, index) => BEFORE_ACTIONS.has(words[index - 1] ?? '')).flatMap(keywordsOf);
}

function counted(words: string[]) {
  const counts = new Map<string, number>();
  for (const word of words) counts.set(word, (counts.get(word) ?? 0) + 1);
  return Object.fromEntries(counts);
}

const shortened = (text: string) =>
  text.length <= TITLE_LENGTH ? text : `${cutText(text, TITLE_LENGTH).replace(/\s+\S*$/, '')}…`;
