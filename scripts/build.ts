// Builds the web app for a Firebase project. The settings come from the environment and from .env.<mode>.

import { parseArgs } from 'node:util';
import { writeAssociations } from '../phone/links';
import { phoneSettings } from '../phone/phoneSettings';
import { buildApp } from './buildApp';
import { loadSettings } from './loadSettings';

const OUT_DIR = 'dist/browser';

const { values } = parseArgs({ options: { mode: { type: 'string', default: 'production' } } });
const settings = phoneSettings(loadSettings(values.mode));
await buildApp('browser', OUT_DIR, values.mode);
writeAssociations(OUT_DIR, settings);
console.log(`The app is in ${OUT_DIR}.`);
