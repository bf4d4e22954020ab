import type { MouseEvent } from 'react';
import { showNotice } from '@/core/data/notice';
import { NOT_SAVED } from '@/core/data/unlessRefused';
import { WAITING_TEXT, whenWaiting } from '@/core/data/whenWaiting';
import { isSecondClick } from '@/core/widgets/isSecondClick';

interface Outcome {
  onStored?(): void;
  failedText?: string;
}

// Each button by itself: without a connection a write stays pending, and must not silence the others.
const busyButtons = new WeakSet<EventTarget>();

/**
 * Makes a click handler of a deed, which runs once at a time. A failure or a long wait is a notice: these writes show
 * at once, and may have taken their own button away.
 */
export function deedHandler(
  deed: () => Promise<unknown>,
  { onStored, failedText = NOT_SAVED }: Outcome = {},
) {
  return async (event: MouseEvent) => {
    const button = event.currentTarget;
    if (isSecondClick(event) || busyButtons.has(button)) return;
    busyButtons.add(button);
    try {
      await whenWaiting(deed(), () => showNotice(WAITING_TEXT));
      onStored?.();
    } catch (error) {
      console.error(error);
      showNotice(failedText);
    } finally {
      busyButtons.delete(button);
    }
  };
}
