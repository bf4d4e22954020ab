import { readFileSync } from 'node:fs';
import { parseEnv } from 'node:util';
import { StartupError } from '@cloud/local/StartupError';
import { loadEnv } from 'vite';
import { settingsProblem } from './settingsProblem';

/** A deployment's settings, from the environment and from .env.<mode>. */
export function loadSettings(mode: string): Record<string, string> {
  // Some editors begin a file with a byte-order mark, which becomes a part of the first setting's name.
  for (const [name, value] of Object.entries(loadEnv(mode, '.', '\uFEFF')))
    process.env[name.replace(/.*\W/s, '')] ??= value;
  const env = loadEnv(mode, '.', ['VITE_', 'PHONE_']);
  const example = mode === 'example' ? {} : parseEnv(readFileSync('.env.example', 'utf8'));
  const problem = settingsProblem(env, example);
  if (problem) throw new StartupError(problem);
  return env;
}
