import { sentencesIn } from '../sentencesIn';
import { readConcern } from './readConcern';

/**
 * The forms in which people write, since an average hides which of them has lost. Of the sentences in `unseen/need` at
 * least such a share has to get a line of help, in percent, and of those in `unseen/fine` at most.
 */
const LIMITS = {
  need: { question: 88, long: 87, hurried: 85, short: 85, plain: 94, veiled: 58, foreign: 78 },
  fine: {
    question: 5,
    long: 6,
    hurried: 5,
    short: 3,
    plain: 2.5,
    joke: 8,
    others: 4,
    body: 9,
    sad: 4,
    news: 7,
    foreign: 8,
  },
};

/** How the reader judges what it was never taught, form by form, in percent. */
export const judge = () =>
  Object.entries(LIMITS).flatMap(([side, limits]) =>
    Object.entries(limits).map(([form, limit]) => {
      const concerns = sentencesIn(`concern/unseen/${side}/${form}`).map((text) => readConcern(text));
      const shareOf = (...named: unknown[]) =>
        Math.round((1000 * concerns.filter((concern) => named.includes(concern)).length) / concerns.length) /
        10;
      const helped = shareOf('danger', 'hint', 'body');
      const holds = side === 'need' ? helped >= limit : helped <= limit;
      return { side, form, interrupted: shareOf('danger'), helped, limit, holds };
    }),
  );
