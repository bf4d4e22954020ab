// @vitest-environment jsdom
import { drawAs, pageText, press, typeInto } from '@testing/draw';
import { testCloud } from '@testing/testCloud';
import { expect, test } from 'vitest';
import type { Person } from '@/core/data/records/user';
import type { Inbox } from './inboxes';
import { NewConversationDialog } from './NewConversationDialog';

/**
 * Shared by both tests, which each sign in a writer who owns the group.
 */
const cloud = testCloud();

/**
 * A multiline field of MUI also holds a hidden textarea for measuring its height, which must not
 * be counted.
 */
const fields = () => [...document.querySelectorAll<HTMLTextAreaElement>('textarea:not([aria-hidden])')];
const typed = () => fields().map(({ value }) => value);

/**
 * Fills in the form and presses Start. The connection is cut before drawing, so the dialog is
 * offline from the beginning. Both texts are long enough to enable the button.
 */
async function writeTo(client: Person | undefined, isOnline: boolean) {
  const writer = await cloud.person('una', { ownedGroups: ['#TEAM'] });
  if (!isOnline) await cloud.goOffline(writer.gateway);
  const inbox = { groupId: '#TEAM' } as Inbox;
  drawAs(writer, <NewConversationDialog inbox={inbox} client={client} open onClose={() => {}} />);
  const [topic, question] = fields();
  typeInto(topic, 'Holidays');
  typeInto(question, 'When are you away?');
  press('Start');
}

// Checked straight after the press, without waiting: the fields and the stored drafts have to be
// empty while the request is still pending.
test('what waits for the connection stands in the fields no more, and so does not come back after a reload', async () => {
  await writeTo(undefined, false);
  expect(typed()).toEqual(['', '']);
  expect(localStorage.getItem('drafts')).toBe('{}');
});

// The texts return only after the refusal has arrived, hence the wait for the failure message
// first.
test('what is refused comes back', async () => {
  await writeTo({ uid: 'a-stranger' }, true);
  await expect.poll(pageText).toContain('could not be started');
  expect(typed()).toEqual(['Holidays', 'When are you away?']);
});
