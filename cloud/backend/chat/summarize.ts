import { keywordsOf, wordsOf } from '@cloud/agents/parser/words';
import { shortened } from '@cloud/core/shortened';
import { type Exchange, isInChat, isPromise } from './exchanges';

const TITLE_LENGTH = 80;
const CONCLUSIONS = 3;
/** The word after one of these is something that the person does. */
const BEFORE_ACTIONS = new Set(['i', 'we', 'will', 'to', 'should', 'could', 'would', 'can', 'must']);

/** The results of a session, all in the person's own words. */
export function summarize(exchanges: Exchange[]) {
  const answers = exchanges.filter(({ message }) => isInChat(message));
  const commitment = answers.findLast(isPromise);
  const statements = answers.filter(
    ({ reading, questionClass }) =>
      reading.sentiment.endsWith('_long') && questionClass !== 'utter_ask_feedback',
  );
  // A bare "ok" would make a poor title, and so would a complaint about the chat. What may hint at harm greets nobody in
  // the morning: others may be looking on.
  const [longest] = answers
    .filter(({ answer, remarksOnChat, isHint }) => keywordsOf(answer).length > 0 && !remarksOnChat && !isHint)
    .sort((a, b) => b.answer.length - a.answer.length);
  return {
    wordCollection: {
      keys: counted(exchanges.flatMap(({ answer }) => keywordsOf(answer))),
      actions: counted(exchanges.flatMap(({ answer }) => actionsOf(answer))),
      intents: counted(exchanges.map(({ reading }) => reading.intent)),
    },
    lastConclusions: statements.slice(-CONCLUSIONS).map(({ answer }) => answer),
    title: shortened((commitment ?? longest)?.answer ?? '', TITLE_LENGTH),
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
