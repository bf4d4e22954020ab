import { appendFileSync, readFileSync, statSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { scratchFolder } from '@testing/scratchFolder';
import { expect, onTestFinished, test } from 'vitest';
import { StartupError } from '../StartupError';
import { AppendLog } from './AppendLog';

function open(file: string) {
  const state = new Map<string, string>();
  const log = new AppendLog<[string, string]>(file, {
    replay: (entry) => state.set(...entry),
    snapshot: () => [...state],
  });
  onTestFinished(() => log.close());
  return {
    read: () => Object.fromEntries(state),
    set(key: string, value: string) {
      log.append([[key, value]]);
      state.set(key, value);
    },
    close: () => log.close(),
  };
}

/** Two entries from a compaction and one appended after it. */
function savedFile() {
  const file = join(scratchFolder(), 'data/test.log');
  for (const keys of [['a', 'b'], ['c']]) {
    const log = open(file);
    for (const key of keys) log.set(key, `${key}é`);
    log.close();
  }
  return file;
}

test('a torn last line is dropped, and what comes after it is kept', () => {
  const file = savedFile();
  appendFileSync(file, '0123abcd ["d","half of a long va');
  const log = open(file);
  log.set('e', 'e');
  log.close();
  expect(open(file).read()).toEqual({ a: 'aé', b: 'bé', c: 'cé', e: 'e' });
});

test.each<[string, (text: string) => string]>([
  ['one changed letter', (text) => text.replace('bé', 'xé')],
  ['a changed letter in the last line', (text) => text.replace('cé', 'xé')],
  ['a lost end', (text) => text.slice(0, text.indexOf('bé'))],
  ['a lost beginning', (text) => text.slice(text.indexOf('\n') + 1)],
  ['foreign content', () => 'not a log'],
  ['no content', () => ''],
])('a file with %s is refused and kept', (_name, damage) => {
  const file = savedFile();
  const damaged = damage(readFileSync(file, 'utf8'));
  writeFileSync(file, damaged);
  expect(() => open(file)).toThrow(StartupError);
  expect(() => open(file)).toThrow(`The data file ${file} is damaged`);
  expect(readFileSync(file, 'utf8')).toBe(damaged);
});

test('the file grows with the state, not with its history', () => {
  const file = savedFile();
  const log = open(file);
  for (let round = 0; round < 1000; round++) log.set('a', String(round).padEnd(10_000));
  log.close();
  expect(statSync(file).size).toBeLessThan(1_100_000);
  expect(open(file).read()).toEqual({ a: '999'.padEnd(10_000), b: 'bé', c: 'cé' });
});

test('a folder that cannot be written is refused in a sentence', () => {
  expect(() => open(join(savedFile(), 'below-a-file/test.log'))).toThrow(
    /^The data folder .* can't be written/,
  );
});
