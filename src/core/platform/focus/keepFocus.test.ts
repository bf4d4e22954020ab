// @vitest-environment jsdom
import { beforeAll, expect, test } from 'vitest';
import { keepFocus } from './keepFocus';

// Once is enough for all tests, since they replace only what is inside the body.
beforeAll(keepFocus);

/**
 * The cast hides a possible null, so a misspelt id throws where the element is used.
 */
const find = (id: string) => document.getElementById(id) as HTMLButtonElement;
const focused = () => document.activeElement?.id;

// The rows show who comes first: whatever took the button's place, even a text; else a neighbour
// in the same group, as `back` wins over `far`; and a text field before a button, as `text` wins
// over `voice`. An email field is passed over for the paragraph around the button.
test.each<[string, string, () => void, string]>([
  [
    'a button that is replaced',
    '<div><button id="x"></button></div><button id="y"></button>',
    () => find('x').replaceWith(Object.assign(document.createElement('button'), { id: 'new' })),
    'new',
  ],
  [
    'one that gives way to a text',
    '<div><button id="x"></button></div><button id="y"></button>',
    () => find('x').replaceWith(Object.assign(document.createElement('p'), { id: 'new' })),
    'new',
  ],
  [
    'one that is replaced together with its icon',
    '<div><button id="x"></button></div>',
    () => {
      // The icon comes first but is hidden from screen readers, so the button behind it is the
      // heir.
      const icon = document.createElement('i');
      icon.setAttribute('aria-hidden', 'true');
      find('x').replaceWith(icon, Object.assign(document.createElement('button'), { id: 'new' }));
    },
    'new',
  ],
  [
    'one that vanishes',
    '<main><div><button id="x"></button></div><button id="y"></button></main>',
    () => find('x').remove(),
    'y',
  ],
  [
    'an arrow at its end',
    '<button id="far"></button><div><button id="back"></button><button id="x"></button></div>',
    () => find('x').toggleAttribute('disabled'),
    'back',
  ],
  [
    'the button of a message that is sent',
    '<div><button id="voice"></button><textarea id="text"></textarea><button id="x"></button></div>',
    () => find('x').toggleAttribute('disabled'),
    'text',
  ],
  [
    'one that is done, with only a field behind it,',
    '<div><p id="done"><button id="x"></button></p><div><input type="email"></div></div>',
    () => find('x').toggleAttribute('disabled'),
    'done',
  ],
])('%s hands its focus on', async (_, html, change, heir) => {
  document.body.innerHTML = html;
  find('x').focus();
  change();
  await expect.poll(focused).toBe(heir);
});

test('a button at work gets the focus back, and after a refusal the text field has it', async () => {
  document.body.innerHTML =
    '<form><input id="text"><p id="actions"><button type="button"></button><button id="x"></button></p></form>';
  const save = find('x');
  save.type = 'submit';
  save.focus();
  // The progress bar marks the button as at work. Its group holds the focus meanwhile, and the
  // button can have it back.
  save.innerHTML = '<i role="progressbar"></i>';
  save.disabled = true;
  await expect.poll(focused).toBe('actions');

  save.disabled = false;
  save.innerHTML = '';
  await expect.poll(focused).toBe('x');

  // Disabled without a progress bar, the button is not at work, so the focus moves on to the text
  // field.
  save.disabled = true;
  await expect.poll(focused).toBe('text');
});

test('the key that has answered presses nothing more until it is pressed anew', async () => {
  document.body.innerHTML = '<main><button id="x"></button><button id="y"></button></main>';
  // Sends the key to whatever has the focus at that moment. The result is false once a listener
  // has prevented the key's default action.
  const reaches = (type: string, repeat = false) => {
    const key = new KeyboardEvent(type, { key: 'Enter', repeat, bubbles: true, cancelable: true });
    return document.activeElement?.dispatchEvent(key);
  };
  find('x').focus();
  expect(reaches('keydown')).toBe(true);
  find('x').remove();
  await expect.poll(focused).toBe('y');

  // The key that removed `x` is still down, and its further events would now press `y`.
  expect(reaches('keypress')).toBe(false);
  expect(reaches('keydown', true)).toBe(false);
  // A `keydown` that is no repeat means a new press, which lets the following `keypress` through
  // as well.
  expect(reaches('keydown')).toBe(true);
  expect(reaches('keypress')).toBe(true);
});

test('who has dropped the focus herself does not get it back', async () => {
  document.body.innerHTML = '<button id="x"></button><button id="y"></button>';
  find('x').focus();
  find('x').blur();
  await Promise.resolve();
  find('x').remove();
  // `observe` returns nothing, so `??` goes on to append the text, and the promise settles when
  // the observer hears of it. Polling would prove nothing here, since the body has the focus from
  // the start.
  await new Promise(
    (done) =>
      new MutationObserver(done).observe(document.body, { childList: true }) ?? document.body.append('.'),
  );
  expect(document.activeElement).toBe(document.body);
});
