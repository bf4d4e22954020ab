/*
 * Gathers the user, the brand and facts about where the app runs into the one object that the menu
 * functions take.
 */
import { useMemo } from 'react';
import { useBrand } from '@/core/data/brand/useBrand';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import { isBrowser } from '@/core/platform/flavour';
import { isCoachHost } from '@/core/platform/isCoachHost';
import type { Viewer } from './Viewer';

export function useViewer(): Viewer {
  const user = useSessionUser();
  const brand = useBrand();
  // Gives the same object until user or brand changes; the other facts are read again only then.
  return useMemo(
    () => ({
      user,
      brand,
      inBrowser: isBrowser(),
      onCoachHost: isCoachHost(),
      onLocalhost: window.location.hostname.includes('localhost'),
    }),
    [user, brand],
  );
}
