// @vitest-environment jsdom
import { draw, pageText, press } from '@testing/draw';
import { flushSync } from 'react-dom';
import { expect, test } from 'vitest';
import { AddButton, type AddForm } from './AddButton';

test('nothing is called added before it is stored, and a refused entry can be sent again', async () => {
  // Each call of `add` leaves its promise here, unsettled, so that the test decides when and how a
  // write ends.
  const writes: { title: string; resolve(message: string): void; reject(error: Error): void }[] = [];
  const said: string[] = [];
  const form: AddForm<'title'> = {
    title: 'Add one',
    fields: { title: { label: 'Title' } },
    incompleteText: 'Incomplete',
    add: ({ title }) => new Promise((resolve, reject) => writes.push({ title, resolve, reject })),
  };
  draw(<AddButton form={form} say={(message) => message && said.push(message)} />);

  press('Add one');
  const input = document.querySelector('input');
  input?.setRangeText('Night Owl');
  // `setRangeText` passes by React's own tracking of the value, so the event counts as a change.
  // `flushSync` has it drawn before Save is pressed.
  flushSync(() => input?.dispatchEvent(new Event('input', { bubbles: true })));
  press('Save');
  // The first write is still pending; the empty message that clears the line is not recorded.
  expect(said).toEqual([]);

  writes[0]?.reject(new Error('No rights.'));
  await expect.poll(pageText).toContain('Nothing was added. No rights.');
  press('Save');
  writes[1]?.resolve('Added');
  await expect.poll(() => said.at(-1)).toBe('Added');
  // Typed once but sent twice, so the refusal left the entry in the form.
  expect(writes.map(({ title }) => title)).toEqual(['Night Owl', 'Night Owl']);
});
