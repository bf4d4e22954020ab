import { useEffect } from 'react';
import { scrollBehavior } from '@/core/platform/screen/motion';

const FRAME = '.MuiDialogContent-root';
const TAKING_OVER = ['pointerdown', 'wheel', 'keydown', 'click'];

/** Leads to a part of the item, and again as goals and comments arrive around it, until the person takes over. */
export function Jump({ to }: { to: { current: HTMLElement | null } }) {
  useEffect(() => {
    const content = to.current?.closest(`${FRAME} > *`);
    if (!content) return;
    const sizes = new ResizeObserver(() => scrollTo(to.current));
    sizes.observe(content);
    const stop = () => {
      sizes.disconnect();
      for (const type of TAKING_OVER) window.removeEventListener(type, stop, true);
    };
    for (const type of TAKING_OVER) window.addEventListener(type, stop, true);
    return stop;
  }, [to]);
  return null;
}

/** Moves only the dialog's content. `scrollIntoView` would also pull sideways at a dialog that still slides in. */
export function scrollTo(target: HTMLElement | null) {
  const frame = target?.closest(FRAME);
  if (!target || !frame) return;
  const below = target.getBoundingClientRect().top - frame.getBoundingClientRect().top - 12;
  frame.scrollTo({ top: frame.scrollTop + below, behavior: scrollBehavior() });
}
