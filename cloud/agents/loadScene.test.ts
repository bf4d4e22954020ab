import { expect, test } from 'vitest';
import { SMALL_TALK_WISH } from '@/chat/transcript/smallTalkWish';
import type { Reader } from './knowledge';
import { loadScene } from './loadScene';

const stated = (message: string, dialogueId = 'today') => ({ data: { isCoach: false, message, dialogueId } });

test.each([
  ['just chosen', 'open', [stated(SMALL_TALK_WISH)], true],
  ['chosen after the mentor', 'open', [stated(SMALL_TALK_WISH), stated('I need a mentor')], true],
  ['given up for a module', 'open', [stated('I want to focus on Trust'), stated(SMALL_TALK_WISH)], false],
  ['left unanswered yesterday', 'open', [stated(SMALL_TALK_WISH, 'yesterday')], false],
  ['over, with another round to come', 'ended', [stated(SMALL_TALK_WISH)], false],
])('small talk that was %s', (_, dialogueStatus, newestFirst, isSmallTalk) => {
  const reader = {
    get: (path: string) => (path === 'users/ana' ? { dialogueStatus, currentDialogue: 'today' } : undefined),
    query: (path: string) => (path === 'messages' ? [...newestFirst] : []),
  } as Reader;
  expect(loadScene(reader, 'priming', 'ana', new Date()).scene.isSmallTalk).toBe(isSmallTalk);
});
