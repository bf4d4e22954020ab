// @vitest-environment jsdom
import { draw, pageText } from '@testing/draw';
import { flushSync } from 'react-dom';
import { expect, test } from 'vitest';
import type { Listener } from '../gateway/database';
import { useLive } from './useLive';

let deliver: Listener<string[]> | undefined;

function ListStatus() {
  return useLive<string, string[]>('list', {
    none: [],
    isEmpty: (rows) => rows.length === 0,
    isSame: Object.is,
    follow(_, next) {
      // Kept so that the test can deliver by hand. `useLive` calls `follow` in an effect, so it is
      // unset until the component is drawn.
      deliver = next;
      return () => {};
    },
  }).status;
}

test('an empty list is loading until the server confirms it, and not again when the connection is lost', () => {
  draw(<ListStatus />);
  const statuses = [false, true, false].map((confirmed) => {
    // Without `flushSync` the page could be read before React has drawn the new status.
    flushSync(() => deliver?.([], confirmed));
    return pageText();
  });
  expect(statuses).toEqual(['loading', 'ready', 'ready']);
});
