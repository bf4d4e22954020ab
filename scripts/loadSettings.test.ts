/*
 * Runs loadSettings in a scratch folder on settings files written for the test.
 */
import { readFileSync, writeFileSync } from 'node:fs';
import { scratchFolder } from '@testing/scratchFolder';
import { expect, test } from 'vitest';
import { loadSettings } from './loadSettings';

test('a file that begins with a byte-order mark keeps its first setting', () => {
  // Read before chdir, because the path is relative to the project's root.
  const example = readFileSync('.env.example', 'utf8');
  process.chdir(scratchFolder());
  // loadSettings reads this file from the current folder, so it has to exist, even if empty.
  writeFileSync('.env.example', '');
  writeFileSync('.env.production', `\uFEFF${example}`);
  expect(loadSettings('production')).toHaveProperty('VITE_FIREBASE_CONFIG');
});
