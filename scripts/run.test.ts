/*
 * Starts the scripts as real child processes with bad settings, and expects each to exit with
 * status 1 after a single line on stderr.
 */
import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { text } from 'node:stream/consumers';
import { test } from 'vitest';

test.concurrent.for([
  ['scripts/dev.ts', { PORT: 'eighty' }, 'PORT must be a number'],
  ['scripts/dev.ts', { PORT: '0', DATA_DIR: 'package.json/data' }, 'The data folder'],
  ['scripts/build.ts --mode example', { VITE_TERMS_URL: 'terms' }, 'VITE_TERMS_URL must be a web address'],
] as const)('%s with %o fails in one sentence', async ([command, env, sentence], { expect }) => {
  const program = spawn(process.execPath, ['scripts/run.js', ...command.split(' ')], {
    env: { ...process.env, ...env },
    stdio: ['ignore', 'ignore', 'pipe'],
  });
  // Both waits start together: a pipe that nobody reads can fill up and block the child before it
  // exits.
  const [said, [status]] = await Promise.all([text(program.stderr), once(program, 'exit')]);
  expect(said.trim().split('\n')).toEqual([expect.stringContaining(sentence)]);
  expect(status).toBe(1);
});
