// @vitest-environment jsdom
import { phoneShell } from '@testing/phoneShell';
import { beforeEach, expect, test, vi } from 'vitest';
import { followBackButton } from './followBackButton';
import { addOpenDialog } from './openDialogs';

const phone = phoneShell();
/**
 * The callback reads this at each press, so a test can change it after the listener is registered.
 */
let isSignedIn: boolean;

const pressBack = (canGoBack = true) => phone.listeners.backButton?.({ canGoBack });

beforeEach(async () => {
  isSignedIn = true;
  // The listener outlives a single test, so it is registered only while there is none.
  if (!phone.listeners.backButton) followBackButton(() => isSignedIn);
  await expect.poll(() => phone.listeners.backButton).toBeDefined();
});

test.each([
  ['#/days', '#/home'],
  ['#/home', '#/home'],
  ['#/welcome', '#/welcome'],
])("the phone's back button leads from %s to %s", (from, to) => {
  window.history.pushState({}, '', from);
  pressBack();
  expect(window.location.hash).toBe(to);
});

test('it closes a dialog and stays', () => {
  window.history.pushState({}, '', '#/days');
  // `remove` gets its value on the next line, which is early enough: `close` runs only at the
  // press.
  const close = vi.fn(() => remove());
  const remove: () => void = addOpenDialog(close);
  pressBack();
  expect([close.mock.calls.length, window.location.hash]).toEqual([1, '#/days']);
});

test('before the sign-in it goes back, and from the first page out of the app', async () => {
  isSignedIn = false;
  phone.answers['App.minimizeApp'] = {};
  // Two entries, so that the first press has a page to return to.
  window.history.pushState({}, '', '#/signin');
  window.history.pushState({}, '', '#/pw-forget');
  pressBack();
  // The browser goes back asynchronously, so the address is polled for here, unlike in the tests
  // above.
  await expect.poll(() => window.location.hash).toBe('#/signin');
  pressBack(false);
  await expect.poll(() => phone.calls).toEqual(['App.minimizeApp']);
});
