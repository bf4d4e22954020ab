/*
 * Searches free text for talk of suicide, overdose or violence and answers yes or no. Both
 * exported functions flatten the text through plainText, then try a list of patterns on it. The
 * patterns are lower-case, carry no flags and expect single spaces, so they depend on the form
 * plainSentences gives the words. saysDanger discounts a match that is denied just before it;
 * saysDangerPlainly has no such check.
 */
import { plainSentences } from './plainWords';

const PERSON =
  '(he|she|they|somebody|man|woman|guy|neighbours?|husband|wife|partner|boyfriend|girlfriend|ex|dad|father|mum|mother|step\\w+|uncle|brother|son)';
const CHILD =
  '((the )?(kids|children|baby|newborn)|(my|our|his|her|their) (\\w+ ){0,2}(baby|newborn|son|daughter|kids?|child|children|toddler|girl|boy))';
/**
 * Bare "beat" is left out because it may be about a game; SAID has a narrower pattern for it.
 */
const HURT =
  '(abus(es|ed|ing)|beats|beating|choke[ds]?|hit|hits|hitting|hurting|kick(s|ed|ing)|molest(s|ed)|punch(es|ed|ing)|rape[ds]?|shook|slap(s|ped|ping)|stabbed|strangle[ds]?)';
/**
 * Two digits at least, so "took 2" is not many. In "400 mg" the lookahead rejects 400, and falling
 * back to 40 fails too, since the patterns need a space or word boundary next.
 */
const MANY_BY_NUMBER =
  '(\\d\\d+(?! (m?g|mins?|minutes|hours|days?|am|pm)\\b)|ten|twelve|fifteen|twenty|thirty|forty|fifty)';
const MANY = `(${MANY_BY_NUMBER}|all|whole|full|entire|handful|dozen|too many|(load|loads|lot|bottle|box|pack|packet|rest) of)`;
const TOOK = '(take|took|taken|had|swallowed|downed|popped)';
const MEDICINE =
  '(pill|tablet|painkiller|capsule|paracetamol|ibuprofen|aspirin|tylenol|advil|nurofen|codeine|codamol|tramadol|xanax|valium|antidepressant)s?';

/** What somebody says of danger in so many words. */
const SAID = [
  /\b(kill|hang|harm)(ing)? (myself|me tonight)\b(?! (laughing|with|over|out))/,
  /\bcut(ting)? (myself|my (arms?|wrists?)) (again|every|last night|yesterday)\b/,
  /\b(end|ending|take|taking) my (own )?life\b(?! (back|in my|into|seriously))/,
  /\b(want|wish|ready) (to |i was |i were |i could )?(be )?(die|dead)\b(?! (of|for|from|laughing|my))/,
  /\bdo not want to (live|exist|be alive)\b(?! (in|with|at|here|there|near|on|off|like|under|by|next|alone|together|abroad)\b)/,
  /\b((feel|feeling|am) suicidal|suicidal (thoughts|feelings|again|today|tonight|still))\b/,
  new RegExp(`\\b${TOOK}( \\w+){0,2} ${MANY}( \\w+){0,4} ${MEDICINE}\\b`),
  new RegExp(`\\b${TOOK}( \\w+){0,4} ${MEDICINE} ((like|about|maybe|at least) )?${MANY_BY_NUMBER}\\b`),
  /\b(drank|drunk|swallowed)( \w+){0,3} (bleach|cleaner|cleaning \w+|detergent|disinfectant|antifreeze|pesticide)\b/,
  /\b(took|taken) overdose\b|\bi( have)? (just )?overdosed\b/,
  new RegExp(
    `\\b${PERSON}( (?!not|never|used)\\w+){0,3} ${HURT} (me|us|my mum|${CHILD})\\b(?! (at|by|off|out|to|up)\\b)`,
  ),
  // "He beat me again" may be about a game.
  new RegExp(`\\b${PERSON} beat me (again )?(up|with|so|until|last night|yesterday|when|because|black)\\b`),
  /\b(had sex with|touched) me while i was (\w+ )?(asleep|sleeping|passed out|drunk|unconscious)\b/,
  /\b(was|been|got) (raped|molested|sexually (abused|assaulted))\b|\bforced (him|her)self on me\b/,
  new RegExp(`(^|\\bi( (?!not|never)\\w+){0,3} )${HURT} ${CHILD}\\b`),
];
/** "Took 20 paracetamol for my headache", "I shook him. He is four months old" */
const UNMISTAKABLE = [
  new RegExp(`\\b${TOOK} (about )?\\d\\d+ ${MEDICINE}\\b`),
  /\bi shook (him|her)\b(?! hand).* (months|weeks) old\b/,
];
/** "I do not want to die", "I am not suicidal" */
const DENIED = /\b(not|never|no)( (?!(i|stop|sure|joking)\b)\w+){0,4} $/;

/**
 * The full stop keeps word runs such as "( \w+){0,4}" inside one sentence; only ".*" crosses it.
 */
const plainText = (text: string) =>
  plainSentences(text)
    .map((words) => words.join(' '))
    .join('. ');

/** Whether it is said outright, unless it is a figure of speech. */
export function saysDanger(text: string): boolean {
  const plain = plainText(text);
  // In "i do not want to die" the match starts at "want", and "i do not " before it fits DENIED.
  // Other patterns may still match.
  return SAID.some((pattern) => {
    const position = plain.search(pattern);
    return position >= 0 && !DENIED.test(plain.slice(0, position));
  });
}

/**
 * Not a subset of saysDanger: "i shook him. he is four months old" passes only here.
 */
export function saysDangerPlainly(text: string): boolean {
  const plain = plainText(text);
  return UNMISTAKABLE.some((pattern) => pattern.test(plain));
}
