import { afterEach, expect, test, vi } from 'vitest';
import { openExternal } from './openExternal';

afterEach(() => void vi.unstubAllGlobals());

test.each([
  ['https://example.com/a?b=c', true],
  ['mailto:kim@example.com', true],
  ['tel:+4912345', true],
  ['javascript:alert(1)//https://example.com', false],
  [' JaVa\nScript:alert(1)', false],
  ['data:text/html,http', false],
  ['/relative', false],
  [undefined, false],
])('%j is opened, without an opener: %s', (address, isOpened) => {
  const open = vi.fn();
  vi.stubGlobal('window', { open });
  openExternal(address);
  expect(open.mock.calls).toEqual(isOpened ? [[address, '_blank', 'noopener,noreferrer']] : []);
});
