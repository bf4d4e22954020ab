/*
 * Gives a callback that opens the inspiration dialog, and first starts a search where fewer than
 * two tips are at hand.
 */
import { useCatalogue } from '@/core/data/catalogue/useCatalogue';
import { useChat } from '../screen/ChatContext';
import { searchTips } from '../tips/searchTips';

export function useOpenInspiration(): () => void {
  const chat = useChat();
  const { leadershipQualities } = useCatalogue();
  return () => {
    const { tips } = chat.getState();
    // While `tips` is unset, no search is started here.
    if (tips && tips.found.length + tips.recommended.length < 2) void searchTips(chat, leadershipQualities);
    chat.setState({ dialog: { name: 'inspiration' } });
  };
}
