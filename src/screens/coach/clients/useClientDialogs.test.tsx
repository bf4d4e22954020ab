// @vitest-environment jsdom
import { drawAs, pageText, press, typeInto } from '@testing/draw';
import { testCloud } from '@testing/testCloud';
import { flushSync } from 'react-dom';
import { expect, test } from 'vitest';
import { createStore, type StoreApi, useStore } from 'zustand';
import type { Person } from '@/core/data/records/user';
import { useClientDialogs } from './useClientDialogs';

const cloud = testCloud();
const ULLA: Person = { uid: 'ulla', username: 'Ulla', achievementGoal: 'Sleep well' };

/**
 * Takes its clients from a store outside React, so that the test can empty the list while the
 * dialog is open.
 */
function Host({ clients }: { clients: StoreApi<Person[]> }) {
  const { open, dialog } = useClientDialogs({ status: 'ready', data: useStore(clients) });
  return (
    <>
      <button type="button" onClick={() => open('followups', ULLA)}>
        Goals
      </button>
      {dialog}
    </>
  );
}

test('what a coach is writing outlasts the client, who leaves the list meanwhile', async () => {
  const clients = createStore(() => [ULLA]);
  drawAs(await cloud.person('kim', { roles: ['REMOTECOACH'] }), <Host clients={clients} />);
  press('Goals');
  await expect.poll(pageText).toContain('Vision / North Star Goal:');
  // The goal is in a collapsed section, which has to be opened before its text and the edit button
  // can be reached.
  document.querySelector<HTMLElement>('[aria-expanded]')?.click();
  await expect.poll(pageText).toContain('Sleep well');
  press('Edit/Change North Star Goal');
  // Looks the field up anew at each call, so the last check reads what is on the page then.
  const field = () => document.querySelector<HTMLInputElement>('form :is(input, textarea)');
  typeInto(field(), 'Sleep well and long');

  // The second argument replaces the state, as zustand would otherwise merge the empty array into
  // the old list and keep Ulla. flushSync draws the change before the next line reads the page.
  flushSync(() => clients.setState([], true));
  expect(pageText()).toContain('You can no longer reach this client.');
  expect(field()?.value).toBe('Sleep well and long');
});
