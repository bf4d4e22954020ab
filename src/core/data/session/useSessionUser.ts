import { useRef } from 'react';
import type { SessionUser } from '../records/user';
import { useSession } from './useSession';

/** The signed-in person, live. For screens behind a guard. */
export function useSessionUser(): SessionUser {
  const { user } = useSession();
  // A screen on its way out may be drawn once more after the session has ended.
  const last = useRef(user);
  if (user) last.current = user;
  if (!last.current) throw new Error('useSessionUser is for screens behind a guard');
  return last.current;
}
