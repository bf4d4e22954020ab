import { createContext, useContext } from 'react';
import type { Session } from './createSession';

export const SessionContext = createContext<Session | undefined>(undefined);

/** The session itself, for the steps that sign somebody in. Screens take `useSession` or `useSessionUser`. */
export function useSessionStore(): Session {
  const session = useContext(SessionContext);
  if (!session) throw new Error('The session hooks need a SessionProvider above them');
  return session;
}
