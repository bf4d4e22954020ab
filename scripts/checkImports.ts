// Holds the app's imports against the order of its rooms. A test may set up its scene from any room.
import { readdirSync, readFileSync } from 'node:fs';
import { importProblems } from './importProblems';

const problems = readdirSync('src', { recursive: true, encoding: 'utf8' })
  .map((file) => file.replaceAll('\\', '/'))
  .filter((file) => /\.tsx?$/.test(file) && !/\.(test|d)\.tsx?$/.test(file))
  .flatMap((file) => importProblems(file, readFileSync(`src/${file}`, 'utf8')));

if (problems.length > 0) {
  console.error([...problems, '', 'The order of the rooms stands in scripts/rooms.ts.'].join('\n'));
  process.exitCode = 1;
}
