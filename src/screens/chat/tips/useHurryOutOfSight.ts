import { useOnInView } from 'react-intersection-observer';
import { useChat } from '../screen/ChatContext';
import { isCoachTyping } from '../session/chatView';
import { hurry } from '../session/pace';

/** The header, and a last line below it that nobody is reading. */
const UNREAD_TOP_PX = 120;

/** A ref for the conversation. Who scrolls past the mentor's answer to read the tips gets it at once, unspoken. */
export function useHurryOutOfSight() {
  const chat = useChat();
  return useOnInView<HTMLDivElement>(
    (isInSight) => {
      const state = chat.getState();
      if (!isInSight && state.tab === 'Mentor' && isCoachTyping(state)) hurry(chat);
    },
    { rootMargin: `-${UNREAD_TOP_PX}px 0px 0px` },
  );
}
