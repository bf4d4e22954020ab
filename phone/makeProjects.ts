import { spawnSync } from 'node:child_process';
import { readFileSync, writeFileSync } from 'node:fs';
import { resolve } from 'node:path';
import { StartupError } from '@cloud/local/StartupError';
import { capacitorConfig } from './capacitorConfig';
import { drawPictures } from './drawPictures';
import { finishAndroid } from './finishAndroid';
import { finishIos } from './finishIos';
import type { PhoneSettings } from './phoneSettings';

/** Makes both native projects from Capacitor's templates, in the folder whose "www" holds the bundle. */
export async function makeProjects(folder: string, settings: PhoneSettings, isDemo: boolean): Promise<void> {
  // Capacitor takes the plugins from the dependencies.
  const { dependencies } = JSON.parse(readFileSync('package.json', 'utf8'));
  writeFileSync(`${folder}/package.json`, JSON.stringify({ dependencies }));
  writeFileSync(`${folder}/capacitor.config.json`, JSON.stringify(capacitorConfig(settings, isDemo)));
  completeList();
  for (const platform of ['android', 'ios']) runCapacitor(folder, `add ${platform}`);
  finishAndroid(`${folder}/android`, settings);
  finishIos(`${folder}/ios`, settings, isDemo);
  await drawPictures(`${folder}/android/app/src/main/res`);
  await drawPictures(`${folder}/ios/App/App/Assets.xcassets`);
}

/** The plugin takes out the packages of providers that are not offered, but finds only those before a comma. */
function completeList() {
  const file = 'node_modules/@capgo/capacitor-social-login/Package.swift';
  const list = readFileSync(file, 'utf8');
  const complete = list.replace(/GoogleSignIn-iOS.*"\)+$/gm, '$&,');
  if (complete !== list) writeFileSync(file, complete);
}

/** Capacitor's tool needs a newer Node.js than the rest of the project. Where there is none, npm fetches it. */
function runCapacitor(folder: string, command: string) {
  const isNewEnough = Number(process.versions.node.split('.')[0]) >= 22;
  const node = isNewEnough ? `"${process.execPath}"` : 'npx --yes --package=node@22 node';
  const tool = resolve('node_modules/@capacitor/cli/bin/capacitor');
  const { status, stdout, stderr } = spawnSync(`${node} "${tool}" ${command}`, {
    cwd: folder,
    shell: true,
    encoding: 'utf8',
  });
  if (status === 0) return;
  console.error(stdout, stderr);
  throw new StartupError(`Capacitor could not "${command}". Above it says why.`);
}
