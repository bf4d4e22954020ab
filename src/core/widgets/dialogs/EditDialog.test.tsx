// @vitest-environment jsdom
import { draw, pageText, press } from '@testing/draw';
import { expect, test, vi } from 'vitest';
import { EditDialog } from './EditDialog';

test('takes no text while it saves, stays after a failure, and closes once the text is stored', async () => {
  const onClose = vi.fn();
  const saves: { resolve(value?: unknown): void; reject(error: Error): void }[] = [];
  const onSave = () => new Promise((resolve, reject) => saves.push({ resolve, reject }));
  draw(
    <EditDialog title="Change Name" onSave={onSave} onClose={onClose}>
      <input />
    </EditDialog>,
  );
  const takesText = () => !document.querySelector('input')?.closest('[inert]');
  expect(takesText()).toBe(true);
  press('Save');
  await expect.poll(takesText).toBe(false);
  expect(pageText()).toContain('CloseSave');

  saves[0]?.reject(new Error('Not today.'));
  await expect.poll(pageText).toContain('Not today.');
  expect(takesText()).toBe(true);
  expect(pageText()).toContain('CancelSave');
  expect(onClose).not.toHaveBeenCalled();

  press('Save');
  saves[1]?.resolve();
  await expect.poll(() => onClose.mock.calls.length).toBe(1);
});
