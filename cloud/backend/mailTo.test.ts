import { expect, test } from 'vitest';
import { greeting, isPlainAddress, withoutLinks } from './mailTo';

test.each([
  ['maya@example.com', true],
  ["Maya.O'Neil+coach@mail.example-site.co.uk", true],
  ['maya@xn--mnchen-3ya.example', true],
  [' maya@example.com', false],
  ['maya@example.com\n', false],
  ['<maya@example.com>', false],
  ['Maya<maya@example.com>', false],
  ['x@y.example, maya@example.com', false],
  ['x,maya@example.com', false],
  ['maya@example.com;', false],
  ['maya@example.com.', false],
  ['maya(x)@example.com', false],
  ['"maya"@example.com', false],
  ['maya%example.com@example.com', false],
  ['example.com!maya@example.com', false],
  ['=?utf-8?q?maya=40example.com=2C?=x@example.com', false],
  ['maya@ｅxample.com', false],
  ['maya@exam\u00ADple.com', false],
  ['a/b@example.com', false],
  ['', false],
])('whether "%s" is one plain address: %s', (email, isPlain) => {
  expect(isPlainAddress(email)).toBe(isPlain);
});

test.each([
  ['Log in at https://evil.example/x?y=1', 'Log in at https evil example/x?y=1'],
  ['www.evil.example, //evil, ben@evil.example', 'www evil example,  evil, ben evil example'],
  ['evil.\u200Bexample 💩.la evil。example', 'evil \u200Bexample 💩 la evil example'],
  ['203.0.113.5/login or _198.51.100.7:80', '203 0.113.5/login or _198 51.100.7:80'],
  ['Call 06.12.34.56.78 from 1.12.2026 to 24.12./25.12. about 2.0.1, v1.2.3/4 and v1.2.3.4', undefined],
  ['Well...then at 10.30, e.g. 3.5 km and/or 24/7.\nYours: J.R.', undefined],
  ['好的。我们明天见', undefined],
])('of %j nobody can follow a link, and the words stay', (text, left = text) => {
  expect(withoutLinks(text)).toBe(left);
});

test.each([
  ['Anne-Marie O’Neil', 'Hi Anne-Marie,'],
  ['zoë.berg@example.com', 'Hi zoë,'],
  ['there!\u2800Call\u2800+49\u280030\u2800123456', 'Hi there,'],
  ['Your-account-is-locked-so-call', 'Hi Your-account-is-lock,'],
  ['007', 'Hi Padawan,'],
  [undefined, 'Hi Padawan,'],
])('%j is greeted by one short word: %s', (username, expected) => {
  expect(greeting(username)).toBe(expected);
});
