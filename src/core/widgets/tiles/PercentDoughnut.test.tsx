// @vitest-environment jsdom
import { draw, pageText } from '@testing/draw';
import { expect, test } from 'vitest';
import { PercentDoughnut } from './PercentDoughnut';

// 42.6 rounds up to 43, 130 is capped at 100, and a negative, NaN or missing percentage counts as
// 0.
test.each([
  [42.6, '43%'],
  [130, '100%'],
  [-5, '0%'],
  [Number.NaN, '0%'],
  [undefined, '0%'],
])('shows %s as %s', (percentage, text) => {
  draw(<PercentDoughnut percentage={percentage} />);
  expect(pageText()).toBe(text);
});
