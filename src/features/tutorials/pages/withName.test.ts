/*
 * Checks that the greeting drops what follows the slash and keeps `$&` as typed, although a
 * replacement string would expand it.
 */
import { expect, test } from 'vitest';
import { withName } from './withName';

test.each([
  ['Maya/Acme Team 7', 'Welcome, Maya.'],
  ['$& Co', 'Welcome, $& Co.'],
])('a page greets "%s" by the name alone', (username, greeting) => {
  expect(withName('Welcome, {{username}}.', username)).toBe(greeting);
});
