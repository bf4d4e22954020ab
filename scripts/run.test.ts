import { spawnSync } from 'node:child_process';
import { expect, test } from 'vitest';

test.each([
  ['scripts/dev.ts', { PORT: 'eighty' }, 'PORT must be a number'],
  ['scripts/dev.ts', { PORT: '0', DATA_DIR: 'package.json/data' }, 'The data folder'],
  ['scripts/build.ts --mode example', { VITE_TERMS_URL: 'terms' }, 'VITE_TERMS_URL must be a web address'],
])(
  '%s with %o fails in one sentence',
  (command, env, sentence) => {
    const { status, stderr } = spawnSync(process.execPath, ['scripts/run.js', ...command.split(' ')], {
      env: { ...process.env, ...env },
      encoding: 'utf8',
    });
    expect(stderr.trim().split('\n')).toEqual([expect.stringContaining(sentence)]);
    expect(status).toBe(1);
  },
  90_000,
);
