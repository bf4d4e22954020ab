// Holds the app's imports against the order of its rooms, and all imports against circles.
import { readdirSync, readFileSync } from 'node:fs';
import { importCircles } from './importCircles';
import { importProblems } from './importProblems';

const sources = new Map(
  ['src', 'cloud', 'testing', 'e2e', 'bench', 'scripts', 'phone']
    .flatMap((folder) =>
      readdirSync(folder, { recursive: true, encoding: 'utf8' }).map(
        (file) => `${folder}/${file.replaceAll('\\', '/')}`,
      ),
    )
    .filter((file) => /\.tsx?$/.test(file) && !file.includes('/node_modules/'))
    .map((file) => [file, readFileSync(file, 'utf8')]),
);

// A test may set up its scene from any room.
const isOfTests = (file: string) => /\.(test|d)\.tsx?$|\/testing\//.test(file);
const misplaced = [...sources]
  .filter(([file]) => /^(src|cloud\/(agents|backend|core|local|seed))\//.test(file) && !isOfTests(file))
  .flatMap(([file, source]) => importProblems(file, source));

const problems = [
  ...importCircles(sources).map((circle) => `These files load each other: ${circle.join(' > ')}`),
  ...misplaced,
];

if (problems.length > 0) {
  console.error(problems.join('\n'));
  if (misplaced.length > 0) console.error('\nThe order of the rooms stands in scripts/rooms.ts.');
  process.exitCode = 1;
}
