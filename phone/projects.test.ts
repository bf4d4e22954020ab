// @vitest-environment jsdom
import { spawnSync } from 'node:child_process';
import { mkdirSync, readdirSync, readFileSync, realpathSync, rmSync, writeFileSync } from 'node:fs';
import { PHONE_ENV } from '@testing/phoneEnv';
import { parse } from 'plist';
import { loadEnv } from 'vite';
import { beforeAll, describe, expect, test } from 'vitest';
import xcode from 'xcode';
import { version } from '../package.json';
import { makeProjects } from './makeProjects';
import { phoneSettings } from './phoneSettings';

/**
 * Must agree with "--into phoneTest" below, to which main.ts adds "dist/".
 */
const FOLDER = 'dist/phoneTest';
const ANDROID = `${FOLDER}/android/app/src/main`;
const IOS = `${FOLDER}/ios/App`;

const read = (file: string) => readFileSync(file, 'utf8');
const filesBelow = (folder: string) =>
  readdirSync(folder, { recursive: true, withFileTypes: true })
    .filter((entry) => entry.isFile())
    .map(({ parentPath, name }) => `${parentPath}/${name}`);
/**
 * Broken XML does not throw here; the parser returns a document with a "parsererror" element,
 * which the Android test looks for.
 */
const xml = (file: string) => new DOMParser().parseFromString(read(file), 'text/xml');
/**
 * Returns the first group of each match, so a pattern needs one group, and the "g" flag, without
 * which matchAll throws.
 */
const matches = (text: string, pattern: RegExp) => [...text.matchAll(pattern)].map(([, found = '']) => found);

/** Every package that the app asks for on a phone. */
const PLUGINS = [
  ...new Set(
    filesBelow('src/core/platform').flatMap((file) =>
      file.includes('.test.') ? [] : matches(read(file), /import\('(@?cap[^']+)'\)/g),
    ),
  ),
].filter((name) => name !== '@capacitor/core');

// Calls makeProjects directly, with a one-line page in "www", so no bundle has to be built first.
test('the projects of an app without Google and Facebook hold no trace of their sign-ins', async () => {
  const folder = 'dist/phoneTestAlone';
  rmSync(folder, { recursive: true, force: true });
  mkdirSync(`${folder}/www`, { recursive: true });
  writeFileSync(`${folder}/www/index.html`, '<head></head>');
  // The providers come last in the spread, so they win over both the example and PHONE_ENV.
  const env = { ...loadEnv('example', '.', ['VITE_', 'PHONE_']), ...PHONE_ENV, VITE_SIGN_IN_PROVIDERS: '' };
  await makeProjects(folder, phoneSettings(env), false);

  const files = [...filesBelow(`${folder}/android`), ...filesBelow(`${folder}/ios`)];
  const texts = files.filter((file) => !file.endsWith('/capacitor.config.json')).map(read);
  const plugin = `${folder}/node_modules/@capgo/capacitor-social-login`;
  // Blanks the lines that are only a comment, so a package that is commented out does not count as
  // a trace.
  const packages = read(`${plugin}/Package.swift`).replace(/^ *\/\/.*$/gm, '');
  // The ".*" on both sides takes in the whole line, so a line gives at most one entry, the word in
  // the group. "fb12345" is the return scheme made from the Facebook app id.
  const traces = /.*(facebook|fbsdk|fb12345|GoogleSignIn|GIDSignIn|googleusercontent).*/gi;
  expect(matches([...texts, packages].join('\n'), traces)).toEqual([]);
  expect(read(`${plugin}/android/gradle.properties`)).not.toContain('include=true');
});

describe('with both', () => {
  // Runs main.ts once in a process of its own; the tests below only read what it leaves in FOLDER.
  // Ten minutes replace the short default limit for hooks, as this builds the bundle and both
  // projects.
  beforeAll(() => {
    const command = ['scripts/run.js', 'phone/main.ts', '--mode', 'example', '--into', 'phoneTest'];
    const { status, stderr } = spawnSync(process.execPath, command, {
      env: { ...process.env, ...PHONE_ENV },
      encoding: 'utf8',
    });
    // spawnSync does not throw when the command fails. A process ended by a signal has the status
    // null, and is caught here too.
    if (status !== 0) throw new Error(stderr);
  }, 600_000);

  test.each([`${ANDROID}/assets/public`, `${IOS}/App/public`])(
    '%s holds the phone bundle alone',
    (folder) => {
      const files = filesBelow(folder);
      expect(read(`${folder}/index.html`)).toBe(read(`${FOLDER}/www/index.html`));
      // Comparing with an empty list, instead of counting, makes a failure name the files.
      expect(
        files.filter((file) => /\/(firebase-messaging-sw|manifest\.json|favicon|icon-\d)/.test(file)),
      ).toEqual([]);
      const scripts = files.filter((file) => file.endsWith('.js')).map(read);
      expect(scripts.filter((script) => script.includes('serviceWorker.register'))).toEqual([]);
    },
  );

  test('both projects have every plugin that the bundle asks for', () => {
    const onAndroid = matches(
      read(`${FOLDER}/android/capacitor.settings.gradle`),
      /node_modules\/(.+)\/android'/g,
    );
    const packages = `${IOS}/CapApp-SPM`;
    // The paths are relative to the package's folder, and realpathSync throws if one leads
    // nowhere. Only what follows the last "node_modules" counts, so the project's own copy of the
    // sign-in plugin gives the same name as the original.
    const onIos = matches(read(`${packages}/Package.swift`), /path: "([^"]+)"/g).map((path) =>
      realpathSync(`${packages}/${path}`).split('/node_modules/').at(-1),
    );
    // Guards the search that fills PLUGINS. If its pattern found nothing, the two checks below
    // would pass with an empty list, and the test for each plugin would have no cases.
    expect(PLUGINS.length).toBeGreaterThan(10);
    expect(onAndroid).toEqual(expect.arrayContaining(PLUGINS));
    expect(onIos).toEqual(expect.arrayContaining(PLUGINS));
  });

  /** Named by the plugins' documentation for those who want less, or more exact alarms. */
  const OPTIONAL = [
    'android.permission.SCHEDULE_EXACT_ALARM',
    'firebase_messaging_auto_init_enabled',
    'firebase_analytics_collection_enabled',
  ];

  test.each(PLUGINS)('the projects have what the documentation of %s demands', (plugin) => {
    const guide = read(`node_modules/${plugin}/README.md`);
    const app = filesBelow(`${IOS}/App`)
      .filter((file) => /\.(swift|plist|xcprivacy)$/.test(file))
      .map(read)
      .join();
    // Collects names from the guide in four forms: plist keys, usage descriptions in backticks,
    // notifications that the app delegate posts, and names for the Android manifest.
    const demands = [
      ...matches(guide, /<key>(\w+)<\/key>/g),
      ...matches(guide, /`(NS\w+UsageDescription)`/g),
      ...matches(guide, /NotificationCenter\.default\.post\(name: ([^,]+),/g),
      ...matches(guide, /android:name="([^"]+)"/g),
    ].filter((name) => !OPTIONAL.includes(name));
    // The list mixes both systems, so a name is met when it appears in either the iOS files or the
    // Android manifest.
    const lacking = demands.filter(
      (name) => !app.includes(name) && !read(`${ANDROID}/AndroidManifest.xml`).includes(name),
    );
    expect(lacking).toEqual([]);
  });

  test('Android opens the right links, finds the dictation, has the version and talks to nobody in the clear', () => {
    // finishAndroid edits these files as plain text, so a misplaced addition would only show when
    // they are parsed.
    for (const file of filesBelow(ANDROID).filter((file) => file.endsWith('.xml')))
      expect(xml(file).querySelector('parsererror')).toBeNull();

    const named = (name: string) =>
      [...xml(`${ANDROID}/AndroidManifest.xml`).querySelectorAll('*')].find(
        (element) => element.getAttribute('android:name') === name,
      );
    const marks = [...(named('.MainActivity')?.querySelectorAll('data') ?? [])].map((data) =>
      [...data.attributes].map(({ name, value }) => `${name} ${value}`).join(),
    );
    // Each addition goes directly before the activity's closing tag, so the filter for the app's
    // own scheme stays ahead of the one for https. The hosts keep the order of linkHosts.
    expect(marks).toEqual([
      'android:scheme velmo',
      'android:scheme https',
      'android:host app.example.com',
      'android:host acme.example.com',
      'android:path /open',
    ]);
    // "remove" tells Android's manifest merger to drop the permission even when a library's
    // manifest brings it.
    expect(named('com.google.android.gms.permission.AD_ID')?.getAttribute('tools:node')).toBe('remove');
    expect(named('android.speech.RecognitionService')?.closest('queries')).toBeTruthy();
    expect(read(`${FOLDER}/android/app/build.gradle`)).toContain(`versionName "${version}"`);
    const shared = `${FOLDER}/android/capacitor-cordova-android-plugins/src/main/AndroidManifest.xml`;
    // Would match "usesCleartextTraffic", the attribute that permits unencrypted connections.
    expect(read(shared)).not.toContain('Cleartext');
  });

  test('Xcode has every file as part of the app, and iOS the links, texts and rights', () => {
    const project = xcode.project(`${IOS}/App.xcodeproj/project.pbxproj`).parseSync();
    // Only files in this build phase are copied into the app; lying in the folder is not enough.
    const resources = project.pbxResourcesBuildPhaseObj(project.getFirstTarget().uuid);
    expect(resources?.files.map(({ comment }) => comment)).toEqual(
      expect.arrayContaining(['PrivacyInfo.xcprivacy in Resources', 'GoogleService-Info.plist in Resources']),
    );
    expect(project.getBuildProperty('CODE_SIGN_ENTITLEMENTS', 'Release', 'App')).toBe('App/App.entitlements');
    expect(project.getBuildProperty('MARKETING_VERSION', 'Release', 'App')).toBe(version);

    // Objects may hold more keys than named here, such as those of Capacitor's template, but the
    // array must have exactly these three entries in this order: the app's scheme, Facebook's,
    // then Google's. The last is the client id with its parts reversed, so
    // "1-ios.apps.googleusercontent.com" becomes "com.googleusercontent.apps.1-ios".
    expect(parse(read(`${IOS}/App/Info.plist`))).toMatchObject({
      CFBundleURLTypes: [
        { CFBundleURLName: 'ai.velmo.app', CFBundleURLSchemes: ['velmo'] },
        { CFBundleURLSchemes: ['fb12345'] },
        { CFBundleURLSchemes: ['com.googleusercontent.apps.1-ios'] },
      ],
      UIBackgroundModes: ['remote-notification'],
      NSCameraUsageDescription: expect.any(String),
      NSPhotoLibraryAddUsageDescription: expect.any(String),
    });
    // Only the mode "demo" adds this exception for local networking, and this run uses "example".
    expect(read(`${IOS}/App/Info.plist`)).not.toContain('NSAppTransportSecurity');
    // Compared as a whole, since finishIos writes this file from nothing instead of merging it
    // into a template.
    expect(parse(read(`${IOS}/App/App.entitlements`))).toEqual({
      'aps-environment': 'development',
      'com.apple.developer.associated-domains': ['applinks:app.example.com', 'applinks:acme.example.com'],
    });
  });
});
