import { settings } from '@/core/settings';
import { attempt } from '../attempt';
import { openExternal } from '../openExternal';
import { phoneInfo } from './phoneInfo';

/**
 * Leads to the store's rating. Apple's own question may stay away without a word, so it is only tried at the first
 * press; after that, and on Android, the app's page in the store opens.
 */
export async function rateApp(isFirstPress: boolean): Promise<void> {
  const { appStore, playStore } = settings.links;
  const phone = await phoneInfo().catch(() => undefined);
  if (phone?.platform !== 'iOS') return openExternal(playStore);

  let wasAsked = false;
  if (isFirstPress) {
    await attempt('ask for a rating', async () => {
      const { CapgoInAppReview } = await import('@capgo/capacitor-in-app-review');
      await CapgoInAppReview.requestReview();
      wasAsked = true;
    });
  }
  if (!wasAsked) openExternal(appStore);
}
