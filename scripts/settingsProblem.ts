import * as v from 'valibot';
import { parseFirebaseConfig } from '@/core/firebaseConfig';
import { SOCIAL_PROVIDERS } from '@/core/socialProviders';

/** They stand in the example only to show their form. The rest may be made up until its service exists. */
const OWN = ['VITE_FIREBASE_CONFIG', 'VITE_SUPPORT_ACCOUNT_UID', 'VITE_WEBSITE_URL'];
const REQUIRED = [
  'VITE_FIREBASE_CONFIG',
  'VITE_SUPPORT_ACCOUNT_UID',
  'VITE_AGENT_DOMAIN',
  'VITE_AGENT_FALLBACK_DOMAIN',
  'VITE_FUNCTIONS_URL',
];
/** The measurement id is there only with Google Analytics. */
const IN_CONFIG = [
  'apiKey',
  'authDomain',
  'databaseURL',
  'projectId',
  'storageBucket',
  'messagingSenderId',
  'appId',
];

/** As the browser names a page's host: in small letters, without scheme or path. */
const HOST = /^[a-z\d.:-]+$/;

const Editions = v.pipe(
  v.string(),
  v.parseJson(),
  v.record(
    v.string(),
    v.object({
      code: v.pipe(v.string(), v.startsWith('#')),
      url: v.optional(v.pipe(v.string(), v.regex(HOST))),
    }),
  ),
);

type Settings = Record<string, string | undefined>;

/** What is wrong with a deployment's settings, so that the build says it rather than a blank page. */
export function settingsProblem(env: Settings, example: Settings = {}): string | undefined {
  const untouched = OWN.filter((name) => env[name] && env[name] === example[name]);
  if (untouched.length > 0) return `These settings are still those of the example: ${untouched.join(', ')}.`;

  // Before the missing ones: without its marks, it swallows the settings that follow.
  const config = parseFirebaseConfig(env.VITE_FIREBASE_CONFIG);
  const exampleConfig = parseFirebaseConfig(example.VITE_FIREBASE_CONFIG);
  const lacking = IN_CONFIG.filter((name) => !config[name] || config[name] === exampleConfig[name]);
  if (env.VITE_FIREBASE_CONFIG && lacking.length > 0) {
    return `VITE_FIREBASE_CONFIG lacks your ${lacking.join(', ')}. Turn on the Realtime Database and Storage, copy the config from the Firebase console again, and put it between two \` marks, as in .env.example.`;
  }

  const missing = REQUIRED.filter((name) => !env[name]);
  if (missing.length > 0) {
    return `These settings are missing: ${missing.join(', ')}. Copy .env.example to .env.production and fill it in.`;
  }

  if (!env.VITE_WEBSITE_URL && !(env.VITE_TERMS_URL && env.VITE_PRIVACY_URL)) {
    return 'People agree to your terms and privacy policy. Name the website that has them in VITE_WEBSITE_URL, or both pages in VITE_TERMS_URL and VITE_PRIVACY_URL.';
  }

  const isWebAddress = (text: string) => /^https?:\/\//.test(text) && URL.canParse(text);
  const badAddress = Object.entries(env).find(
    ([name, value]) => name.endsWith('_URL') && value && !isWebAddress(value),
  );
  if (badAddress) return `${badAddress[0]} must be a web address that begins with https://.`;

  const badHosts = Object.entries(env).find(
    ([name, value]) =>
      /_(HOSTS|DOMAINS?)$/.test(name) &&
      value?.split(',').some((host) => host.trim() && !HOST.test(host.trim())),
  );
  if (badHosts)
    return `${badHosts[0]} takes bare names in small letters, such as app.example.com, with commas between them.`;

  const offered = env.VITE_SIGN_IN_PROVIDERS?.split(',').map((name) => name.trim()) ?? [];
  if (offered.some((name) => name && !SOCIAL_PROVIDERS.some((provider) => provider === name)))
    return `VITE_SIGN_IN_PROVIDERS may name only ${SOCIAL_PROVIDERS.join(' and ')}.`;

  if (env.VITE_APP_STORE_ID && !/^id\d+$/.test(env.VITE_APP_STORE_ID))
    return 'VITE_APP_STORE_ID must look like "id1234567890".';

  if (!v.safeParse(Editions, env.VITE_BRANDED_EDITIONS || '{}').success) {
    return 'VITE_BRANDED_EDITIONS must be JSON in which each edition has a "code" that begins with "#", and a "url" such as acme.example.com.';
  }
}
