import { testCloud } from '@testing/testCloud';
import { expect, test } from 'vitest';
import { getAll } from '@/core/data/gateway/database';
import { settings } from '@/core/settings';
import { markAsRead, messagesOf, newestConversation, sendSupportMessage } from './supportConversation';

const cloud = testCloud();
const SERVICE = `users/${settings.supportAccountUid}`;

async function ulla(groupId: string, fields = {}) {
  await cloud.put({ [SERVICE]: { roles: ['ADMIN'] } });
  const { gateway, user } = await cloud.person('ulla', { username: 'Ulla/Team', ...fields });
  const newest = async () => (await getAll(newestConversation(gateway, user, groupId)))[0];
  return {
    newest,
    send: async (text: string) =>
      sendSupportMessage(gateway, user, { text, groupId, conversation: await newest() }),
    async said() {
      const conversation = await newest();
      return conversation && (await getAll(messagesOf(gateway, conversation))).flatMap(({ text }) => text);
    },
  };
}

test('a request begins a conversation and alerts the service, and the next one joins it', async () => {
  // Her brand's code is not among her teams.
  const { send, said, newest } = await ulla('#BRAND', { groups: ['#TEAM'] });
  await send('I am stuck');
  await send('Never mind');

  expect(await said()).toEqual(['How can we help you?', 'Messages and Notes', 'I am stuck', 'Never mind']);
  const conversation = await newest();
  expect(conversation).toMatchObject({ coachId: '#BRAND', askHelp: 'I am stuck', username: 'Ulla' });
  await expect
    .poll(() => cloud.document(SERVICE))
    .toMatchObject({ newMessages: [{ type: 'SUPPORT', userId: 'ulla', dialogueId: conversation?.id }] });
});

test('after an archived conversation a new one begins', async () => {
  const { send, said, newest } = await ulla('default');
  const old = { userId: 'ulla', coachId: 'default', dialogueType: 'SUPPORT', createdAt: new Date(2020, 0) };
  await cloud.put({ 'dialogues/old': { ...old, dialogueEnded: true } });
  await send('Me again');
  expect((await newest())?.id).not.toBe('old');
  expect(await said()).toContain('Me again');
});

test('reading a conversation leaves the other unread entries', async () => {
  const newMessages = [{ dialogueId: 'read' }, { dialogueId: 'other' }];
  const { gateway, user } = await cloud.person('ulla', { newMessages });
  await markAsRead(gateway, user, 'read');
  expect(await cloud.document('users/ulla')).toMatchObject({ newMessages: [{ dialogueId: 'other' }] });
});
