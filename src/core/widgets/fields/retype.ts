type Field = HTMLInputElement | HTMLTextAreaElement;

/**
 * Turns the typed text of a field into another, as if that had been typed too: the caret stays at its place in the
 * words, and the field can undo it. Setting the value would lose both.
 */
export function retype(field: Field, text: string): void {
  const typed = field.value;
  if (text === typed) return;
  const { start, end } = difference(typed, text);
  const inserted = text.slice(start, text.length - end);
  const caret = caretAfter(field.selectionEnd ?? typed.length, typed, text, end);

  field.setSelectionRange(start, typed.length - end);
  // It is called outdated, but nothing else writes into the field's history.
  const isDone = document.execCommand?.(inserted ? 'insertText' : 'delete', false, inserted);
  if (!isDone || field.value !== text) field.value = text;
  field.setSelectionRange(caret, caret);
}

/** How much of both texts is equal at their start and at their end. */
function difference(typed: string, text: string) {
  const [before, after] = [[...typed], [...text]];
  const shorter = Math.min(before.length, after.length);
  let [first, last] = [0, 0];
  while (first < shorter && before[first] === after[first]) first++;
  while (last < shorter - first && before.at(-1 - last) === after.at(-1 - last)) last++;
  return {
    start: before.slice(0, first).join('').length,
    end: before.slice(before.length - last).join('').length,
  };
}

function caretAfter(caret: number, typed: string, text: string, end: number) {
  const isBehindChange = caret >= typed.length - end;
  return isBehindChange ? text.length - (typed.length - caret) : Math.min(caret, text.length - end);
}
