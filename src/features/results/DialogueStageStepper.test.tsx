// @vitest-environment jsdom
import { draw, pageText, press } from '@testing/draw';
import { expect, test } from 'vitest';
import { DialogueStageStepper } from './DialogueStageStepper';

const ended = { phase: 'ended' };

// The step is counted from the latest ended stage, so gaps before it do not matter. In the last
// row nothing is current: `querySelector` finds null, and `?.` turns that into the expected
// undefined.
test.each([
  [{ mindset: { phase: 'started' } }, 'Mindset'],
  [{ awareness: ended, activities: { phase: 'paused' } }, 'Actions'],
  [{ mindset: ended, insights: ended }, 'Results'],
  [{ insights: ended, end: ended }, undefined],
])('%o stands at %s', (stages, label) => {
  draw(<DialogueStageStepper stages={stages} />);
  expect(document.querySelector('[aria-current]')?.textContent).toBe(label);
});

test('without stages there is nothing', () => {
  draw(<DialogueStageStepper stages={{}} />);
  expect(pageText()).toBe('');
});

test.each([
  [false, 'Results', 'You will receive your rewards'],
  [true, 'Done:Results', 'Below are some suggestions'],
])('finished %s: a tap on "%s" explains it', async (finished, name, text) => {
  // Only `mindset` has ended here, so it is `finished` alone that makes the last step done.
  // "Done:" is the title of its icon.
  draw(<DialogueStageStepper stages={{ mindset: ended }} finished={finished} />);
  press(name);
  await expect.poll(pageText).toContain(text);
});
