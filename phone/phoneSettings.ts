import { readFileSync, statSync } from 'node:fs';
import { parseFirebaseConfig } from '@/core/firebaseConfig';
import { offeredProviders } from '@/core/socialProviders';
import { linkHosts } from './links';

type Env = Record<string, string | undefined>;

export type PhoneSettings = ReturnType<typeof phoneSettings>;

const REQUIRED = ['VITE_MAIN_HOSTS', 'PHONE_ANDROID_FIREBASE_FILE', 'PHONE_IOS_FIREBASE_FILE'];
const REQUIRED_BY = {
  google: ['VITE_GOOGLE_WEB_CLIENT_ID', 'PHONE_GOOGLE_IOS_CLIENT_ID'],
  facebook: ['PHONE_FACEBOOK_APP_ID', 'PHONE_FACEBOOK_CLIENT_TOKEN'],
};

const list = (text = '') => text.split(',').flatMap((item) => item.trim() || []);

/** What the phone app is called and whom it knows. `.env.example` explains each value. */
export function phoneSettings(env: Env) {
  const { version }: { version: string } = JSON.parse(readFileSync('package.json', 'utf8'));
  const [major = 0, minor = 0, patch = 0] = version.split('.').map(Number);
  return {
    appId: env.VITE_APP_ID || 'ai.velmo.app',
    name: env.PHONE_APP_NAME || 'Velmo',
    scheme: env.PHONE_SCHEME || 'velmo',
    version,
    /** The stores want a whole number that grows with each release. */
    build: major * 10_000 + minor * 100 + patch,
    linkHosts: linkHosts(list(env.VITE_MAIN_HOSTS), env.VITE_BRANDED_EDITIONS),
    appleTeamId: env.PHONE_APPLE_TEAM_ID ?? '',
    androidFingerprints: list(env.PHONE_ANDROID_FINGERPRINTS),
    /** Of a provider that is not offered, the projects hold nothing. */
    socialProviders: offeredProviders(env.VITE_SIGN_IN_PROVIDERS),
    googleIosClientId: env.PHONE_GOOGLE_IOS_CLIENT_ID ?? '',
    // Facebook's library asks for both at the start, also in the demo, where nobody can sign in with it.
    facebookAppId: env.PHONE_FACEBOOK_APP_ID || '0',
    facebookClientToken: env.PHONE_FACEBOOK_CLIENT_TOKEN || '0',
    androidFirebaseFile: env.PHONE_ANDROID_FIREBASE_FILE ?? '',
    iosFirebaseFile: env.PHONE_IOS_FIREBASE_FILE ?? '',
  };
}

/** What is wrong with the settings that only the phone app needs. */
export function phoneProblem(env: Env): string | undefined {
  const { appId, scheme, androidFirebaseFile, iosFirebaseFile, socialProviders } = phoneSettings(env);
  const required = [...REQUIRED, ...socialProviders.flatMap((provider) => REQUIRED_BY[provider])];
  const missing = required.filter((name) => !env[name]);
  if (missing.length > 0) return `The phone app needs these settings too: ${missing.join(', ')}.`;

  if (!/^[a-z]\w*(\.[a-z]\w*)+$/i.test(appId)) return 'VITE_APP_ID must look like "com.example.app".';
  if (!/^[a-z][a-z\d+.-]*$/.test(scheme)) return 'PHONE_SCHEME must be one word in small letters.';

  const { projectId } = parseFirebaseConfig(env.VITE_FIREBASE_CONFIG);
  const strangeFile = Object.entries({
    [androidFirebaseFile]: [`"package_name":"${appId}"`, `"project_id":"${projectId}"`],
    [iosFirebaseFile]: [
      `<key>BUNDLE_ID</key><string>${appId}</string>`,
      `<key>PROJECT_ID</key><string>${projectId}</string>`,
    ],
  }).find(([file, marks]) => {
    const isFile = statSync(file, { throwIfNoEntry: false })?.isFile();
    const text = isFile ? readFileSync(file, 'utf8').replace(/\s/g, '') : '';
    return !marks.every((mark) => text.includes(mark));
  });
  if (strangeFile)
    return `${strangeFile[0]} is missing, or not the file for ${appId} (VITE_APP_ID) in the project ${projectId}. Download it in the Firebase console > Project settings.`;
}
