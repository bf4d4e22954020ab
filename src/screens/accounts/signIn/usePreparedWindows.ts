import { useEffect } from 'react';
import type { FirebaseGateway } from '@/core/data/gateway/createGateway';
import { attempt } from '@/core/platform/attempt';
import { isBrowser } from '@/core/platform/flavour';
import { settings } from '@/core/settings';
import { prepareWindows } from '../entry/enterAtProvider';

/** For a form with the social buttons, or about to show them: gets a provider's window ready to open in the tap. */
export function usePreparedWindows(gateway: FirebaseGateway, isNeeded = settings.socialProviders.length > 0) {
  useEffect(() => {
    if (isBrowser() && isNeeded) void attempt('prepare the social sign-in', () => prepareWindows(gateway));
  }, [gateway, isNeeded]);
}
