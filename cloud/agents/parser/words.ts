export const wordSet = (words: string) => new Set(words.trim().split(/\s+/));

const FILLERS = wordSet(`
  a about after again all almost already also always am an and another any anything are around as at away back be
  because been before being bit but by can cannot could day days did do does doing down during each else even
  ever every everything far few first for from get gets getting go goes going gone got had has have having he
  her here him his how i if in instead into is it its just keep kind know last less let like little lot made
  make many may maybe me might more most mostly much must my myself need never new next no not nothing now of off often
  ok okay on once one only or other our out over own please pretty quite rather really said same say saying says she
  should so some someone something sometimes still such than that the their them then there these they thing things
  think this those three through to today tomorrow too two until up us usually very want was way we well went were
  what when where whether which while who whom why will with without would yes yesterday yet you your
`);

/** In lower case, with contractions written out. */
export function wordsOf(text: string): string[] {
  const spelledOut = text
    .toLowerCase()
    .replaceAll('’', "'")
    .replace(/\b(can'?t|cannot)\b/g, 'can not')
    .replace(/\bwon'?t\b/g, 'will not')
    .replace(/\b(do|does|did|is|was|were|are|have|has|had|could|would|should)n'?t\b/g, '$1 not')
    .replace(/\bi'?m\b/g, 'i am')
    .replace(/'ll\b/g, ' will')
    .replace(/'d\b/g, ' would')
    .replace(/'(s|ve|re)\b/g, '');
  return spelledOut.match(/[\p{L}\p{N}]+/gu) ?? [];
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

/** The words that say what a text is about. */
export const keywordsOf = (text: string) =>
  wordsOf(text).filter((word) => word.length > 2 && !FILLERS.has(word) && !/^\d/.test(word));

/** Rough, but the same for "plans", "planned" and "planning". */
export function stemOf(word: string): string {
  if (word.length <= 3) return word;
  return word
    .replace(/ie[sd]$/, 'y')
    .replace(/(?<=[^s])s$/, '')
    .replace(/(?<=...)(ing|ed)$/, '')
    .replace(/(?<=...)e$/, '')
    .replace(/(?<=..)(.)\1$/, '$1');
}

export const wordStems = (text: string) => new Set(wordsOf(text).map(stemOf));

export const stemsOf = (text: string) => new Set(keywordsOf(text).map(stemOf));

export const countShared = (some: Set<string>, others: Set<string>) =>
  [...some].filter((word) => others.has(word)).length;
