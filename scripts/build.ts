// Builds one flavour for a Firebase project. The settings come from the environment and from .env.<mode>.

import { readFileSync, rmSync } from 'node:fs';
import { parseArgs, parseEnv } from 'node:util';
import { StartupError } from '@cloud/local/StartupError';
import { build, loadEnv } from 'vite';
import { settingsProblem } from './settingsProblem';

const { positionals, values } = parseArgs({
  allowPositionals: true,
  options: { mode: { type: 'string', default: 'production' } },
});
const flavour = positionals[0] === 'phone' ? 'phone' : 'browser';
const outDir = `dist/${flavour}`;

const example = values.mode === 'example' ? {} : parseEnv(readFileSync('.env.example', 'utf8'));
const problem = settingsProblem(loadEnv(values.mode, '.'), example);
if (problem) throw new StartupError(problem);

process.env.DEVICE_PLATFORM = flavour === 'browser' ? 'BROWSER' : '';
await build({ mode: values.mode, logLevel: 'warn', build: { outDir } });
// Phones get their pushes through the shell.
if (flavour === 'phone') rmSync(`${outDir}/firebase-messaging-sw.js`);
console.log(`The ${flavour} flavour is in ${outDir}.`);
