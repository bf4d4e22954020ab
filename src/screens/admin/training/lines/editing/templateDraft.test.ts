/*
 * Checks the way from a stored template to the draft of its dialog and back: button rows, payloads
 * that follow their title, and what a save writes or refuses. The functions are called directly,
 * with nothing drawn.
 */
import { expect, test } from 'vitest';
import { write } from '@/features/editors/frame/Verdict';
import {
  type ButtonRow,
  buttonRowsOf,
  buttonsOf,
  decideTemplate,
  openTemplate,
  withTitle,
} from './templateDraft';

/**
 * Goes letter by letter, as the input does, since the payload has to follow at each step.
 */
const typed = (row: ButtonRow, text: string) =>
  [...text].reduce((before, letter) => withTitle(before, `${before.title}${letter}`), row);

test('a long answer typed into a far row makes one button, with a cut title and the whole payload', () => {
  const answer = 'I will ask my team on Monday';
  const rows = buttonRowsOf([{ title: 'A stored title that is long', payload: 'kept' }]);
  // The answer has 28 characters and is cut to 16 and the dots. The stored title has 27 but was
  // not edited, so it stays whole. The empty rows between the two drop out.
  expect(buttonsOf(rows.with(4, typed({ title: '', payload: '' }, answer)))).toEqual([
    { title: 'A stored title that is long', payload: 'kept' },
    { title: 'I will ask my te...', payload: answer },
  ]);
});

test.each([
  ['talk', 'talking', 'talking'],
  ['I would like to talk', 'Yes', 'I would like to talk'],
])('the payload %j under the new title %j', (payload, title, after) => {
  expect(withTitle({ title: 'talk', payload }, title).payload).toBe(after);
});

test('a text of blanks is refused', () => {
  expect(decideTemplate(undefined, { ...openTemplate(undefined), text: '  ' }, 'c').kind).toBe('refuse');
});

test("a save drops the placeholder's explanation and emptied buttons, and leaves an unchanged event", () => {
  const stored = {
    text: ' Why? ',
    attachment: { explanation: 'EXPLANATION OF QUESTION', event: 'dialogue_end' },
    buttons: [{ title: 1, payload: 'one' }],
  };
  // `toEqual` ignores keys that are undefined, so the dropped explanation and buttons need not be
  // listed.
  expect(decideTemplate(stored, { ...openTemplate(stored), rows: buttonRowsOf() }, 'c')).toEqual(
    write({ text: 'Why?', attachment: { event: 'dialogue_end', utterance_class: 'c' } }, { isWhole: true }),
  );
});
