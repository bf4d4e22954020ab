import { wordSet, wordsOf } from './words';

/** What befalls people, and what they feel. */
export const STATES = wordSet(`
  believe cry depend die dread fail fall feel forget hate hope hurt know lack lose love miss need regret seem struggle
  suffer survive understand want wish worry
`);

/** "I will", "Today I am going to", or a bare "Will" at the start; then what is resolved. */
const ANNOUNCES =
  /(?:\b(?:i|we) (?:(?!was|were)\w+ )?|^(?:(?:ok|okay|so|well|yes|then|today|tonight|tomorrow|just) )*)(?:will|shall|(?:(?:am|are) )?(?:not )?going to|promise(?: to)?|commit to) (.+)/;
const DOUBTS =
  /\b(says|thinks|reckons|believes|claims|insists|(he|she|they|people|boss|doctor|mum|dad) said|told (me|us)|heard|afraid|fear|scared|worr(ied|y)|hope|wish|bet|doubt|dread)\b|\b(when|whether|if|how|why|what|where) $/;
/** How one is can be chosen, but not whether one is late, 40 or sacked. */
const IS_CONDUCT =
  /^be (more|less|a (little|bit)|(?!old|ev|nev|und|ov)\w+er|home|there|on time|in bed|up|off|offline|kind|patient|honest|brave|calm|present|nice|gentle|quiet|polite|open|careful|mindful|grateful|friendly|fair|early|strict|good to)\b/;
const HAPPENS =
  /^(be|probably|maybe|always|turn \d+|have (to|no|been|time|a lot|lots|a (\w+ )?(day|night|week|time))|end up|get (ill|sick|fired|sacked|lost|old|older|nervous|angry|married)|make it( in| on| through| there|$)|see( how| what| if| it|$)|sleep (better|badly))\b/;
const NEVER_SUCCEEDS = /^never (be|get|find|finish|learn|have|make|manage|reach|change|see)\b/;
const SAYS_NOTHING =
  /^(do (it|that|so|this|something|anything|nothing|my best|the same)( again| tomorrow)?|(try|skip|pass|think|think about)( it| this| that)?|go)$/;

/** Whether somebody announces what is up to them: "I will call her" is, "I will fail" is not. Nothing without an announcement. */
export function announcesDeed(text: string): boolean | undefined {
  const plain = withoutSlips(text);
  const announced = plain.match(ANNOUNCES);
  return announced
    ? !DOUBTS.test(plain.slice(0, announced.index)) && isUpToThem(announced[1] ?? '')
    : undefined;
}

/** With the slips of quick typing mended: "ill call her", "gonna run". */
export const withoutSlips = (text: string) =>
  wordsOf(text)
    .join(' ')
    .replace(/\b(gonna|gunna)\b/g, 'going to')
    .replace(/\bwanna\b/g, 'want to')
    .replace(/\bwil\b/g, 'will')
    .replace(
      /(?<!\b(am|is|are|was|were|be|been|feel|feeling|felt|get|got|fell|very|so|too|really) )\bill (?!(again|all|and|at|but|for|from|in|since|today|with)\b)(?=\w)/g,
      'i will ',
    );

function isUpToThem(announced: string) {
  const deed = announced.replace(
    /^((not|just|really|also|all|only|soon|still|never|literally|actually|definitely|totally|finally) )+/,
    '',
  );
  if (IS_CONDUCT.test(deed)) return true;
  const [verb = ''] = deed.split(' ');
  return (
    ![HAPPENS, SAYS_NOTHING].some((pattern) => pattern.test(deed)) &&
    !STATES.has(verb) &&
    !NEVER_SUCCEEDS.test(announced)
  );
}
