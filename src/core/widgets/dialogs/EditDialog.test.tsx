// @vitest-environment jsdom
import { draw, press } from '@testing/draw';
import { expect, test, vi } from 'vitest';
import { EditDialog } from './EditDialog';

test('takes no more text while it saves, since it would close over it', async () => {
  let fail = (_: Error) => {};
  const saved = new Promise((_, reject) => {
    fail = reject;
  });
  draw(
    <EditDialog title="Change Name" onSave={() => saved} onClose={vi.fn()}>
      <input />
    </EditDialog>,
  );
  const takesText = () => !document.querySelector('input')?.closest('[inert]');
  expect(takesText()).toBe(true);
  press('Save');
  await expect.poll(takesText).toBe(false);

  fail(new Error('Not today.'));
  await expect.poll(takesText).toBe(true);
});
