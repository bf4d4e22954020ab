import { useEffect, useState } from 'react';
import { now } from '@/core/platform/clock';

const ACTS = [
  'pointerdown',
  'pointermove',
  'touchmove',
  'wheel',
  'keydown',
  'focusin',
  'click',
  // Looking at the app again is one too.
  'visibilitychange',
];

const thisSecond = () => Math.floor(now().getTime() / 1000) * 1000;

/** When the person last did anything in the app, or came to this screen. To the second, in milliseconds since the epoch. */
export function useLastAct(): number {
  const [time, setTime] = useState(thisSecond);
  useEffect(() => {
    const following = new AbortController();
    const note = () => setTime(thisSecond());
    for (const act of ACTS) {
      window.addEventListener(act, note, { capture: true, passive: true, signal: following.signal });
    }
    return () => following.abort();
  }, []);
  return time;
}
