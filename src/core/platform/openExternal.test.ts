/*
 * Runs addresses through openExternal and compares what reaches a stubbed window.open.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { openExternal } from './openExternal';

afterEach(() => void vi.unstubAllGlobals());

test.each([
  ['https://example.com/a?b=c', true],
  ['www.example.org/book', 'https://www.example.org/book'],
  [' bücher.example:8080?a=b ', 'https://xn--bcher-kva.example:8080/?a=b'],
  ['kim.lee@example.com', false],
  ['book.me://example.com', false],
  ['Chapter 2.1', false],
  ['mailto:kim@example.com', true],
  ['tel:+4912345', true],
  ['javascript:alert(1)//https://example.com', false],
  [' JaVa\nScript:alert(1)', false],
  ['data:text/html,http', false],
  ['/relative', false],
  [undefined, false],
])('%j is opened, without an opener: %s', (address, opened) => {
  const open = vi.fn();
  vi.stubGlobal('window', { open });
  openExternal(address);
  // Here true expects the address unchanged, a string expects that normalised form, and false
  // expects no call.
  const url = opened === true ? address : opened;
  expect(open.mock.calls).toEqual(url ? [[url, '_blank', 'noopener,noreferrer']] : []);
});
