// @vitest-environment jsdom
import { drawAs, pageText, press } from '@testing/draw';
import { testCloud } from '@testing/testCloud';
import dayjs from 'dayjs';
import { flushSync } from 'react-dom';
import { expect, test } from 'vitest';
import { ReflectionCommentsCard } from './ReflectionCommentsCard';

const cloud = testCloud();

const drawCard = async () => drawAs(await cloud.person('ulla'), <ReflectionCommentsCard />);

function type(selector: string, text: string) {
  const field = document.querySelector(selector);
  // Past React's own setter, which would take the text for one that it knows already.
  Reflect.set(Object.getPrototypeOf(field), 'value', text, field);
  // React has rendered the new value when this returns, so a `press` that follows sends what was
  // typed and not the state before it.
  flushSync(() => field?.dispatchEvent(new Event('input', { bubbles: true })));
}

// The first comment is two characters long, one short of the limit, and is refused although today
// is allowed. The second is long enough and fails on tomorrow's date alone.
test.each([
  ['Hm', 0, 'Please add a comment'],
  ['Slept well', 1, 'Please choose a date in the past'],
])('"%s" for today and %i days is refused', async (comment, days, problem) => {
  await drawCard();
  type('textarea', comment);
  type('#diaryDate', dayjs().add(days, 'day').format('YYYY-MM-DD'));
  press('Send message');
  expect(pageText()).toContain(problem);
});

test('says "Added comment" once the comment is stored, under the question that the select shows', async () => {
  await drawCard();
  type('textarea', 'Slept well');
  press('Send message');
  // Nothing is awaited since the press, so the save is still under way and must not be reported as
  // done.
  expect(pageText()).not.toContain('Added comment');

  await expect.poll(pageText).toContain('Added comment');
  const texts = (await cloud.collection('messages')).map(({ text }) => text);
  // Question and answer are two messages. Sorting keeps the order in which they come back out of
  // the comparison.
  expect(texts.sort()).toEqual([['Reflection'], ['Slept well']]);
  expect(document.querySelector('[role=combobox]')?.textContent).toBe('Reflection');
  expect(document.querySelector('textarea')?.value).toBe('');
});
