import { useGateway } from '../gateway/GatewayContext';
import { useSessionStore } from './SessionContext';
import { signOut } from './signOut';

/** The click action that signs out. It brings its own questions, and ends in a reload of every open tab. */
export function useSignOut(): () => void {
  const gateway = useGateway();
  const session = useSessionStore();
  return () => void signOut(gateway, session);
}
