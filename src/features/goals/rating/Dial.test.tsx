// @vitest-environment jsdom
import { draw, press } from '@testing/draw';
import { useState } from 'react';
import { flushSync } from 'react-dom';
import { expect, test } from 'vitest';
import { Dial } from './Dial';

function SlowHost({ ratings }: { ratings: number[] }) {
  const [value, setValue] = useState<number>();
  return (
    <>
      <Dial label="Status" value={value} onRate={(rating) => ratings.push(rating)} />
      <button type="button" onClick={() => setValue(ratings.at(-1))}>
        Deliver
      </button>
    </>
  );
}

test('a run of key presses is one rating, also when the rating before comes back in the middle of it', async () => {
  const ratings: number[] = [];
  draw(<SlowHost ratings={ratings} />);
  const dial = document.querySelector('[role=slider]');
  const type = (key: string) =>
    flushSync(() => dial?.dispatchEvent(new KeyboardEvent('keydown', { key, bubbles: true })));

  for (const key of ['PageUp', 'Enter', 'PageUp', 'ArrowLeft']) type(key);
  press('Deliver');
  expect(dial?.getAttribute('aria-valuenow')).toBe('69');
  await expect.poll(() => ratings).toEqual([60, 69]);
});
