import { expect, test } from 'vitest';
import { iconForKeyword } from './iconForKeyword';

const iconOf = (keyword?: string) => iconForKeyword(keyword).type;

test.each([
  ['utter_ask_awareness', 'solve'],
  ['meet', 'plan'],
  ['failed', 'challenge'],
  ['frustration', 'quality'],
  ['incomplete', 'awareness'],
  ['goal_priorities', 'priority'],
  ['timeline', 'busy'],
])('"%s" gets the icon of "%s" through its stem', (word, keyword) => {
  expect(iconOf(word)).toBe(iconOf(keyword));
  expect(iconOf(word)).not.toBe(iconOf());
});

test.each([
  ['people', 'utter_ask_people'],
  ['failing', 'fail'],
])('the keyword "%s" wins over the stem in "%s"', (keyword, word) => {
  expect(iconOf(keyword)).not.toBe(iconOf(word));
});

test.each(['', 'Happy', 'complete', 'constructor'])('"%s" gets the default icon', (word) => {
  expect(iconOf(word)).toBe(iconOf());
});
