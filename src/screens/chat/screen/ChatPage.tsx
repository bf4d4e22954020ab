import Box from '@mui/material/Box';
import { type ReactNode, useEffect, useRef } from 'react';
import { scrollBehavior } from '@/core/platform/screen/motion';
import { SCROLLER_ID } from '@/core/platform/screen/scroller';
import { chatView } from '../session/chatView';
import { useChatState } from './ChatContext';

/** So far from the end, the person has scrolled away to read. */
const READING_ABOVE_PX = 80;
/** So much of what stands beyond the conversation comes into sight, to tell that it is there. */
const GLIMPSE_PX = 130;

/** The part of the chat that scrolls. It follows the conversation as that grows, unless the person reads above. */
export function ChatPage({ children }: { children: ReactNode }) {
  const scroller = useRef<HTMLDivElement>(null);
  const isEnded = useChatState((state) => chatView(state) === 'ended');
  // A new message or another tab brings the end back into sight.
  const turn = useChatState(({ messages, tab }) => messages.length > 0 && `${tab} ${messages.at(-1)?.uid}`);

  useEffect(() => {
    const page = scroller.current;
    if (isEnded) page?.scrollTo({ top: 0 });
    else if (page && turn) return followEnd(page);
  }, [isEnded, turn]);

  return (
    <Box id={SCROLLER_ID} ref={scroller} sx={{ flex: 1, minHeight: 0, overflow: 'hidden auto' }}>
      <Box sx={{ display: 'flex', flexDirection: 'column', gap: 2, padding: { xs: 2, sm: 3 } }}>
        {children}
      </Box>
    </Box>
  );
}

/** The scroll position that shows the end of the conversation. */
function endOf(page: HTMLElement) {
  const bottom = page.scrollHeight - page.clientHeight;
  const beyond = page.querySelector('[data-beyond-conversation]');
  if (!beyond) return bottom;
  const below = beyond.getBoundingClientRect().top + GLIMPSE_PX - page.getBoundingClientRect().bottom;
  return Math.max(0, Math.min(bottom, page.scrollTop + below));
}

function followEnd(page: HTMLElement) {
  let follows = true;
  let lastTop = page.scrollTop;

  function onScroll() {
    const isNearEnd = Math.abs(endOf(page) - page.scrollTop) < READING_ABOVE_PX;
    if (isNearEnd || page.scrollTop < lastTop || page.scrollTop > endOf(page)) follows = isNearEnd;
    lastTop = page.scrollTop;
  }

  // The page itself shrinks when a phone's keyboard comes up.
  const sizes = new ResizeObserver(
    () => follows && page.scrollTo({ top: endOf(page), behavior: scrollBehavior() }),
  );
  for (const element of [page, ...page.children]) sizes.observe(element);
  page.addEventListener('scroll', onScroll, { passive: true });
  return () => {
    sizes.disconnect();
    page.removeEventListener('scroll', onScroll);
  };
}
