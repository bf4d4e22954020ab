// @vitest-environment jsdom
import { draw } from '@testing/draw';
import { flushSync } from 'react-dom';
import { expect, test, vi } from 'vitest';
import { AnswerSlider } from './AnswerSlider';

// The page of the tests has no pointers.
Element.prototype.hasPointerCapture = () => false;
/**
 * MouseEvent's constructor ignores pointer fields, so they are assigned to the finished event.
 */
const pointer = (type: string) =>
  Object.assign(new MouseEvent(type, { bubbles: true }), { pointerId: 1, pointerType: 'touch' });

test.each([
  ['lets go', 1, []],
  ['scrolls, and then taps elsewhere,', 0, ['pointercancel']],
])('a finger that %s answers %i times', (_, answers, between) => {
  const onAnswer = vi.fn();
  draw(<AnswerSlider min={1} max={5} value={3} onMove={() => {}} onAnswer={onAnswer} onKeys={() => {}} />);
  const slider = document.querySelector('.MuiSlider-root');
  // The press and the cancel reach the slider itself, the release only the document, like a finger
  // lifted elsewhere. Each flushSync renders before the next event, so after a cancel the release
  // meets a slider that has started anew.
  for (const type of ['pointerdown', ...between]) flushSync(() => slider?.dispatchEvent(pointer(type)));
  flushSync(() => document.dispatchEvent(pointer('pointerup')));
  expect(onAnswer).toHaveBeenCalledTimes(answers);
});
