import { useCallback, useEffectEvent, useState } from 'react';
import { observe } from 'react-intersection-observer';

interface Options {
  /** So many pixels beyond the edge count as in view. */
  margin?: number;
  /** Stays in view once it has been. */
  once?: boolean;
  /** For what is known to be in view when it is first drawn. */
  atOnce?: boolean;
  onChange?(inView: boolean): void;
}

/**
 * Whether an element is in view. An observer's margin ends at whatever scrolls within its root, so the root is the
 * nearest element that scrolls: the screen's own, or a dialog's.
 */
export function useInView({ margin = 0, once = false, atOnce = false, onChange }: Options = {}) {
  const [inView, setInView] = useState(atOnce);
  const tell = useEffectEvent((isNow: boolean) => {
    setInView(isNow);
    onChange?.(isNow);
  });
  const isSettled = once && inView;

  const ref = useCallback(
    (element: Element | null) =>
      element && !isSettled
        ? observe(element, tell, { root: scrollerAround(element), rootMargin: `${margin}px` })
        : undefined,
    [isSettled, margin],
  );
  return { ref, inView };
}

function scrollerAround({ parentElement: parent }: Element): Element | null {
  if (!parent || /auto|scroll/.test(getComputedStyle(parent).overflowY)) return parent;
  return scrollerAround(parent);
}
