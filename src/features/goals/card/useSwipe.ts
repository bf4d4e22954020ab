import { type MouseEvent, type PointerEvent, useRef, useState } from 'react';
import { useOwnStroke } from '../useOwnStroke';

/** A short swipe covers 30 % of the width, a long one half of it. "Begun" is less than that, and does nothing. */
export interface Swipe {
  side: 'left' | 'right';
  reach: 'begun' | 'short' | 'long';
}

export const SWIPES: Swipe[] = (['left', 'right'] as const).flatMap((side) =>
  (['begun', 'short', 'long'] as const).map((reach) => ({ side, reach })),
);
export const nameOf = ({ side, reach }: Swipe) => `${side}-${reach}`;

/** Less than this is a tap with an unsteady hand. */
const SLACK_PX = 8;

function swipeOf(share: number): Swipe {
  const covered = Math.abs(share);
  return {
    side: share < 0 ? 'left' : 'right',
    reach: covered >= 0.5 ? 'long' : covered >= 0.3 ? 'short' : 'begun',
  };
}

interface Options {
  disabled?: boolean;
  onSwiped(swipe: Swipe): void;
}

/**
 * Lets an element be pulled sideways by finger or mouse; give it `touch-action: pan-y`. It is moved directly, past
 * React, and its parent bears the name of the swipe so far in `data-swipe`.
 */
export function useSwipe({ disabled, onSwiped }: Options) {
  const [isSwiping, setSwiping] = useState(false);
  const grip = useRef<{ pointerId: number; x: number; y: number; width: number; swipe?: Swipe }>(undefined);
  const hasMoved = useRef(false);
  const ref = useOwnStroke(() => Boolean(grip.current?.swipe));

  function onPointerDown({
    currentTarget,
    pointerId,
    clientX,
    clientY,
    button,
    isPrimary,
  }: PointerEvent<HTMLElement>) {
    if (!isPrimary) return;
    hasMoved.current = false;
    if (!disabled && button === 0)
      grip.current = { pointerId, x: clientX, y: clientY, width: currentTarget.offsetWidth };
  }

  function onPointerMove({ currentTarget, pointerId, clientX, clientY, buttons }: PointerEvent<HTMLElement>) {
    const held = grip.current;
    if (held?.pointerId !== pointerId || buttons === 0) return;
    const [sideways, down] = [clientX - held.x, clientY - held.y];
    if (!held.swipe) {
      if (Math.max(Math.abs(sideways), Math.abs(down)) < SLACK_PX) return;
      hasMoved.current = true;
      if (Math.abs(down) > Math.abs(sideways)) {
        grip.current = undefined;
        return;
      }
      currentTarget.setPointerCapture(pointerId);
      setSwiping(true);
    }
    currentTarget.style.transform = `translateX(${sideways}px)`;
    held.swipe = swipeOf(sideways / held.width);
    currentTarget.parentElement?.setAttribute('data-swipe', nameOf(held.swipe));
  }

  function release({ currentTarget, pointerId, type }: PointerEvent<HTMLElement>) {
    if (grip.current?.pointerId !== pointerId) return;
    const made = grip.current.swipe;
    grip.current = undefined;
    currentTarget.parentElement?.removeAttribute('data-swipe');
    currentTarget.style.transform = '';
    setSwiping(false);
    if (type === 'pointerup' && made && made.reach !== 'begun') onSwiped(made);
  }

  return {
    isSwiping,
    handlers: { ref, onPointerDown, onPointerMove, onPointerUp: release, onPointerCancel: release },
    /** A mouse ends any drag with a click. One made by the keyboard has no `detail`. */
    endsSwipe: (click: MouseEvent) => hasMoved.current && click.detail > 0,
  };
}
