import { useEffect, useReducer } from 'react';
import { now } from './clock';

const MINUTE_MS = 60_000;
/** Timers may fire a little early, which would miss a window that opens on the minute. */
const SLACK_MS = 20;

/** The time. Draws again with each step of the clock, and when the app comes back into view: timers sleep with it. */
export function useNow(stepMs = MINUTE_MS): Date {
  const [, redraw] = useReducer((count: number) => count + 1, 0);

  useEffect(() => {
    let timer: number | undefined;
    function schedule() {
      window.clearTimeout(timer);
      timer = window.setTimeout(tick, stepMs - (now().getTime() % stepMs) + SLACK_MS);
    }
    function tick() {
      redraw();
      schedule();
    }
    schedule();
    document.addEventListener('visibilitychange', tick);
    return () => {
      window.clearTimeout(timer);
      document.removeEventListener('visibilitychange', tick);
    };
  }, [stepMs]);

  return now();
}
