import { screenScroller } from '@/core/platform/screen/scroller';

/**
 * A ref for what comes late, above words that are being read and buttons that are being reached for. The page scrolls by
 * its height, so that they stay where they are, and is made long enough for that while it is there.
 */
export function giveWayAbove(late: HTMLElement | null) {
  const page = screenScroller();
  const content = page?.firstElementChild;
  const next = late?.nextElementSibling;
  if (!page || !next || !(content instanceof HTMLElement)) return;

  const { top } = next.getBoundingClientRect();
  const push = top - late.getBoundingClientRect().top;
  // Whoever reads further up sees nothing of it.
  if (top - push > page.getBoundingClientRect().bottom) return;
  const scrollTop = page.scrollTop + push;
  content.style.minHeight = `calc(100% + ${scrollTop}px)`;
  page.scrollTo({ top: scrollTop, behavior: 'instant' });
  return () => {
    content.style.minHeight = '';
  };
}
