// @vitest-environment jsdom
import { draw, press } from '@testing/draw';
import { expect, test, vi } from 'vitest';
import { DotStepper } from './DotStepper';

// A missing index and 9, which is past the end, both count as 0, so Next gives 1. The ends wrap: 3
// to 0, 0 to 3.
test.each([
  [undefined, 'Next', 1],
  [3, 'Next', 0],
  [9, 'Next', 1],
  [2, 'Previous', 1],
  [0, 'Previous', 3],
])('of four steps, from %s "%s" leads to %i', (activeStep, button, index) => {
  const onStep = vi.fn();
  draw(<DotStepper steps={4} activeStep={activeStep} handlerSteps={onStep} showBackButton />);
  press(button);
  expect(onStep.mock.calls).toEqual([[index]]);
});
