import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import type { NluExampleResult } from '@/core/data/records/training';
import { checkList } from './checkList';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

/** A text tells how the parser reads it: "own 0.8", "other 0.9", "👍" without a class, or "down". */
function readingOf(text: string) {
  if (text === '👍') return null;
  const [intent, accuracy] = text.split(' ');
  return accuracy ? ({ text, intent, accuracy: Number(accuracy) } as NluExampleResult) : undefined;
}

function start(entries: string[], { delays = [0], known = [] as string[], movesAside = false } = {}) {
  const scene = {
    list: entries,
    sent: [] as string[],
    reported: [] as string[],
    stop: new AbortController(),
  };
  const began = Date.now();
  const outcome = checkList({
    entries: () => scene.list,
    intent: 'own',
    known: new Map(known.map((text) => [text, readingOf(text) as NluExampleResult])),
    async parse(text) {
      const delay = delays[scene.sent.length % delays.length];
      scene.sent.push(`${Date.now() - began} ${text}`);
      await new Promise((resolve) => setTimeout(resolve, delay));
      return readingOf(text);
    },
    onResult({ text }, verdict) {
      scene.reported.push(`${verdict} ${text}`);
      if (movesAside && verdict !== 'correct') scene.list = scene.list.filter((entry) => entry !== text);
    },
    signal: scene.stop.signal,
  });
  return Object.assign(scene, { end: () => vi.runAllTimersAsync().then(() => outcome) });
}

const MIXED = ['other 0.9', 'own 1', 'own 0.45', 'other 0.9', 'own 0.5', '', 'own 1'];

test.each([
  ['prompt', [0]],
  ['late', [5000]],
  ['disordered', [3000, 10, 1200]],
])('with %s replies each entry counts once, moved or not', async (_, delays) => {
  for (const movesAside of [false, true]) {
    const check = start(MIXED, { delays, movesAside });
    expect(await check.end()).toEqual({ status: 'done', figure: (2.5 / 7).toFixed(2) });
    expect(check.sent).toEqual(['0 other 0.9', '500 own 1', '1000 own 0.45', '1500 own 0.5']);
    expect(check.reported.sort()).toEqual([
      'correct own 0.5',
      'correct own 1',
      'false other 0.9',
      'low own 0.45',
    ]);
  }
});

test.each([
  ['are not sent again, and count from above 0.4', ['own 0.45', 'own 0.4'], 0, '0.23'],
  ['are ignored while there is only one', ['own 0.45'], 2, '0.00'],
])('known results %s', async (_, known, requests, figure) => {
  const check = start(['own 0.45', 'own 0.4'], { known });
  expect(await check.end()).toEqual({ status: 'done', figure });
  expect(check.sent).toHaveLength(requests);
});

test('known results are reported too, so that an earlier look at the list spares no example', async () => {
  const entries = ['own 0.45', 'own 0.4', 'other 0.9', 'own 1'];
  const check = start(entries, { known: entries, movesAside: true });
  expect(await check.end()).toEqual({ status: 'done', figure: '0.36' });
  expect(check.reported).toEqual(['correct own 0.45', 'low own 0.4', 'false other 0.9', 'correct own 1']);
  expect([check.sent, check.list]).toEqual([[], ['own 0.45', 'own 1']]);
});

test('an entry that leaves the list before its turn is neither sent nor counted', async () => {
  const check = start(['own 1', 'other 1']);
  check.list = ['own 1'];
  expect(await check.end()).toEqual({ status: 'done', figure: '1.00' });
});

test('one failed reply leaves the list without a figure, and the rest is still checked', async () => {
  const check = start(['down', 'own 1']);
  expect(await check.end()).toEqual({ status: 'failed', failures: 1 });
  expect(check.reported).toEqual(['correct own 1']);
});

test.each([
  [['own 1', '👍', 'own 0.5', '👍'], '0.75'],
  [['👍'], undefined],
])('of %j, what has no class counts for nothing', async (entries, figure) => {
  const check = start(entries);
  expect(await check.end()).toEqual({ status: 'done', figure });
  expect(check.reported).toHaveLength(entries.filter((entry) => entry !== '👍').length);
});

test('a stopped check sends no more, and drops the replies that are on their way', async () => {
  const check = start(['other 1', 'own 1'], { delays: [100] });
  check.stop.abort();
  expect(await check.end()).toEqual({ status: 'stopped' });
  expect([check.sent, check.reported]).toEqual([['0 other 1'], []]);
});
