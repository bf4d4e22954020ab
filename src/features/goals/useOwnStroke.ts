import { useEffect, useEffectEvent, useRef } from 'react';

/**
 * Gives the ref for an element that a finger moves. Where `touch-action` forbids scrolling, Chromium still lets a quick
 * stroke glide on unseen, and for a second takes any tap as the wish to stop it. A cancelled stroke does not glide.
 */
export function useOwnStroke(isOwn: () => boolean) {
  const element = useRef<HTMLElement>(null);
  const cancel = useEffectEvent((move: TouchEvent) => {
    if (move.cancelable && isOwn()) move.preventDefault();
  });
  useEffect(() => {
    const { current } = element;
    const listener = (move: TouchEvent) => cancel(move);
    // React's own touch listeners are passive, and cannot cancel.
    current?.addEventListener('touchmove', listener, { passive: false });
    return () => current?.removeEventListener('touchmove', listener);
  }, []);
  return element;
}
