import { type ReactNode, useEffect } from 'react';
import type { Session } from './createSession';
import { SessionContext } from './SessionContext';
import { followSignOutOfOtherTabs } from './signOut';

/** Runs a session while it is mounted, and hands it to the hooks. */
export function SessionProvider({ session, children }: { session: Session; children: ReactNode }) {
  useEffect(() => session.start(), [session]);
  useEffect(() => followSignOutOfOtherTabs(session), [session]);
  return <SessionContext value={session}>{children}</SessionContext>;
}
