import { useEffect } from 'react';
import { logAnalyticsEvent } from './analytics';

/** Counts a visit of the screen, once a mount. */
export function useScreenView(name: string | undefined, screenClass?: string): void {
  useEffect(() => {
    if (name) logAnalyticsEvent('screen_view', name, screenClass);
  }, [name, screenClass]);
}
