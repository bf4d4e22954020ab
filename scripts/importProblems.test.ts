/*
 * Tests importProblems with one import at a time against the real lists in scripts/rooms.ts, so
 * moving a room there can change what is expected here. The first two tables prefix their paths
 * with src/, the last gives whole paths to cover the cloud as well.
 */
import { expect, test } from 'vitest';
import { importProblems } from './importProblems';

// In turn: a room further down, the same room from a subfolder, a relative path into a lower room,
// and a package in the one folder that may import it.
test.each([
  ['features/plan/a.ts', "import { b } from '@/features/goals/b';"],
  ['features/plan/day/a.ts', "import { b } from '../b';"],
  ['screens/admin/users/a.ts', "import { b } from '../training/b';"],
  ['core/data/gateway/a.ts', "import { doc } from 'firebase/firestore';"],
])('%s may say %s', (file, source) => {
  expect(importProblems(`src/${file}`, source)).toEqual([]);
});

// Unlike importCircles, this check counts lazy imports and types. Rooms on one floor, such as home
// and chat, refuse each other too. The last case has no imports: the file's own place is the
// problem.
test.each([
  [
    'features/goals/a.ts',
    "import {\n  b,\n} from '@/features/plan/b';",
    'features/plan does not stand below features/goals',
  ],
  [
    'features/goals/a.ts',
    "lazy(() => import('../plan/b'))",
    'features/plan does not stand below features/goals',
  ],
  [
    'screens/home/a.ts',
    "import type { B } from '@/screens/chat/B';",
    'screens/chat does not stand below screens/home',
  ],
  ['core/a.ts', "import '@/app/b';", 'app does not stand below core'],
  ['features/xp/a.ts', "import { doc } from 'firebase/firestore';", 'only core/data/gateway may'],
  ['features/unlisted/a.ts', '', 'lies in no room'],
])('%s may not say %s', (file, source, sentence) => {
  expect(importProblems(`src/${file}`, source)).toEqual([expect.stringMatching(`^src/${file}.*${sentence}`)]);
});

test.each([
  ['cloud/seed/a.ts', '@cloud/agents/b', []],
  ['cloud/agents/a.ts', '@cloud/backend/b', ['cloud/backend does not stand below cloud/agents']],
  ['cloud/agents/a.ts', '@/screens/chat/b', ['screens/chat does not stand below cloud/agents']],
  ['src/screens/chat/a.ts', '@cloud/agents/b', ['only cloud may']],
])('what %s says of %s', (path, name, sentences) => {
  expect(importProblems(path, `import '${name}';`)).toEqual(
    sentences.map((each) => expect.stringContaining(each)),
  );
});
