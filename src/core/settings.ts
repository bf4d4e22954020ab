import { DEMO_PROJECT } from './demoProject';
import { parseFirebaseConfig } from './firebaseConfig';
import { isBrowser } from './platform/flavour';
import { offeredProviders } from './socialProviders';

export interface BrandedEdition {
  title?: string;
  code: string;
  /** The word searched for in host names and links; the row's own key when empty. */
  key?: string;
  url?: string;
}

const env = import.meta.env;
const list = (text = '') => text.split(',').flatMap((item) => item.trim() || []);
const withoutSlash = (address = '') => address.replace(/\/+$/, '');

/**
 * True in the build that `npm start` serves: all services are those of the local cloud that sent the page.
 * Spelled out, so that the bundler leaves the demo's settings out of every other build.
 */
export const isDemo = import.meta.env.MODE === 'demo';

export const firebaseConfig: Record<string, string | undefined> = isDemo
  ? {
      apiKey: 'demo',
      authDomain: 'localhost',
      projectId: DEMO_PROJECT.projectId,
      storageBucket: `${DEMO_PROJECT.projectId}.appspot.com`,
      databaseURL: `https://${DEMO_PROJECT.projectId}.firebaseio.com`,
    }
  : parseFirebaseConfig(env.VITE_FIREBASE_CONFIG);

const deployment: {
  /** The account that answers support conversations addressed to "default". */
  supportAccountUid: string;
  /** The document ids of the personality test and of the thriving survey. */
  oceanQuestionnaireId: string;
  permaQuestionnaireId: string;
  /** The content whose comments "Discuss" shows to somebody without bookmarks. */
  communityFallbackContentId: string;
  mainHosts: string[];
  coachHosts: string[];
  brandedEditions: Record<string, BrandedEdition>;
} = isDemo
  ? DEMO_PROJECT
  : {
      supportAccountUid: env.VITE_SUPPORT_ACCOUNT_UID,
      oceanQuestionnaireId: env.VITE_OCEAN_QUESTIONNAIRE_ID || 'big-five',
      permaQuestionnaireId: env.VITE_PERMA_QUESTIONNAIRE_ID || 'perma-v',
      communityFallbackContentId: env.VITE_COMMUNITY_FALLBACK_CONTENT_ID ?? '',
      mainHosts: list(env.VITE_MAIN_HOSTS || `${firebaseConfig.projectId}.web.app`),
      coachHosts: list(env.VITE_COACH_HOSTS),
      brandedEditions: JSON.parse(env.VITE_BRANDED_EDITIONS || '{}'),
    };

/** Without a website, what would lead there leads to the app itself. */
const website = withoutSlash(
  env.VITE_WEBSITE_URL || (isDemo ? 'https://velmo.example' : `https://${deployment.mainHosts[0]}`),
);
/** Where the product itself lives. On any other host the business sign-up wears the second brand. */
const productDomain: string =
  env.VITE_PRODUCT_DOMAIN || (isDemo ? 'localhost' : new URL(website).hostname.replace(/^www\./, ''));

/** What a deployment chooses. `.env.example` explains each value. */
export const settings = {
  ...deployment,
  /** The providers that people may sign in with, beside their e-mail address. */
  socialProviders: offeredProviders(env.VITE_SIGN_IN_PROVIDERS),
  /** The domain of the addresses that anonymous testers get. Nothing is sent to them. */
  mailDomain: (env.VITE_MAIL_DOMAIN || 'velmo.example') as string,
  productDomain,
  /** Under which a brand may request an address of its own. The first is proposed. */
  webAppDomains: list(
    env.VITE_WEB_APP_DOMAINS ||
      (isDemo
        ? 'velmo.example,velmo-coach.example,my-coach.example,ai-coaching.example,daily-coach.example'
        : productDomain),
  ),
  /** The account that a post on Twitter suggests to follow. */
  relatedSocialAccount: (env.VITE_RELATED_SOCIAL_ACCOUNT ?? '') as string,
  /** A YouTube video that stands in for one that cannot be played. Empty for none. */
  fallbackVideoId: (env.VITE_FALLBACK_VIDEO_ID ?? '') as string,
  /** An address that holds both marks a test account, which the staff's figures leave out. */
  testAccountFragments: [env.VITE_TEST_ACCOUNT_NAME ?? '', env.VITE_TEST_ACCOUNT_PRODUCT ?? ''] as string[],
  links: {
    website,
    productInformation: env.VITE_PRODUCT_INFORMATION_URL || `${website}/business`,
    about: env.VITE_ABOUT_URL || `${website}/about`,
    support: env.VITE_SUPPORT_URL || `${website}/support`,
    privacy: env.VITE_PRIVACY_URL || `${website}/privacy-policy`,
    terms: env.VITE_TERMS_URL || `${website}/terms-and-conditions`,
    booking: env.VITE_BOOKING_URL || `${website}/booking`,
    /** Empty until the app is there. */
    appStore: env.VITE_APP_STORE_ID
      ? `${env.VITE_APP_STORE_HOST || 'https://apps.apple.com'}/app/${env.VITE_APP_STORE_ID}?utm_source=in-app`
      : '',
    playStore: `${env.VITE_PLAY_STORE_HOST || 'https://play.google.com'}/store/apps/details?id=${env.VITE_PLAY_STORE_ID || env.VITE_APP_ID || 'ai.velmo.app'}&utm_source=in-app`,
  },
  /** The stores that have the phone app already. */
  stores: [
    ...(env.VITE_APP_STORE_ID ? (['appStore'] as const) : []),
    ...(env.VITE_PLAY_STORE_ID ? (['playStore'] as const) : []),
  ],
};

/** How the phone app presents itself to the providers that people sign in with. */
export const socialSettings = {
  google: {
    webClientId: env.VITE_GOOGLE_WEB_CLIENT_ID as string,
    iOSClientId: env.PHONE_GOOGLE_IOS_CLIENT_ID as string,
    // Makes out the ID token to the same client as on Android.
    iOSServerClientId: env.VITE_GOOGLE_WEB_CLIENT_ID as string,
  },
  facebook: {
    appId: env.PHONE_FACEBOOK_APP_ID as string,
    clientToken: env.PHONE_FACEBOOK_CLIENT_TOKEN as string,
  },
};

/** The services that a chat talks to. An agent has two addresses: the second is tried when the first fails. */
export function serviceAddresses(localCloud: string | undefined) {
  const domains: [string, string] = [env.VITE_AGENT_DOMAIN, env.VITE_AGENT_FALLBACK_DOMAIN];
  const agent = (name: string, label: string = name): [string, string] =>
    localCloud
      ? [`${localCloud}/agents/main/${name}`, `${localCloud}/agents/fallback/${name}`]
      : [`https://${label}.${domains[0]}`, `https://${label}.${domains[1]}`];
  return {
    agentDomain: localCloud ? new URL(localCloud).hostname : domains[0],
    priming: agent('priming', env.VITE_PRIMING_AGENT_LABEL || undefined),
    reflection: agent('reflection', env.VITE_REFLECTION_AGENT_LABEL || undefined),
    parser: agent('parser', env.VITE_PARSER_LABEL || undefined),
    functions: localCloud ? `${localCloud}/functions` : withoutSlash(env.VITE_FUNCTIONS_URL),
    /** Empty where the deployment has no speech. */
    speech: localCloud ? `${localCloud}/speech` : String(env.VITE_SPEECH_URL ?? ''),
  };
}

interface AlexaSettings {
  /** Login with Amazon: where a person allows the link, and where they are sent afterwards. */
  endpoint: string;
  defaultClientId: string;
  redirectAddress: string;
  /** For a link that starts at the voice assistant: by client id, the addresses that a code may be sent to. */
  acceptedClients: Record<string, string[]>;
}

export function alexaSettings(localCloud: string | undefined): AlexaSettings {
  const { clientId, consentPath, assistantPath } = DEMO_PROJECT.alexa;
  // The consent comes back to the web app, also for a person who gave it on a phone.
  const webApp = isBrowser()
    ? (globalThis.location?.origin ?? localCloud)
    : (localCloud ?? `https://${settings.mainHosts[0]}`);
  const redirectAddress = env.VITE_ALEXA_REDIRECT_URL || `${webApp}/`;
  return localCloud
    ? {
        endpoint: localCloud + consentPath,
        defaultClientId: clientId,
        redirectAddress,
        acceptedClients: { [clientId]: [localCloud + assistantPath] },
      }
    : {
        endpoint: env.VITE_ALEXA_AUTHORIZE_URL || 'https://www.amazon.com/ap/oa',
        defaultClientId: env.VITE_ALEXA_CLIENT_ID ?? '',
        redirectAddress,
        acceptedClients: JSON.parse(env.VITE_ALEXA_ACCEPTED_CLIENTS || '{}'),
      };
}
