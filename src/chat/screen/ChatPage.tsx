import Box from '@mui/material/Box';
import { type ReactNode, useEffect, useRef } from 'react';
import { chatView } from '../session/chatView';
import { useChatState } from './ChatContext';

/** So far from the end, the person has scrolled up to read. */
const READING_ABOVE_PX = 80;

/** The part of the chat that scrolls. It follows the conversation as that grows, unless the person reads above. */
export function ChatPage({ children }: { children: ReactNode }) {
  const scroller = useRef<HTMLDivElement>(null);
  const isEnded = useChatState((state) => chatView(state) === 'ended');
  const newestMessage = useChatState(({ messages }) => messages.at(-1)?.uid);

  useEffect(() => {
    const page = scroller.current;
    if (isEnded) page?.scrollTo({ top: 0 });
    else if (page && newestMessage) return followEnd(page);
  }, [isEnded, newestMessage]);

  return (
    <Box id="scrollableDiv" ref={scroller} sx={{ flex: 1, minHeight: 0, overflow: 'hidden auto' }}>
      <Box sx={{ display: 'flex', flexDirection: 'column', gap: 2, padding: { xs: 2, sm: 3 } }}>
        {children}
      </Box>
    </Box>
  );
}

function followEnd(page: HTMLElement) {
  let follows = true;
  let lastTop = page.scrollTop;

  function onScroll() {
    const isNearEnd = page.scrollHeight - page.clientHeight - page.scrollTop < READING_ABOVE_PX;
    if (isNearEnd || page.scrollTop < lastTop) follows = isNearEnd;
    lastTop = page.scrollTop;
  }

  // The page itself shrinks when a phone's keyboard comes up.
  const sizes = new ResizeObserver(
    () => follows && page.scrollTo({ top: page.scrollHeight, behavior: 'smooth' }),
  );
  for (const element of [page, ...page.children]) sizes.observe(element);
  page.addEventListener('scroll', onScroll, { passive: true });
  return () => {
    sizes.disconnect();
    page.removeEventListener('scroll', onScroll);
  };
}
