import { type ReactNode, useEffect, useState } from 'react';
import { useLocation } from 'react-router';
import { useStore } from 'zustand';
import { loadOwnBrand } from '@/core/data/brand/loadOwnBrand';
import { renewSignIn } from '@/core/data/gateway/accounts';
import type { FirebaseGateway } from '@/core/data/gateway/createGateway';
import { useGateway } from '@/core/data/gateway/GatewayContext';
import { inBackground } from '@/core/data/inBackground';
import type { SessionUser } from '@/core/data/records/user';
import { createSession, type Session } from '@/core/data/session/createSession';
import { isUsableRecord } from '@/core/data/session/isUsableRecord';
import { keepAccountEmail } from '@/core/data/session/keepAccountEmail';
import { keepRankings } from '@/core/data/session/keepRankings';
import { proveEmail } from '@/core/data/session/proveEmail';
import { useSessionStore } from '@/core/data/session/SessionContext';
import { SessionProvider } from '@/core/data/session/SessionProvider';
import { awaitsReload, leaveDeleted, signOutPrompt } from '@/core/data/session/signOut';
import { loadAnonymousPassword } from '@/core/platform/anonymousPassword';
import { usePageVisible } from '@/core/platform/screen/usePageVisible';
import { noteJourney } from '@/core/platform/timezone';
import { useHasElapsed } from '@/core/platform/useHasElapsed';
import { ROUTES } from '@/core/routes';
import { lazyComponent } from '@/core/widgets/lazyComponent';
import { LoadingProgress } from '@/core/widgets/status/LoadingProgress';
import { entryProgress } from './entry/entryProgress';
import { FAREWELLS } from './farewells';
import { moveAnonymousPassword } from './moveAnonymousPassword';
import { SignedOutPage } from './SignedOutPage';

/** These pages are for people who are not signed in, and need not wait to hear whether somebody is. */
const ROUTES_WITHOUT_WAIT: string[] = [ROUTES.SIGN_IN, ROUTES.SIGN_UP, ROUTES.CREATOR_SIGN_UP];
/** A loading page for a shorter wait would only flicker, and drawing it would make the wait longer. */
const UNNOTICED_MS = 400;
const FETCH_DIALOGS_AFTER_MS = 3000;

const AccountDialogs = lazyComponent(() => import('./AccountDialogs'), 'AccountDialogs');

function accountSession(gateway: FirebaseGateway) {
  let last: SessionUser | undefined;
  let rank: ReturnType<typeof keepRankings> | undefined;
  const session = createSession(gateway, {
    repairRecord: async (account) =>
      (await import('./entry/repairOnArrival')).repairOnArrival(gateway, account),
    onUser(user) {
      const isArriving = user.uid !== last?.uid;
      void loadOwnBrand(gateway, user, isArriving ? undefined : last?.programCode);
      if (isArriving) {
        void loadAnonymousPassword(user.uid);
        rank = keepRankings(gateway, user.uid);
      } else if (user.passwordChangedAt !== last?.passwordChangedAt) {
        // Another device may have changed it, and so ended this sign-in.
        inBackground(gateway, renewSignIn(gateway), 'renewSignIn');
      }
      last = user;
      fillGaps(gateway, user);
      moveAnonymousPassword(gateway, user);
      rank?.(user);
      keepAccountEmail(gateway, user);
      inBackground(gateway, proveEmail(gateway, user), 'proveEmail');
    },
    onSignInLost: () => entryProgress.setState({ farewell: FAREWELLS.ended }),
    onDeleted: (deletion) => void leaveDeleted(gateway, session, FAREWELLS[deletion]),
  });
  return session;
}

/** Not only on arrival: a coach may empty the main module while the client's app is open. */
function fillGaps(gateway: FirebaseGateway, user: SessionUser) {
  if (isUsableRecord(user)) return;
  const completion = import('./entry/completeRecord').then(({ completeRecord }) =>
    completeRecord(gateway, user.uid),
  );
  inBackground(gateway, completion, 'completeRecord');
}

/** Stands inside the router and around the routes, which it shows once it is known who is there. */
export function AccountSession({ children }: { children: ReactNode }) {
  const gateway = useGateway();
  const [session] = useState(() => accountSession(gateway));
  const loading = useStore(session, (state) => state.loading);
  const { pathname } = useLocation();
  useJourneys(session);
  if (useStore(awaitsReload)) return <SignedOutPage />;

  return (
    <SessionProvider session={session}>
      {loading && !ROUTES_WITHOUT_WAIT.includes(pathname) ? <Verifying /> : children}
      <Dialogs />
    </SessionProvider>
  );
}

/** People travel with the app open, and reminders would keep the old hours. */
function useJourneys(session: Session) {
  const gateway = useGateway();
  const isVisible = usePageVisible();
  useEffect(() => {
    const { user } = session.getState();
    if (isVisible && user) noteJourney(gateway, user);
  }, [isVisible, gateway, session]);
}

function Verifying() {
  if (!useHasElapsed(UNNOTICED_MS)) return null;
  return (
    <LoadingProgress
      type="LoadingPageAnimated"
      allowRefresh
      loadingText={navigator.onLine ? "I'm verifying our secure link" : "I'm trying to connect"}
    />
  );
}

/** They stay out of the first screen, but come soon after it: they are needed most when the connection is gone. */
function Dialogs() {
  const isEntering = useStore(entryProgress, (progress) => progress.isDialogOpen);
  const isLeaving = useStore(signOutPrompt, Boolean);
  const isAsked = useStore(useSessionStore(), ({ user }) => Boolean(user?.teamsUnconfirmed));
  const [isWanted, setWanted] = useState(false);
  if ((isEntering || isLeaving || isAsked) && !isWanted) setWanted(true);

  useEffect(() => {
    const timer = setTimeout(AccountDialogs.preload, FETCH_DIALOGS_AFTER_MS);
    return () => clearTimeout(timer);
  }, []);

  return isWanted && <AccountDialogs />;
}
