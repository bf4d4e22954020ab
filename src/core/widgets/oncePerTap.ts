import type { MouseEvent } from 'react';
import { isSecondClick } from './isSecondClick';

/** The first tap of a double tap may bring the next question or proposal; the second was not meant for that. */
export const oncePerTap = (action: () => unknown) => (event: MouseEvent) => {
  if (!isSecondClick(event)) action();
};
