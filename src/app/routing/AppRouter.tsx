import { useEffect } from 'react';
import { useLocation } from 'react-router';
import { useGateway } from '@/core/data/gateway/GatewayContext';
import { inBackground } from '@/core/data/inBackground';
import { NO_ACCESS_TEXT } from '@/core/data/session/roles';
import { useSession } from '@/core/data/session/useSession';
import { noteNavigation } from '@/core/platform/back/followBackButton';
import { findRoute } from './findRoute';
import { Layout } from './Layout';
import { SignInPage } from './routeTable';
import { ScreenBoundary } from './ScreenBoundary';
import { takeRelease } from './takeRelease';

/** Draws the route of the address. Where its guard refuses, the sign-in page stands in and the address stays. */
export function AppRouter() {
  const { pathname } = useLocation();
  const { user } = useSession();
  const gateway = useGateway();
  const boundary = { gateway, path: pathname };
  const { Screen, layout, guard } = findRoute(pathname);
  useEffect(noteNavigation);
  // biome-ignore lint/correctness/useExhaustiveDependencies: a change of screen is the occasion.
  useEffect(() => inBackground(gateway, takeRelease(gateway), 'takeRelease'), [gateway, pathname]);

  // The inner boundary keeps the menus when a screen fails; the outer one is for the layout itself.
  return (
    <ScreenBoundary {...boundary}>
      {guard && !guard(user) ? (
        <SignInPage errorMessage={user && NO_ACCESS_TEXT} />
      ) : (
        <Layout layout={layout}>
          <ScreenBoundary {...boundary}>
            <Screen />
          </ScreenBoundary>
        </Layout>
      )}
    </ScreenBoundary>
  );
}
