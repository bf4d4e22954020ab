import type { DefaultSet } from '@/core/data/records/signupCode';
import { isAddress } from '@/core/data/storedText';

export type InstallBadge = 'appStore' | 'playStore' | 'mobilePrompt' | 'desktopPrompt' | 'editionAddress';

interface Device {
  isPhone: boolean;
  /** Whether the browser offers to install the web app. */
  canPrompt: boolean;
}

/**
 * The ways to install the app that a browser is offered. An edition with its own address is not in the stores, and on a
 * phone the web app makes way for those of both stores.
 */
export function installBadges(
  { programURL, programInstallURL }: DefaultSet,
  { isPhone, canPrompt }: Device,
  stores: ('appStore' | 'playStore')[],
): InstallBadge[] {
  const prompt: InstallBadge[] = canPrompt ? [isPhone ? 'mobilePrompt' : 'desktopPrompt'] : [];
  if (!isAddress(programURL)) return [...stores, ...(isPhone && stores.length === 2 ? [] : prompt)];
  if (canPrompt) return prompt;
  return isPhone && isAddress(programInstallURL) ? ['editionAddress'] : [];
}
