/*
 * Tests importCircles on three made-up files: a loads b and c, b loads c, and only what c imports
 * varies, so that line alone decides whether a circle closes.
 */
import { expect, test } from 'vitest';
import { importCircles } from './importCircles';

const circlesWith = (wayBack: string) =>
  importCircles(
    new Map([
      ['src/a.tsx', "import { b } from '@cloud/b';\nimport { c } from './deep/c';"],
      ['cloud/b.ts', "import { c } from '@/deep/c';"],
      ['src/deep/c.ts', wayBack],
    ]),
  );

test.each([
  "import { a } from '../a';",
  "import {\n  type A,\n  a,\n} from '@/a';",
  "import type { B } from '@cloud/b';\nimport '../a';",
  "export { a } from '../a';",
])('%s closes a circle', (wayBack) => {
  // The shorter way a > c > a is not listed: c was already visited by way of b.
  expect(circlesWith(wayBack)).toEqual([['src/a.tsx', 'cloud/b.ts', 'src/deep/c.ts', 'src/a.tsx']]);
});

// A lazy import, an import of types alone, and a package whose name merely equals that of a file.
test.each([
  "const A = lazyDialog(() => import('../a'), 'A');",
  "import type { A } from '../a';",
  "import { a } from 'a';",
])('%s closes none', (wayBack) => {
  expect(circlesWith(wayBack)).toEqual([]);
});
