import { type MouseEvent, useRef } from 'react';

/**
 * For `onClickCapture`. The first click of a double click may put another control under the pointer, as "Sign Up"
 * in the place of "I have an account"; the second click was not meant for that one.
 */
export function useStrayClickGuard() {
  const aimedAt = useRef<Element>(null);
  return (event: MouseEvent) => {
    const control = event.target instanceof Element ? event.target.closest('a, button') : null;
    if (event.detail <= 1) aimedAt.current = control;
    if (control === aimedAt.current) return;
    event.preventDefault();
    event.stopPropagation();
  };
}
