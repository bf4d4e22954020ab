// @vitest-environment jsdom
import { draw, pageText, press, pressEscape } from '@testing/draw';
import { useState } from 'react';
import { expect, test } from 'vitest';
import { SideDialog } from './SideDialog';
import { useUnsaved } from './useUnsaved';

function Form() {
  const [isStored, setStored] = useState(false);
  useUnsaved(!isStored);
  return (
    <button type="button" onClick={() => setStored(true)}>
      Store
    </button>
  );
}

test('the question whether to drop a text goes once that is stored', async () => {
  draw(
    <SideDialog open title="Vision" onClose={() => {}}>
      <Form />
    </SideDialog>,
  );
  pressEscape();
  expect(pageText()).toContain('Really close without saving?');
  press('Store');
  await expect.poll(pageText).not.toContain('Really close without saving?');
});
