// @vitest-environment jsdom
import { draw, pageText, press } from '@testing/draw';
import { useState } from 'react';
import { expect, test } from 'vitest';
import type { Goal } from '../Goal';
import { useArrangement } from './useArrangement';

const goal = (id: string) => ({ id, intention: id, intentClass: 'inform_intention_sleep' }) as Goal;
const yesterday = { goals: [goal('yesterday')], confirmed: true };
const today = { goals: [goal('today'), goal('yesterday')], confirmed: true };

function List() {
  const [now, setNow] = useState({ delivery: yesterday, isHeld: false, occasion: 'running' });
  const { places } = useArrangement(now.delivery, { budget: 9, groupItems: true }, now);
  const change = (name: string, changes: Partial<typeof now>) => (
    <button type="button" onClick={() => setNow({ ...now, ...changes })}>
      {name}
    </button>
  );
  return (
    <>
      {change('A new goal', { delivery: today })}
      {change('Open a goal', { isHeld: true })}
      {change('Results', { occasion: 'ended' })}
      {change('Close the goal', { isHeld: false })}
      {`: ${places.map(({ ids }) => ids.join(' over ')).join()}`}
    </>
  );
}

test('a new goal is folded under the one that has its place, until there is an occasion to arrange them anew', () => {
  draw(<List />);
  press('A new goal');
  expect(pageText()).toContain(': yesterday over today');
  press('Open a goal');
  press('Results');
  expect(pageText()).toContain(': yesterday over today');
  press('Close the goal');
  expect(pageText()).toContain(': today over yesterday');
});
