// @vitest-environment jsdom
import { draw } from '@testing/draw';
import { flushSync } from 'react-dom';
import { expect, test, vi } from 'vitest';
import { ChoiceSelect } from './ChoiceSelect';

/**
 * React listens at the root of the tree, so the event has to bubble. flushSync draws its effect
 * before the next line looks at the page.
 */
const act = (on: Element | null, type: string) =>
  flushSync(() => on?.dispatchEvent(new MouseEvent(type, { bubbles: true, button: 0 })));

const DAYS = ['Monday', 'Friday'].map((day) => ({ value: day, label: day }));

// The second between mousedown and mouseup stands for a slow press. Releasing the button over an
// entry must choose nothing, and only a click does.
test('a slow press only opens the list, wherever the list comes to lie', () => {
  vi.useFakeTimers();
  const onChange = vi.fn();
  draw(<ChoiceSelect name="Day" choices={DAYS} value="Friday" onChange={onChange} />);
  act(document.querySelector('[role=combobox]'), 'mousedown');
  vi.advanceTimersByTime(1000);
  const monday = document.querySelector('[role=option]');
  act(monday, 'mouseup');
  expect(onChange).not.toHaveBeenCalled();

  act(monday, 'click');
  expect(onChange).toHaveBeenCalledWith('Monday');
});
