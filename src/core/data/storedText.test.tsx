// @vitest-environment jsdom
import Box from '@mui/material/Box';
import { draw } from '@testing/draw';
import { expect, test } from 'vitest';
import { cssUrl } from './storedText';

// The first address tries to close the value and give `body` an order of 7. The second carries the
// "label:" that would reach the selector.
test.each(['https://x.example/");}body{order:7}', 'https://x.example/label:a,body;'])(
  'the address %s styles nothing but its own element',
  (address) => {
    draw(<Box id="tile" sx={{ backgroundImage: cssUrl(address), order: 7 }} />);
    const ordered = [...document.querySelectorAll('*')].filter(
      (each) => getComputedStyle(each).order === '7',
    );
    // The tile in the list proves that the style took effect; a second entry would be a leak.
    expect(ordered.map(({ id }) => id)).toEqual(['tile']);
  },
);

test('a map in place of an address, which would stand outside the quotes, is no picture', () => {
  expect(cssUrl({ x: ');position:fixed' } as never)).toBe('url("")');
});
