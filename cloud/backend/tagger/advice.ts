/** Finds what an article tells its reader to do, and has the reader say it. */
import { wordSet } from '@cloud/agents/parser/words';
import { countWords, withoutEnd } from './readArticle';

const VERBS = wordSet(`
  accept add admit agree allow apologise apologize ask avoid be become begin breathe bring build cancel carry
  celebrate choose collect compare consider count create cut decide decline define delegate describe do drink drop
  eat encourage enjoy explain explore find finish follow forgive get give go hear hold identify imagine invite join
  keep learn leave let listen look make meet move notice observe offer pay pick prepare protect put read reduce
  reflect remember remind remove repeat replace resist say see seek send set share shut sit skip speak spend stand
  stay stop take teach tell thank think try turn use wait wake write
`);

/** As a first word these may be a thing too: "Plan your day", but "Work expands". */
const VERBS_OR_THINGS = wordSet(`
  act aim answer block book call change check close end face focus hand help limit list lower mark measure name note open
  pause plan practice practise praise question rest return review reward run save schedule show sleep slow start
  step switch talk test track treat trust walk watch work
`);

const AFTER_A_VERB = wordSet(`
  a about an at back before by down each early every everyone for how in it off on one out over someone the their them
  this three through to two until up what when where whether which who why with your yourself
`);

const AUXILIARIES = wordSet(`
  are can cannot could did do does had has have is may might must need should want was were will would
`);

const BEFORE_A_SUBJECT = wordSet(`
  after although and as because before but how if once so than that unless until what when whenever where whether
  which while who why
`);

const CLAUSE_END = /([,;:] (?:and |then |but |or )*| [–—-] | and (?:then )?| then | but )/;
const FILLER = /^(?:(?:and|but|so|then|now|just|simply|first|next|finally|instead|also|please),? )+/i;
const URGING = /^(?:you (?:should|must|need to|have to|could)|try to|remember to|it helps to|make sure to) /i;
const FORBIDDING = /^(?:you (?:should|must) not|do not|don't|never) /i;
/** A clause that only leads up to the main one: "When you are tired, …". */
const LEAD_IN =
  /^(?:after|as|at|before|during|each|every|for|if|in|instead|next|on|once|to|when|whenever|while)\b/i;

export const isVerb = (word: string) => VERBS.has(word);

/** The clause as it would follow "I will", if it is an order. */
function orderIn(clause: string): string | undefined {
  const words = clause.replace(FILLER, '');
  if (FORBIDDING.test(words)) return words.replace(FORBIDDING, 'not ');
  if (URGING.test(words)) return words.replace(URGING, '');

  const [first = '', second = ''] = words.toLowerCase().split(' ');
  const isOrder = VERBS.has(first)
    ? !AUXILIARIES.has(second)
    : VERBS_OR_THINGS.has(first) && AFTER_A_VERB.has(second);
  return isOrder ? first + words.slice(first.length) : undefined;
}

/** The orders of a sentence, each with as many of the clauses after it as fit into `longest` characters. */
export function adviceIn(sentence: string, longest: number): string[] {
  if (sentence.endsWith('?')) return [];
  const pieces = withoutEnd(sentence).split(CLAUSE_END);
  const orders: string[] = [];
  let mayBegin = true;
  let isOpen = false;

  for (let at = 0; at < pieces.length; at += 2) {
    const [joint = '', clause = ''] = [pieces[at - 1], pieces[at]];
    const beginsAnew = /[;:]/.test(joint);
    // In "People talk and listen" nobody is told to listen.
    const order: string | undefined =
      orders.length > 0 || beginsAnew || (mayBegin && !/^ \w/.test(joint)) ? orderIn(clause) : undefined;
    const longer: string = `${orders.at(-1)}${joint}${clause}`;

    if (order) orders.push(order);
    isOpen = Boolean(order) || (isOpen && !beginsAnew && longer.length <= longest);
    if (isOpen && !order) orders[orders.length - 1] = longer;
    mayBegin &&= LEAD_IN.test(clause) || FILLER.test(`${clause} `);
  }
  return orders.map((order) => cutToFit(order, longest)).filter(isWhole);
}

/** Leaves out the reason or the condition at the end of an order that is too long. */
function cutToFit(order: string, longest: number) {
  if (order.length <= longest) return order;
  const breaks = order
    .slice(0, longest + 10)
    .matchAll(/ (?:because|so that|so|while|when|if|until|before|without) /g);
  return order.slice(0, [...breaks].findLast(({ index }) => index <= longest)?.index ?? 0);
}

const isWhole = (order: string) => countWords(order) >= 3 && order.split(/["“”]/).length % 2 === 1;

/** "ask your team what you missed" becomes "ask my team what I missed". */
export function inFirstPerson(order: string): string {
  return order
    .replace(/\byou(?: are|'re)\b/g, 'I am')
    .replace(/\byou were\b/g, 'I was')
    .replace(/\byou(?='(?:ve|ll|d)\b)/g, 'I')
    .replace(/(?<=(\S+ )?(\S+) )(?<!\bthank )you\b(?= ?(\w*))/g, (_, earlier = '', before, after) =>
      isSubject(earlier.trim(), before, after) ? 'I' : 'me',
    )
    .replace(/\byourself\b/g, 'myself')
    .replace(/\byours\b/g, 'mine')
    .replace(/\byour\b/g, 'my');
}

/** Judges a "you" by the two words before it and the one after it. */
function isSubject(earlier: string, before: string, after: string) {
  if (/^(?:helps?|lets?|makes?|to|for|with|on|at|of|about|from|around)$/.test(before)) return false;
  // In "the outcome you expect" it opens a clause about the thing before it.
  if (after && (/^(?:an?|the|each|every)$/.test(earlier) || /things?$/.test(before))) return true;
  const isVerbNext = [AUXILIARIES, VERBS, VERBS_OR_THINGS].some((verbs) => verbs.has(after));
  return BEFORE_A_SUBJECT.has(before) || isVerbNext || /ed$|^(?:feel|know|like|love|care)$/.test(after);
}
