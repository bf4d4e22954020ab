// @vitest-environment jsdom
import { drawAs, pageText, press, typeInto } from '@testing/draw';
import { testCloud } from '@testing/testCloud';
import { expect, test } from 'vitest';
import { remove } from '@/core/data/gateway/database';
import { RecordCards } from './RecordCards';

const cloud = testCloud();

// An open card must keep its typed text when the record vanishes beneath it, and its save must end
// in a visible failure.
test('what is being written outlasts the deletion of its record, and is not called saved', async () => {
  const { gateway, user } = await cloud.person('tess', { roles: ['TEAM'] });
  await cloud.put({ 'contents/a': { title: 'Breathe' } });
  drawAs(
    { gateway, user },
    <RecordCards
      reference={gateway.content('a')}
      cards={[{ editor: 'text', title: 'Title', params: ['title'] }]}
    />,
  );
  await expect.poll(pageText).toContain('Breathe');
  press('Edit/Change Title');
  // Looks the input up afresh at each call, so the later check reads what the page holds then.
  const field = () => document.querySelector('input');
  typeInto(field(), 'Breathe out slowly');

  // The deletion goes through a second person's gateway, so the open page learns of it only by
  // following the document.
  const colleague = await cloud.person('tom', { roles: ['TEAM'] });
  await remove(colleague.gateway.content('a'));
  await expect.poll(pageText).toContain('This record has been deleted');
  press('Save');
  await expect.poll(pageText).toContain('no longer exists');
  expect(field()?.value).toBe('Breathe out slowly');

  // Once the card is closed it cannot be opened again, because a deleted record is drawn without
  // access.
  press('Cancel');
  expect(document.querySelector('[aria-label="Edit/Change Title"]')).toBeNull();
});
