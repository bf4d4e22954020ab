/*
 * Pins the limits of the picture checks and the order in which they speak.
 */
import { expect, test } from 'vitest';
import { fileFault, type PictureRules, sizeFault } from './pictureChecks';

// A width equal to the minimum passes. The last row breaks two rules, 1024 against 512 and not
// square, and expects the message on the exact width, which is checked first.
test.each<[number, number, PictureRules, string | undefined]>([
  [400, 400, { imgFormat: 'square', imgMinWidth: 400 }, undefined],
  [400, 401, { imgFormat: 'square', imgMinWidth: 400 }, 'File does not have a square format'],
  [300, 300, { imgFormat: 'square', imgMinWidth: 400 }, 'File does not have the min. width of: 400'],
  [600, 600, { imgFormat: 'rectangle' }, 'File does not have an ideal 16:9 rectangle format'],
  [1000, 100, { imgFormat: 'rectangle' }, undefined],
  [1024, 100, { imgFormat: 'square', imgWidth: 512 }, 'Width of image has to be exactly 512px!'],
])('a picture of %i by %i under %j', (width, height, rules, fault) => {
  expect(sizeFault({ width, height }, rules)).toBe(fault);
});

// Both size limits are inclusive: one byte more is refused. Extensions match in any case, and only
// the end of the name counts, so a.png.svg fails.
test.each<[string, number, PictureRules, boolean]>([
  ['A.JPG', 1_048_576, {}, true],
  ['a.jpg', 1_048_577, {}, false],
  ['a.png', 449_389, { previewImageSize: true }, true],
  ['a.png', 449_390, { previewImageSize: true }, false],
  ['a.png.svg', 1, {}, false],
  ['a.jpg', 1, { imgExtensionList: ['.png'] }, false],
])('the file %s of %i bytes under %j is accepted: %s', (name, size, rules, isAccepted) => {
  expect(fileFault({ name, size }, rules) === undefined).toBe(isAccepted);
});
