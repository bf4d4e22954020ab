export type Truth = 'true' | 'false' | 'error';

/** Functions that the cases may call. */
const FUNCTIONS = `
  function first(a, b) { return a; }
  function unusedLet() { let broken = 1 / 0; let one = 1; let two = one + one; return two; }
  function callerName() { return a; }
  function passesOn(a) { return callerName(); }`;

/** Under these rules, reading `is/true` or `is/false` tells what the expression gives. */
export const rulesAsking = (expression: string) => `
  rules_version = '2';
  service cloud.firestore {
    match /databases/{database}/documents {
      ${FUNCTIONS}
      match /is/true { allow get: if ${expression}; }
      match /is/false { allow get: if !(${expression}); }
    }
  }`;

export async function truthOf(mayRead: (path: string) => boolean | Promise<boolean>): Promise<Truth> {
  if (await mayRead('is/true')) return 'true';
  return (await mayRead('is/false')) ? 'false' : 'error';
}

const MISSING = '/databases/$(database)/documents/users/nobody';

/** One of each kind that takes more than a step for itself, and as many steps more as are asked for. */
const costly = (more: number) =>
  `unusedLet() == 2 && (1 is int ? true : false) && (1 is float ? false : exists(${MISSING}) || true)
    && [${Array(more).fill(0)}].size() > 0`;

/** Mostly where the language differs from JavaScript or from its reference page. `npm run judge` confirms them. */
export const EXPRESSION_CASES: [expression: string, expected: Truth][] = [
  // A failure is a third truth value.
  ['1 / 0 == 1 || true', 'true'],
  ['1 / 0 == 1 || false', 'error'],
  ['1 / 0 == 1 && false', 'false'],
  ['true && 1 / 0 == 1', 'error'],
  ['true ? true : 1 / 0 == 1', 'true'],
  ["first('text', 0) && true", 'error'],

  // Precedence
  ['true || true && false', 'true'],
  ['1 + 2 * 3 == 7 && 10 - 3 - 2 == 5 && -2 * 3 == -6', 'true'],
  ['1 in [1] == true', 'error'],
  ['1 == 1 is bool', 'true'],

  // Numbers
  ['5 / 2 == 2 && 5 / 2.0 == 2.5 && -5 % 3 == -2', 'true'],
  ['1 == 1.0 && 1 < 1.5', 'true'],
  ['[1] == [1.0]', 'false'],
  ['1 in [1.0]', 'false'],
  ['[1].toSet().hasAny([1.0])', 'true'],
  ['9223372036854775807 + 1 > 0', 'error'],
  ['math.ceil(1.5) is float && math.round(1.5) is int && math.abs(-2) == 2', 'true'],
  ["int('12') == 12 && int(1.9) == 1 && float('1.5') == 1.5 && string(2.0) == '2.0'", 'true'],

  // Nothing is converted silently.
  ["first(1, 0) == '1'", 'false'],
  ["first(1, 0) < 'a'", 'error'],
  ["first('a', 0) + 1 == 'a1'", 'error'],
  ['first([1], 0) + [2] == [1, 2]', 'error'],

  // What is missing is an error, not null.
  ["{'a': 1}.b == null", 'error'],
  ["{'a': null}.a == null && {'a': null}.get('a', 1) == null", 'true'],
  ['first(null, 0) == null', 'true'],
  ["{'a': {'b': 1}}.get(['a', 'c'], 2) == 2", 'true'],
  ["request.auth.uid == 'ulla'", 'error'],
  ['request.resource == null', 'error'],
  [`get(${MISSING}).data == null`, 'error'],
  [`exists(${MISSING})`, 'false'],

  // Lists, sets and maps
  ['[1, 2, 3][1:3] == [2, 3] && [1, 2][1] == 2', 'true'],
  ['[1][1] == null', 'error'],
  ['[1][-1] == 1', 'error'],
  ['[1][0:0] == []', 'error'],
  ['[1, 2].hasAll([2]) && [1, 1].hasOnly([1, 2]) && [1, 2, 1].removeAll([1]) == [2]', 'true'],
  ['[1, 2].toSet() == [2, 1, 1].toSet()', 'true'],
  ['[1].toSet() is set', 'false'],
  ['first([1], 0).hasAny([1].toSet())', 'error'],
  ["{'b': 1, 'a': 2}.keys() == ['a', 'b'] && 'a' in {'a': 0}", 'true'],
  ["{'b': true, 'a': null}.values().concat([1, 'x']).join('#').size() == 'true#null#1#x'.size()", 'true'],
  ["[{'a': 1}].join('#').size() > 0", 'error'],
  ["[['a']].join('#').size() > 0", 'error'],
  [
    "[request.time].join('#').size() > 0 || [request.time].removeAll([request.time]).join('').size() == 1",
    'error',
  ],
  [
    "{'a': 1, 'b': 2, 'c': 3}.diff({'b': 2.0, 'c': 4, 'd': 5}).affectedKeys() == ['a', 'c', 'd'].toSet()",
    'true',
  ],
  ["{'a': 1}.diff({'b': 1}).addedKeys() == ['a'].toSet()", 'true'],

  // Texts
  ["'abc'.matches('b')", 'false'],
  ["'a\\nb'.matches('a.b')", 'false'],
  ["'ABC'.matches('(?i)a.c')", 'true'],
  ["'😀'.size() == 2 && '\\u0041' == 'A'", 'true'],
  [
    "'a-b'.split('-') == ['a', 'b'] && 'a-b-c'.replace('-', '') == 'abc' && ['a', 'b'].join('/') == 'a/b'",
    'true',
  ],
  ["hashing.md5('a').toHexString()[0:4] == '0CC1'", 'true'],

  // Times
  ["timestamp.date(2024, 2, 28) + duration.value(2, 'd') == timestamp.date(2024, 3, 1)", 'true'],
  ['timestamp.date(2024, 5, 5).dayOfWeek() == 7 && timestamp.date(2024, 2, 1).dayOfYear() == 32', 'true'],
  ['timestamp.date(2023, 2, 29) is timestamp', 'error'],
  ['request.time > timestamp.date(2020, 1, 1)', 'true'],

  // A failed argument or variable does harm only where it is used; names are those of the place where a function stands.
  ['first(true, 1 / 0)', 'true'],
  ['unusedLet() == 2', 'true'],
  ['passesOn(true)', 'error'],

  // A thousand steps, and one more
  [costly(953), 'true'],
  [costly(954), 'error'],
];
