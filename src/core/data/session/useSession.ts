import { useStore } from 'zustand';
import type { SessionState } from './createSession';
import { useSessionStore } from './SessionContext';

/** For guards, and for screens that also show while nobody is signed in. */
export const useSession = (): SessionState => useStore(useSessionStore());
