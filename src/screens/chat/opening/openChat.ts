import { createStore } from 'zustand/vanilla';
import type { FirebaseGateway } from '@/core/data/gateway/createGateway';
import { inBackground } from '@/core/data/inBackground';
import type { SessionUser } from '@/core/data/records/user';
import { sendToAgent } from '@/features/conversation/agent/sendToAgent';
import type { Chat, ChatState } from '../session/Chat';
import { createLifetime } from '../session/createLifetime';
import { keepDraftOf } from '../session/keepDraftOf';
import { findDialogue } from './findDialogue';
import { followDialogue } from './followDialogue';
import { takeUpDialogue } from './takeUpDialogue';

/**
 * Begins a visit of the chat that is due. The owner keeps `user` in the state current, and ends the visit with
 * `lifetime.end()`. With `isGuided` the person has chosen the module already.
 */
export function openChat(gateway: FirebaseGateway, user: SessionUser, isGuided = false): Chat {
  const store = createStore<ChatState>(() => ({
    user,
    messages: [],
    dialogueConfirmed: false,
    messagesConfirmed: false,
    failing: {},
    round: 0,
    opening: false,
    missed: false,
    tab: 'Coach',
    way: isGuided ? 'guided' : undefined,
    isAnotherRound: false,
    coachTabRequested: false,
    changeQuestionAvailable: 3,
    promptHistory: [],
    greeting: 'due',
    hurried: false,
    takesAnswer: false,
    hesitating: false,
    draft: '',
    draftIsSuggested: false,
    shownQuotes: [],
    explainsInFull: false,
    tips: { found: [], recommended: [] },
  }));
  const chat = { ...store, gateway, lifetime: createLifetime() };
  inBackground(gateway, start(chat), 'openChat');
  return chat;
}

async function start(chat: Chat) {
  const dialogueId = await findDialogue(chat);
  if (chat.lifetime.isOver()) return;
  keepDraftOf(chat, dialogueId);
  followDialogue(chat, dialogueId);

  const { user } = chat.getState();
  // The function sleeps between calls; this wakes it before the first answer needs it.
  if (user.features?.questioning)
    void sendToAgent(chat.gateway, 'questioningAI', { sender: user.uid, story: 'Hello' });
  await takeUpDialogue(chat, dialogueId);
}
