import { copyFileSync, readFileSync, writeFileSync } from 'node:fs';
import { build, type PlistValue, parse } from 'plist';
import xcode from 'xcode';
import type { PhoneSettings } from './phoneSettings';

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

  for (const file of ['AppDelegate.swift', 'SceneDelegate.swift', 'PrivacyInfo.xcprivacy'])
    copyFileSync(`phone/${file}`, `${app}/${file}`);
  const resources = ['PrivacyInfo.xcprivacy'];
  if (settings.iosFirebaseFile) {
    copyFileSync(settings.iosFirebaseFile, `${app}/GoogleService-Info.plist`);
    resources.push('GoogleService-Info.plist');
  }
  changeProject(`${folder}/App/App.xcodeproj/project.pbxproj`, settings, resources);
}

const infoOf = (settings: PhoneSettings, isDemo: boolean): Plist => ({
  CFBundleURLTypes: [
    settings.scheme,
    `fb${settings.facebookAppId}`,
    // Google comes back to its client id, written backwards.
    ...(settings.googleIosClientId ? [settings.googleIosClientId.split('.').reverse().join('.')] : []),
  ].map((scheme) => ({ CFBundleURLName: settings.appId, CFBundleURLSchemes: [scheme] })),
  UIBackgroundModes: ['remote-notification'],

  NSMicrophoneUsageDescription: `${settings.name} listens while you dictate a text.`,
  NSSpeechRecognitionUsageDescription: `${settings.name} writes down what you dictate.`,
  // iOS offers these two wherever a picture can be chosen or held, and ends an app that does not explain them.
  NSCameraUsageDescription: `You can take a picture wherever ${settings.name} lets you choose one.`,
  NSPhotoLibraryAddUsageDescription: `You can keep a picture that you see in ${settings.name}.`,

  // Facebook's library is here for the sign-in only.
  FacebookAppID: settings.facebookAppId,
  FacebookClientToken: settings.facebookClientToken,
  FacebookDisplayName: settings.name,
  FacebookAutoLogAppEventsEnabled: false,
  FacebookAdvertiserIDCollectionEnabled: false,
  LSApplicationQueriesSchemes: ['fbapi', 'fbauth', 'fb-messenger-share-api', 'fbauth2', 'fbshareextension'],

  ...(isDemo && { NSAppTransportSecurity: { NSAllowsLocalNetworking: true } }),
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
