import { spawnSync } from 'node:child_process';
import { cpSync, readFileSync, writeFileSync } from 'node:fs';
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
  copySocialLogin(folder);
  for (const platform of ['android', 'ios']) runCapacitor(folder, `add ${platform}`);
  finishAndroid(`${folder}/android`, settings);
  finishIos(`${folder}/ios`, settings, isDemo);
  await drawPictures(`${folder}/android/app/src/main/res`);
  await drawPictures(`${folder}/ios/App/App/Assets.xcassets`);
}

/**
 * The plugin for Google and Facebook leaves out the packages of providers that are not offered. It notes that inside
 * itself, so the projects get a copy of their own. In its list it finds only the packages before a comma.
 */
function copySocialLogin(folder: string) {
  const plugin = 'node_modules/@capgo/capacitor-social-login';
  cpSync(plugin, `${folder}/${plugin}`, { recursive: true });
  const file = `${folder}/${plugin}/Package.swift`;
  writeFileSync(file, readFileSync(file, 'utf8').replace(/GoogleSignIn-iOS.*"\)+$/gm, '$&,'));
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
