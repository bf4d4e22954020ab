import * as v from 'valibot';
import { SOCIAL_PROVIDERS } from '@/core/socialProviders';

/** The console tells these before the first build. The rest may be made up until its service exists. */
const FROM_CONSOLE = [
  'VITE_FIREBASE_API_KEY',
  'VITE_FIREBASE_AUTH_DOMAIN',
  'VITE_FIREBASE_DATABASE_URL',
  'VITE_FIREBASE_PROJECT_ID',
  'VITE_FIREBASE_STORAGE_BUCKET',
  'VITE_FIREBASE_MESSAGING_SENDER_ID',
  'VITE_FIREBASE_APP_ID',
  'VITE_SUPPORT_ACCOUNT_UID',
];
const REQUIRED = [...FROM_CONSOLE, 'VITE_AGENT_DOMAIN', 'VITE_AGENT_FALLBACK_DOMAIN', 'VITE_FUNCTIONS_URL'];

const Editions = v.pipe(
  v.string(),
  v.parseJson(),
  v.record(v.string(), v.object({ code: v.pipe(v.string(), v.startsWith('#')) })),
);

type Settings = Record<string, string | undefined>;

/** What is wrong with a deployment's settings, so that the build says it rather than a blank page. */
export function settingsProblem(env: Settings, example: Settings = {}): string | undefined {
  const missing = REQUIRED.filter((name) => !env[name]);
  if (missing.length > 0) {
    return `These settings are missing: ${missing.join(', ')}. Copy .env.example to .env.production and fill it in.`;
  }
  const untouched = FROM_CONSOLE.filter((name) => env[name] === example[name]);
  if (untouched.length > 0) return `These settings are still those of the example: ${untouched.join(', ')}.`;

  const isWebAddress = (text: string) => /^https?:\/\//.test(text) && URL.canParse(text);
  const badAddress = Object.entries(env).find(
    ([name, value]) => name.endsWith('_URL') && value && !isWebAddress(value),
  );
  if (badAddress) return `${badAddress[0]} must be a web address that begins with https://.`;

  const offered = env.VITE_SIGN_IN_PROVIDERS?.split(',').map((name) => name.trim()) ?? [];
  if (offered.some((name) => name && !SOCIAL_PROVIDERS.some((provider) => provider === name)))
    return `VITE_SIGN_IN_PROVIDERS may name only ${SOCIAL_PROVIDERS.join(' and ')}.`;

  if (env.VITE_APP_STORE_ID && !/^id\d+$/.test(env.VITE_APP_STORE_ID))
    return 'VITE_APP_STORE_ID must look like "id1234567890".';

  if (!v.safeParse(Editions, env.VITE_BRANDED_EDITIONS || '{}').success) {
    return 'VITE_BRANDED_EDITIONS must be JSON in which each edition has a "code" that begins with "#".';
  }
}
