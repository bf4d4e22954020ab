// @vitest-environment jsdom
import { draw, pageText, press } from '@testing/draw';
import { expect, test } from 'vitest';
import { useDeed } from './useDeed';

/**
 * Holds the ends of each deed that has begun, so the test decides when and in what order they
 * finish.
 */
const started: { row: string; end(message: string): void; refuse(error: Error): void }[] = [];

function Rows() {
  const { run, busy, statusLine } = useDeed();
  const start = (row: string) =>
    run(() => new Promise((end, refuse) => started.push({ row, end, refuse })), row);
  return (
    <>
      {['a', 'b', 'c'].map((row) => (
        <button key={row} type="button" onClick={() => start(row)}>
          {row}
        </button>
      ))}
      {busy ? 'busy' : 'free'}
      {statusLine}
    </>
  );
}

test('rows that share a line run side by side, each once, and no success covers a failure', async () => {
  draw(<Rows />);
  // The second press on a and on b comes while the first still runs, and the same subject is not
  // started twice. Five presses start three deeds.
  for (const row of 'aabcb') press(row);
  expect(started.map(({ row }) => row)).toEqual(['a', 'b', 'c']);

  started[0]?.refuse(new Error('Refused a'));
  await expect.poll(pageText).toContain('busyRefused a');
  // b and c succeed after a has failed, yet the line keeps the refusal.
  for (const { row, end } of started.slice(1)) end(`Added ${row}`);
  await expect.poll(pageText).toContain('freeRefused a');

  // With nothing running, a new press begins afresh: it is the fourth deed, at index 3, and its
  // success may replace the old failure.
  press('a');
  started[3]?.end('Added a');
  await expect.poll(pageText).toContain('freeAdded a');
});
