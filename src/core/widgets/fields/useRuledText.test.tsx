// @vitest-environment jsdom
import { draw } from '@testing/draw';
import { useState } from 'react';
import { flushSync } from 'react-dom';
import { expect, test } from 'vitest';
import { codeFrom } from '@/core/data/codeFrom';
import { RuledTextField } from './RuledTextField';

let stored = '';

function CodeField() {
  const [code, setCode] = useState('');
  stored = code;
  return <RuledTextField value={code} rule={(typed) => typed && codeFrom(typed)} onChange={setCode} />;
}

const field = () => document.querySelector('input') as HTMLInputElement;

/** Types as a browser does: the page learns of it when the text stands there. */
function type(text: string, caret: number, how: InputEventInit = {}) {
  const setValue = Object.getOwnPropertyDescriptor(HTMLInputElement.prototype, 'value')?.set;
  setValue?.call(field(), text);
  field().setSelectionRange(caret, caret);
  flushSync(() => field().dispatchEvent(new InputEvent('input', { bubbles: true, ...how })));
}

test('a rule waits for the end of a composition, while the host already has its result', () => {
  draw(<CodeField />);
  type('ac', 2, { isComposing: true });
  type('acme', 4, { isComposing: true });
  expect([field().value, stored]).toEqual(['acme', '#ACME']);

  flushSync(() => field().dispatchEvent(new CompositionEvent('compositionend', { bubbles: true })));
  expect([field().value, field().selectionStart, stored]).toEqual(['#ACME', 5, '#ACME']);
});

test('the caret stays behind what was inserted', () => {
  draw(<CodeField />);
  type('#ACME', 5);
  type('#ACx-yME', 6);
  expect([field().value, field().selectionStart]).toEqual(['#ACXYME', 5]);
});

test('what is undone is shown as it was', () => {
  draw(<CodeField />);
  type('#A', 2);
  type('a', 1, { inputType: 'historyUndo' });
  expect([field().value, stored]).toEqual(['a', '#A']);
});
