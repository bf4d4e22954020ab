import type { DefaultSet } from '@/core/data/records/signupCode';
import { isAddress } from '@/core/data/storedText';

export type InstallBadge = 'appStore' | 'playStore' | 'mobilePrompt' | 'desktopPrompt' | 'editionAddress';

/** The ways to install the app that a browser is offered. An edition with its own address is not in the stores. */
export function installBadges(
  { programURL, programInstallURL }: DefaultSet,
  { isPhone, canPrompt }: { isPhone: boolean; canPrompt: boolean },
): InstallBadge[] {
  if (!isAddress(programURL)) {
    return canPrompt && !isPhone ? ['appStore', 'playStore', 'desktopPrompt'] : ['appStore', 'playStore'];
  }
  if (canPrompt) return [isPhone ? 'mobilePrompt' : 'desktopPrompt'];
  return isPhone && isAddress(programInstallURL) ? ['editionAddress'] : [];
}
