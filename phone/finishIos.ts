import { copyFileSync, readFileSync, writeFileSync } from 'node:fs';
import { build, type PlistValue, parse } from 'plist';
import xcode from 'xcode';
import { SOCIAL_PROVIDERS } from '@/core/socialProviders';
import type { PhoneSettings } from './phoneSettings';
import { PRIVACY_INFO } from './privacyInfo';

type Plist = Record<string, PlistValue>;

/** The web views before it don't understand the bundle, and would stay white. */
export const OLDEST_IOS = '16.4';

/** Adds to Capacitor's own Xcode project what the app and its plugins need of the system. */
export function finishIos(folder: string, settings: PhoneSettings, isDemo: boolean): void {
  const app = `${folder}/App/App`;
  const infoFile = `${app}/Info.plist`;
  const info = parse(readFileSync(infoFile, 'utf8')) as Plist;
  writeFileSync(infoFile, build({ ...info, ...infoOf(settings, isDemo) }));
  writeFileSync(`${app}/App.entitlements`, build(entitlementsOf(settings)));

  writeFileSync(`${app}/PrivacyInfo.xcprivacy`, build(PRIVACY_INFO));
  for (const file of ['AppDelegate.swift', 'SceneDelegate.swift'])
    writeFileSync(`${app}/${file}`, withoutForeignLines(readFileSync(`phone/${file}`, 'utf8'), settings));
  const resources = ['PrivacyInfo.xcprivacy'];
  if (settings.iosFirebaseFile) {
    copyFileSync(settings.iosFirebaseFile, `${app}/GoogleService-Info.plist`);
    resources.push('GoogleService-Info.plist');
  }
  changeProject(`${folder}/App/App.xcodeproj/project.pbxproj`, settings, resources);
}

/** A line that only one provider needs ends with its name. */
function withoutForeignLines(swift: string, { socialProviders }: PhoneSettings) {
  const marks = SOCIAL_PROVIDERS.filter((provider) => !socialProviders.includes(provider));
  const isForeign = (line: string) => marks.some((provider) => line.endsWith(` // ${provider}`));
  return swift
    .split('\n')
    .filter((line) => !isForeign(line))
    .join('\n');
}

const infoOf = (settings: PhoneSettings, isDemo: boolean): Plist => ({
  CFBundleURLTypes: [settings.scheme, ...returnSchemes(settings)].map((scheme) => ({
    CFBundleURLName: settings.appId,
    CFBundleURLSchemes: [scheme],
  })),
  UIBackgroundModes: ['remote-notification'],

  NSMicrophoneUsageDescription: `${settings.name} listens while you dictate a text.`,
  NSSpeechRecognitionUsageDescription: `${settings.name} writes down what you dictate.`,
  // iOS offers these two wherever a picture can be chosen or held, and ends an app that does not explain them.
  NSCameraUsageDescription: `You can take a picture wherever ${settings.name} lets you choose one.`,
  NSPhotoLibraryAddUsageDescription: `You can keep a picture that you see in ${settings.name}.`,

  ...(settings.socialProviders.includes('facebook') && facebookInfo(settings)),
  ...(isDemo && { NSAppTransportSecurity: { NSAllowsLocalNetworking: true } }),
});

/** The addresses by which a person comes back from a provider. */
const returnSchemes = ({ socialProviders, facebookAppId, googleIosClientId }: PhoneSettings) => [
  ...(socialProviders.includes('facebook') ? [`fb${facebookAppId}`] : []),
  // Google comes back to its client id, written backwards.
  ...(socialProviders.includes('google') && googleIosClientId
    ? [googleIosClientId.split('.').reverse().join('.')]
    : []),
];

// The library is here for the sign-in only.
const facebookInfo = (settings: PhoneSettings): Plist => ({
  FacebookAppID: settings.facebookAppId,
  FacebookClientToken: settings.facebookClientToken,
  FacebookDisplayName: settings.name,
  FacebookAutoLogAppEventsEnabled: false,
  FacebookAdvertiserIDCollectionEnabled: false,
  LSApplicationQueriesSchemes: ['fbapi', 'fbauth', 'fb-messenger-share-api', 'fbauth2', 'fbshareextension'],
});

const entitlementsOf = ({ linkHosts }: PhoneSettings): Plist => ({
  'aps-environment': 'development',
  'com.apple.developer.associated-domains': linkHosts.map((host) => `applinks:${host}`),
});

/** A file that merely lies in the folder is not yet part of the app. */
function changeProject(
  file: string,
  { appleTeamId, version, build: buildNumber }: PhoneSettings,
  resources: string[],
) {
  const project = xcode.project(file).parseSync();
  const group = project.findPBXGroupKey({ path: 'App' });
  for (const name of resources) project.addResourceFile(name, { lastKnownFileType: 'text.plist.xml' }, group);

  const properties = {
    CODE_SIGN_ENTITLEMENTS: 'App/App.entitlements',
    CURRENT_PROJECT_VERSION: buildNumber,
    MARKETING_VERSION: version,
    IPHONEOS_DEPLOYMENT_TARGET: OLDEST_IOS,
    ...(appleTeamId && { DEVELOPMENT_TEAM: appleTeamId }),
  };
  for (const [name, value] of Object.entries(properties))
    project.updateBuildProperty(name, value, undefined, 'App');
  // What the library does not know of a file it writes down as the word "undefined".
  writeFileSync(file, project.writeSync().replace(/ \w+ = undefined;/g, ''));
}
