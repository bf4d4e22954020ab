// @vitest-environment jsdom
import { draw, pageText, press } from '@testing/draw';
import { useState } from 'react';
import { expect, test } from 'vitest';
import type { Goal } from '../Goal';
import { useArrangement } from './useArrangement';

const goal = (id: string) => ({ id, intention: id, intentClass: 'inform_intention_sleep' }) as Goal;
const yesterday = { goals: [goal('yesterday')], confirmed: true };
const today = { goals: [goal('today'), goal('yesterday')], confirmed: true };

function List({ settled }: { settled?: boolean }) {
  const [delivery, setDelivery] = useState(yesterday);
  const { places } = useArrangement(delivery, { budget: 9, groupItems: true }, settled);
  return (
    <>
      <button type="button" onClick={() => setDelivery(today)}>
        A new goal
      </button>
      {`: ${places.map(({ ids }) => ids.join(' over ')).join()}`}
    </>
  );
}

test.each([
  [undefined, 'yesterday over today'],
  [false, 'today over yesterday'],
])('in a list that is settled (%s) a new goal is arranged as %s', (settled, places) => {
  draw(<List settled={settled} />);
  press('A new goal');
  expect(pageText()).toContain(`: ${places}`);
});
