/*
 * Checks the phone app's settings without making a project. Most cases start from the example
 * environment with the test values laid over it, change one or two of them, and look at what
 * phoneProblem returns: undefined when nothing is wrong, otherwise a sentence naming the setting
 * or file at fault. The last two tests compare constants and settings with what others read:
 * Vite's build target, and the association files written for the web hosts.
 */
import { readFileSync } from 'node:fs';
import { PHONE_ENV } from '@testing/phoneEnv';
import { scratchFolder } from '@testing/scratchFolder';
import { loadEnv, resolveConfig } from 'vite';
import { expect, test } from 'vitest';
import { OLDEST_IOS } from './finishIos';
import { writeAssociations } from './links';
import { phoneProblem, phoneSettings } from './phoneSettings';

const example = { ...loadEnv('example', '.', ['VITE_', 'PHONE_']), ...PHONE_ENV };

test('the example names all that the phone app needs', () => {
  expect(phoneProblem(example)).toBeUndefined();
  // Loaded again without PHONE_ENV, because the merged object above would hold these names in any
  // case.
  expect(Object.keys(loadEnv('example', '.', ['VITE_', 'PHONE_']))).toEqual(
    expect.arrayContaining(Object.keys(PHONE_ENV)),
  );
});

test.each([
  ['PHONE_FACEBOOK_APP_ID', ''],
  ['VITE_APP_ID', 'velmo'],
  ['PHONE_SCHEME', 'velmo://'],
])('%s=%s is named as the problem', (name, value) => {
  expect(phoneProblem({ ...example, [name]: value })).toContain(name);
});

// The first two rows name a path that holds no such file. The last two keep the files but change
// what they must contain; Android's is named because it is compared first.
test.each([
  [{ PHONE_IOS_FIREBASE_FILE: 'lost.plist' }, 'lost.plist'],
  [{ PHONE_ANDROID_FIREBASE_FILE: 'testing' }, 'testing'],
  [{ VITE_APP_ID: 'com.example.other' }, PHONE_ENV.PHONE_ANDROID_FIREBASE_FILE],
  [{ VITE_FIREBASE_CONFIG: '{ projectId: "staging" }' }, PHONE_ENV.PHONE_ANDROID_FIREBASE_FILE],
])('with %o, the file of another app or project is refused', (settings, file) => {
  expect(phoneProblem({ ...example, ...settings })).toContain(`${file} is missing, or not the file`);
});

test('a provider that is not offered needs no settings', () => {
  const withoutIds = { ...example, PHONE_FACEBOOK_APP_ID: '', PHONE_FACEBOOK_CLIENT_TOKEN: '' };
  expect(phoneProblem({ ...withoutIds, VITE_SIGN_IN_PROVIDERS: 'google' })).toBeUndefined();
});

test('the bundle is built for the oldest iOS that takes the app', async () => {
  expect((await resolveConfig({}, 'build')).build.target).toContain(`ios${OLDEST_IOS}`);
});

test('a web host names the app for the path of its links, on both systems', () => {
  const folder = scratchFolder();
  // Without a team id or fingerprints the matching file would not be written at all. The space
  // after the comma must not end up in the second fingerprint.
  const own = { PHONE_APPLE_TEAM_ID: 'ABCDE12345', PHONE_ANDROID_FINGERPRINTS: 'AA:BB, CC:DD' };
  writeAssociations(folder, phoneSettings({ ...example, ...own }));
  const written = (name: string) => JSON.parse(readFileSync(`${folder}/.well-known/${name}`, 'utf8'));
  expect(written('apple-app-site-association').applinks.details).toEqual([
    { appIDs: ['ABCDE12345.ai.velmo.app'], components: [{ '/': '/open' }] },
  ]);
  expect(written('assetlinks.json')).toMatchObject([
    { target: { package_name: 'ai.velmo.app', sha256_cert_fingerprints: ['AA:BB', 'CC:DD'] } },
  ]);
});
