import { withoutSlips } from './words';

/** What comes before the verb, unless somebody else is meant: "She did not like it" says nothing of what was done. */
const BEGINS = '^((no|oh|well|sorry|and|because|then|i|it|\\w+ly|just|still) )*';
const UNDONE = new RegExp(
  `${BEGINS}(${[
    // "I could not believe it", "It did not go well"
    '(did|could|have|had) not\\b(?! (go|have gone|believe|expect|think|know|feel|enjoy|like|regret|mind|stop|help)\\b)',
    '(not|never|almost)( (yet|today|really|at all|this time))?$',
    'never (did|got|happened)\\b',
    '((have|had) )?(forgot|forgotten|skipped|missed it|failed|postponed|chickened|slipped|gave up|put (it|that) off)\\b',
    '((had|there was) )?no (time|chance|opportunity)\\b',
    'was (too (busy|tired|late|scared)|not (able|possible))\\b',
    '((will|have to|need to)( do (it|that))?|(maybe )?tomorrow)( tomorrow| later| maybe)?$',
    '(wanted|meant|tried|was going) to$',
    '(no|nope|nah)$',
  ].join('|')})`,
);
/** "I forgot at first, then did it before bed" */
const DONE = /^(yes|yep|yeah|yup|done)\b|\byes$|(?<!\b(almost|nearly|never|not) )\b(did it|i did)\b(?! not)/;

/** Whether an answer tells that something was not done. How it felt, or what others did, does not count. */
export function isUndone(text: string) {
  const clauses = text.split(/[.!?;,\n]|\bbut\b|\bso(?= (?:i|no)\b)/i).map(withoutSlips);
  return clauses.some((clause) => UNDONE.test(clause)) && !clauses.some((clause) => DONE.test(clause));
}
