import type { MouseEvent } from 'react';

/** A reply can come between the two taps of a double tap; the second must not hit the next question's button. */
export const oncePerTap = (action: () => unknown) => (event: MouseEvent) => {
  if (event.detail <= 1) action();
};
