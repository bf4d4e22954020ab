import { parsePath } from 'react-router';
import { readStoredAuthUser } from '@/core/data/session/storedAuthUser';
import { findRoute } from './findRoute';
import { AdminFrame } from './Layout';
import { SignInPage } from './routeTable';

/** Fetches the code of the first screen while the session is still finding out who is there. */
export function preloadRoute(hash: string): void {
  const { Screen, layout, guard } = findRoute(parsePath(hash.slice(1)).pathname ?? '/');
  if (guard && !readStoredAuthUser()) {
    void SignInPage.preload();
    return;
  }
  Screen.preload?.();
  if (layout === 'admin') void AdminFrame.preload();
}
