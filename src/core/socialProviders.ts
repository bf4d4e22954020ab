/** The providers that people may sign in with, beside their e-mail address. */
export const SOCIAL_PROVIDERS = ['google', 'facebook'] as const;

export type SocialProvider = (typeof SOCIAL_PROVIDERS)[number];

/** A deployment's own choice, from its setting: without it all are offered, and none when it is empty. */
export function offeredProviders(setting = SOCIAL_PROVIDERS.join()): SocialProvider[] {
  const named = setting.split(',').map((name) => name.trim());
  return SOCIAL_PROVIDERS.filter((provider) => named.includes(provider));
}
