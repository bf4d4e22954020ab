import type { Browser, Page } from '@playwright/test';

interface TraceEvent {
  name: string;
  /** "X" for a whole event. The trace's end cuts others, which have no length. */
  ph: string;
  pid: number;
  tid: number;
  ts: number;
  /** Start and length on the thread's own clock, in microseconds. It stands while other programs have the processor. */
  tts: number;
  tdur?: number;
}

const SCRIPT = ['FunctionCall', 'RunMicrotasks', 'EvaluateScript', 'v8.evaluateModule'];
const LAYOUT = ['UpdateLayoutTree', 'Layout'];

/**
 * The milliseconds of processor time that the page spends in script during `work`, without the layout that script
 * forces. From a trace, since the browser's own counter leaves out promise callbacks, where React and the database
 * client do much of their work. With `until`, only what began before the page's first `console.timeStamp`.
 */
export async function scriptTime(
  browser: Browser,
  page: Page,
  work: () => Promise<unknown>,
  until?: 'timeStamp',
) {
  await browser.startTracing(page, { categories: ['devtools.timeline', 'v8.execute'] });
  await work();
  const events: TraceEvent[] = JSON.parse(String(await browser.stopTracing())).traceEvents;
  // Only a page's main thread lays out.
  const main = events.find(({ name }) => name === 'Layout');
  if (!main) throw new Error('The page drew nothing.');
  const end = until ? events.find(({ name }) => name === 'TimeStamp')?.ts : Infinity;
  if (end === undefined) throw new Error('The page set no time stamp.');
  const covered = (names: string[]) =>
    timeCovered(
      events.filter(
        ({ name, ph, pid, tid, ts }) =>
          ph === 'X' && pid === main.pid && tid === main.tid && ts < end && names.includes(name),
      ),
    );
  return covered([...SCRIPT, ...LAYOUT]) - covered(LAYOUT);
}

/** An event inside another counts once. */
function timeCovered(events: TraceEvent[]) {
  let total = 0;
  let reached = 0;
  for (const { tts, tdur = 0 } of events.toSorted((a, b) => a.tts - b.tts)) {
    total += Math.max(0, tts + tdur - Math.max(tts, reached));
    reached = Math.max(reached, tts + tdur);
  }
  return total / 1000;
}
