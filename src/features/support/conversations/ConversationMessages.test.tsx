// @vitest-environment jsdom
import { drawAs, pageText } from '@testing/draw';
import { testCloud } from '@testing/testCloud';
import { expect, test } from 'vitest';
import { ConversationMessages } from './ConversationMessages';
import type { Conversation } from './supportConversation';

const cloud = testCloud();
/**
 * The team's key stands in `coachId` here, whereas a message carries the uid of the coach who
 * wrote it.
 */
const TALK = { userId: 'ulla', coachId: '#TEAM', dialogueType: 'SUPPORT' };

/** What Ulla and her coach have said, as `reader` sees it. */
async function read(reader: 'ulla' | 'kim', groups: string[]) {
  // The seconds give the messages distinct times, so that their order is certain.
  const said = (second: number, fields: object) => ({
    ...{ userId: 'ulla', dialogueId: 'talk', createdAt: new Date(second * 1000) },
    ...fields,
  });
  const record = { username: 'Ulla Hansen', roles: ['COACHEE'], groups };
  // The client signs in with the same record that is stored below, so both agree on her groups.
  const people = { kim: { ownedGroups: ['#TEAM'] }, ulla: record };
  await cloud.put({
    'users/ulla': record,
    'dialogues/talk': TALK,
    'messages/1': said(1, { isCoach: false, username: 'Ulla Hansen', text: ['Hello'] }),
    'messages/2': said(2, { isCoach: true, username: 'Kim Lee', text: ['Well done'], coachId: 'kim' }),
  });
  drawAs(
    await cloud.person(reader, people[reader]),
    <ConversationMessages conversation={{ ...TALK, id: 'talk' } as Conversation} />,
  );
}

// The names are matched along with the words: once the client has left, the end of her name is
// masked by five asterisks, while the coach's name stays whole.
test.each([
  ['a client', ['#TEAM'], /Ulla Hansen - .*Hello.*Kim Lee - .*Well done/],
  ['somebody who has left', [], /Ulla Hans\*{5} - .*Hello.*Kim Lee - .*Well done/],
])("a coach's old conversation with %s", async (_, groups, text) => {
  await read('kim', groups);
  await expect.poll(pageText).toMatch(text);
});

test("words that a client has stored as her coach's do not bear his name", async () => {
  await read('ulla', ['#TEAM']);
  await expect.poll(pageText).toContain('Kim Lee');
  // The name was on the page before this change, so its disappearance is due to the missing
  // `coachId`. Comparing the whole page text also shows that no other name takes its place.
  await cloud.change('messages/2', { coachId: undefined });
  await expect.poll(pageText).toBe('HelloWell done');
});
