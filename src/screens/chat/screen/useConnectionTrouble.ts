import { CONNECTING_TEXT, RECONNECTING_TEXT } from '@/core/platform/connection/connectionTexts';
import { useConnection } from '@/core/platform/connection/useConnection';
import { isFailing } from '../session/chatView';
import { useChatState } from './ChatContext';

/** What to tell the person while the chat cannot reach the cloud; nothing while it can. */
export function useConnectionTrouble(): string | undefined {
  const { state, everConnected } = useConnection();
  const failing = useChatState(isFailing);
  if (state === 'lost' && everConnected) return RECONNECTING_TEXT;
  return state === 'lost' || failing ? CONNECTING_TEXT : undefined;
}
