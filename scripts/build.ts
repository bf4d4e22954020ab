// Builds the web app for a Firebase project. The settings come from the environment and from .env.<mode>.

import { parseArgs } from 'node:util';
import { StartupError } from '@cloud/local/StartupError';
import { loadEnv } from 'vite';
import { writeAssociations } from '../phone/links';
import { phoneSettings } from '../phone/phoneSettings';
import { buildApp } from './buildApp';
import { settingsProblem } from './settingsProblem';

const OUT_DIR = 'dist/browser';

const { values } = parseArgs({ options: { mode: { type: 'string', default: 'production' } } });
const env = loadEnv(values.mode, '.', ['VITE_', 'PHONE_']);
const problem = settingsProblem(env);
if (problem) throw new StartupError(problem);

await buildApp('browser', OUT_DIR, values.mode);
writeAssociations(OUT_DIR, phoneSettings(env));
console.log(`The app is in ${OUT_DIR}.`);
