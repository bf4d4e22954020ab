// Makes the phone app's projects for Android Studio and Xcode. The settings come from .env.<mode>; in the mode "demo"
// the app talks to a running local cloud.
import { rmSync } from 'node:fs';
import { parseArgs } from 'node:util';
import { StartupError } from '@cloud/local/StartupError';
import { buildApp } from '../scripts/buildApp';
import { loadSettings } from '../scripts/loadSettings';
import { makeProjects } from './makeProjects';
import { phoneProblem, phoneSettings } from './phoneSettings';

const { values } = parseArgs({
  options: {
    mode: { type: 'string', default: 'production' },
    /** The name of the folder in `dist`, which is made anew. */
    into: { type: 'string', default: 'phone' },
  },
});
const { mode } = values;
const folder = `dist/${values.into}`;
const isDemo = mode === 'demo';
const port = process.env.PORT || '5173';
if (isDemo) process.env.VITE_LOCAL_CLOUD = `http://localhost:${port}`;

const env = isDemo ? {} : loadSettings(mode);
const problem = isDemo ? undefined : phoneProblem(env);
if (problem) throw new StartupError(problem);

rmSync(folder, { recursive: true, force: true });
console.log('Building the app …');
await buildApp('phone', `${folder}/www`, mode);
console.log('Making the projects …');
await makeProjects(folder, phoneSettings(env), isDemo);

console.log(`
Open one of these, and press "Run":

  Android Studio   ${folder}/android
  Xcode            ${folder}/ios/App/App.xcodeproj
`);
if (isDemo) {
  console.log(`The app talks to the local cloud of "npm start". An Android phone reaches it after
"adb reverse tcp:${port} tcp:${port}", the iOS simulator at once.
`);
}
