/*
 * Checks which picture, colour and label an item gets from its own fields and from the entries of
 * its list. Each row pairs an item with the expected outcome. The fallback colours, yellow and
 * white, appear only where neither the item nor an entry supplies one.
 */
import { expect, test } from 'vitest';
import { defaultItemImage, sproutImage } from '../media';
import { avatarLook, type Item, itemLabel, squareLook } from './itemLook';

const focus = { value: 'focus', text: 'Focus', icon: 'focus.svg', url: 'wide.jpg', backgroundColor: 'teal' };
/**
 * Two entries, because `itemLabel` doesn't consult a shorter list. The bare one has no picture or
 * colour to offer.
 */
const dict = [focus, { value: 'bare' }];

test.each<[string, Item, string, string | undefined]>([
  ['an entry', { dict, item: 'focus' }, 'focus.svg', 'teal'],
  ['a dotted value', { dict, item: 'focus.team' }, 'focus.svg', 'teal'],
  ['a picture without a colour', { dict, item: 'focus', image: 'own.png' }, 'focus.svg', 'teal'],
  ['a colour without a picture', { dict, item: 'focus', backgroundColor: 'red' }, 'focus.svg', 'red'],
  ['both given', { dict, item: 'focus', image: 'own.png', backgroundColor: 'red' }, 'own.png', 'red'],
  ['an unknown item', { dict, item: 'gone' }, sproutImage, 'yellow'],
  ['a picture alone', { image: 'own.png' }, 'own.png', undefined],
])('the avatar of %s', (_, item, picture, color) => {
  expect(avatarLook(item, 'yellow')).toEqual({ picture, color });
});

// Here the entry wins over what is given, the reverse of the avatar's rule when both picture and
// colour are given.
test.each<[string, Item, string, string]>([
  ['an entry', { dict, item: 'focus', image: 'own.png', backgroundColor: 'red' }, 'wide.jpg', 'teal'],
  ['a bare entry', { dict, item: 'bare', image: 'own.png', backgroundColor: 'red' }, 'own.png', 'red'],
  ['an unknown item', { dict, item: 'gone' }, defaultItemImage, 'white'],
])('the square of %s', (_, item, picture, color) => {
  expect(squareLook(item, 'white')).toEqual({ picture, color });
});

// The second row has one entry in its list, so the given text wins over the entry's own.
test.each<[Item, string | undefined, string]>([
  [{ dict, item: 'focus' }, 'Given', 'Focus'],
  [{ dict: [focus], item: 'focus' }, 'Given', 'Given'],
  [{ item: 'focus' }, '', 'focus'],
  [{ dict, item: 'gone.team' }, undefined, 'gone.team'],
  [{ dict, item: 'gone.team' }, 'Given', 'Given'],
  [{ dict }, undefined, 'Other'],
])('label %#', (item, textBlock, label) => {
  expect(itemLabel(item, textBlock)).toBe(label);
});
