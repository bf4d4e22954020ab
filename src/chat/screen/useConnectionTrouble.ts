import { useConnection } from '@/core/platform/connection';
import { isFailing } from '../session/chatView';
import { useChatState } from './ChatContext';

/** What to tell the person while the chat cannot reach the cloud; nothing while it can. */
export function useConnectionTrouble(): string | undefined {
  const { state, everConnected } = useConnection();
  const failing = useChatState(isFailing);
  if (state === 'lost' && everConnected) return 'Trying to connect with the internet!';
  return state === 'lost' || failing ? 'Connecting with you ...' : undefined;
}
