// @vitest-environment jsdom
import { draw, press } from '@testing/draw';
import { useState } from 'react';
import { flushSync } from 'react-dom';
import { expect, test } from 'vitest';
import { Dial } from './Dial';

function SlowHost({ ratings }: { ratings: number[] }) {
  const [value, setValue] = useState<number>();
  const [waits, setWaits] = useState(false);
  return (
    <>
      <Dial label="Status" value={value} onRate={(rating) => ratings.push(rating)} onWait={setWaits} />
      <output>{waits && 'waits'}</output>
      <button type="button" onClick={() => setValue(ratings.at(-1))}>
        Deliver
      </button>
    </>
  );
}

function drawDial() {
  const ratings: number[] = [];
  draw(<SlowHost ratings={ratings} />);
  const dial = document.querySelector<HTMLElement>('[role=slider]');
  return {
    ratings,
    dial,
    type(...keys: string[]) {
      for (const key of keys) {
        flushSync(() => dial?.dispatchEvent(new KeyboardEvent('keydown', { key, bubbles: true })));
      }
    },
    shown: () => [dial?.getAttribute('aria-valuenow'), document.querySelector('output')?.textContent],
  };
}

test('keys only move the knob until Enter, also when the rating before comes back in the middle of it', () => {
  const { ratings, type, shown } = drawDial();
  type('PageUp', 'Enter', 'PageUp', 'ArrowLeft');
  press('Deliver');
  expect(shown()).toEqual(['69', 'waits']);
  expect(ratings).toEqual([60]);
  type('Enter');
  expect(ratings).toEqual([60, 69]);
  expect(shown()).toEqual(['69', '']);
});

test('Escape puts the old value back, and only then is left to the dialog around the dial', () => {
  const { ratings, type, shown } = drawDial();
  const heard: string[] = [];
  const listen = ({ key }: KeyboardEvent) => heard.push(key);
  document.body.addEventListener('keydown', listen);
  type('End', 'Escape');
  expect(shown()).toEqual(['50', '']);
  type('Escape');
  document.body.removeEventListener('keydown', listen);
  expect(heard).toEqual(['End', 'Escape']);
  expect(ratings).toEqual([]);
});

test('going on to another control rates, a look into another window does not', () => {
  const { ratings, dial, type } = drawDial();
  flushSync(() => dial?.focus());
  type('PageDown');
  flushSync(() => dial?.dispatchEvent(new FocusEvent('focusout', { bubbles: true })));
  expect(ratings).toEqual([]);
  flushSync(() => document.querySelector('button')?.focus());
  expect(ratings).toEqual([40]);
});
