import type { Reader } from '@cloud/core/Reader';
import { expect, test } from 'vitest';
import { SMALL_TALK_WISH } from '@/features/conversation/smallTalkWish';
import { loadScene } from './loadScene';

const at = (hour: number) => new Date(2025, 2, 5, hour);
const stated = (message: string, dialogueId = 'today') => ({
  data: { message, dialogueId, createdAt: at(8) },
});
const PROMISE = { data: { intention: 'I will thank Jonas.', messageId: 'm1', createdAt: at(8) } };
const WISH = stated(SMALL_TALK_WISH);

test.each([
  ['just chosen', { dialogueStatus: 'open' }, [WISH], true],
  ['begun', { dialogueStatus: 'running' }, [WISH], true],
  ['chosen after the mentor', {}, [WISH, stated('I need a mentor')], true],
  ['chosen for a second round', { primingSessionFinishedAt: at(7) }, [WISH], true],
  ['given up for a module', { dialogueStatus: 'open' }, [stated('I want to talk about Trust'), WISH], false],
  ['left unanswered yesterday', { dialogueStatus: 'open' }, [stated(SMALL_TALK_WISH, 'yesterday')], false],
  ['ended', { primingSessionFinishedAt: at(9) }, [WISH], false],
])('small talk that was %s', (_, user, newestFirst, isSmallTalk) => {
  const reader = {
    get: (path: string) => (path === 'users/ana' ? { ...user, currentDialogue: 'today' } : undefined),
    query: (path: string) => (path === 'messages' ? [...newestFirst] : []),
  } as Reader;
  expect(loadScene(reader, 'priming', 'ana', at(10)).scene.isSmallTalk).toBe(isSmallTalk);
});

test.each([
  ['a plain morning', 'utter_goodbye', 8, 'I will thank Jonas'],
  ['danger or grief in the morning', 'utter_affirm_loss', 8, undefined],
  ['grief before the last evening chat', 'utter_affirm_loss', -6, 'I will thank Jonas'],
])('the evening’s promise after %s', (_, utteranceClass, hour, promise) => {
  const said = { data: { isCoach: true, utteranceClass: [utteranceClass], createdAt: at(hour) } };
  const reader = {
    get: (path: string) => (path === 'users/ana' ? { reflectionSessionFinishedAt: at(-4) } : undefined),
    query: (path: string) => ({ messages: [said], usersFollowUps: [PROMISE] })[path] ?? [],
  } as Reader;
  expect(loadScene(reader, 'reflection', 'ana', at(20)).scene.promise).toBe(promise);
});

const coach = (...utteranceClass: string[]) => ({
  data: { isCoach: true, messageFilter: 'bot', utteranceClass, createdAt: at(-12) },
});
const person = (text: string) => ({ data: { isCoach: false, text: [text], createdAt: at(-12) } });
const HELP = coach('utter_inform_crisis');

test.each([
  ['was pointed to help', [person('I want to die'), HELP], true],
  ['went away with it', [HELP, person('bye'), coach('utter_inform_crisis_again')], true],
  ['has said since that she is safe', [HELP, person('I am safe'), coach('utter_affirm_safety')], false],
  [
    'has only hinted at it',
    [person('bought a rope'), coach('utter_inform_care', 'utter_ask_mindset')],
    false,
  ],
  ['was heard by nobody', [coach('utter_ask_mindset'), person('I want to die')], true],
  ['has called for help in vain', [coach('utter_inform_care'), person('I need help now')], true],
  ['was heard by nobody in the last round', [person('I want to die'), coach('utter_ask_energy_level')], true],
  ['is only sad', [coach('utter_ask_mindset'), person('I miss my ex')], false],
])('somebody who %s counts as in danger or not', (_, messages, isInDanger) => {
  const reader = {
    get: () => undefined,
    query: (path: string) => (path === 'messages' ? messages.toReversed() : []),
  } as unknown as Reader;
  expect(loadScene(reader, 'priming', 'ana', at(8)).scene.isInDanger).toBe(isInDanger);
});

test('what a coach has stored in a wrong kind does not silence the chat', () => {
  const user = { username: { a: 1 }, programs: 7, contentUnliked: 7, primingSessionFinishedAt: 'today' };
  const tip = { data: { active: true, category: 'tips', program: 'default' } };
  const reader = {
    get: (path: string) => (path === 'users/ana' ? user : undefined),
    query: (path: string) => (path === 'contents' ? [tip] : []),
  } as unknown as Reader;
  expect(loadScene(reader, 'priming', 'ana', at(10)).scene.firstName).toBeUndefined();
});

test('what the coach has said in another dialogue is none of this one', () => {
  const said = ['today', 'yesterday'].map((dialogueId) => ({
    data: { ...coach(`said ${dialogueId}`).data, dialogueId },
  }));
  const reader = {
    get: (path: string) => (path === 'users/ana' ? { currentDialogue: 'today' } : undefined),
    query: (path: string) => (path === 'messages' ? [...said] : []),
  } as unknown as Reader;
  expect(loadScene(reader, 'priming', 'ana', at(8)).scene.classesInDialogue).toEqual(['said today']);
});
