import { settings } from '@/core/settings';
import { openExternal } from '../openExternal';
import { phoneInfo } from './phoneInfo';

/**
 * Leads to the store's rating. Apple's own question may stay away without a word, so it is only tried at the first
 * press; after that, and on Android, the app's page in the store opens. Builds from before Apple's page know none.
 */
export async function rateApp(isFirstPress: boolean): Promise<void> {
  const { appStore, playStore } = settings.links;
  const phone = await phoneInfo().catch(() => undefined);
  if (phone?.platform !== 'iOS') return openExternal(playStore);

  if (isFirstPress || !appStore) {
    try {
      const { CapgoInAppReview } = await import('@capgo/capacitor-in-app-review');
      return await CapgoInAppReview.requestReview();
    } catch (error) {
      console.warn('Could not ask for a rating', error);
    }
  }
  openExternal(appStore);
}
