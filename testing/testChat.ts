/*
 * Sets up a stored dialogue with its messages and a signed-in person, then opens the real chat on
 * them. The agents' script and the documents are in place before the chat opens, so it finds them
 * from the start. Chats opened here share one list, which is emptied after each test.
 */
import type { AgentScript } from '@cloud/local/agentServices';
import { afterEach, expect } from 'vitest';
import type { AgentMessage } from '@/features/conversation/agent/wire';
import { openChat } from '@/screens/chat/opening/openChat';
import type { Chat } from '@/screens/chat/session/Chat';
import { chatView } from '@/screens/chat/session/chatView';
import { noteTypingDone } from '@/screens/chat/session/pace';
import { says } from './says';
import { testCloud } from './testCloud';

type Fields = Record<string, unknown>;

export const OPENING = says('How is your energy?', { utterance_class: 'utter_ask_energy_level' });

export interface Situation {
  script?: AgentScript;
  user?: Fields;
  dialogue?: Fields;
  /** Oldest first, the last of them two minutes old. */
  messages?: Fields[];
}

export const coach = (text: string, utteranceClass = 'utter_ask_anything') => ({
  isCoach: true,
  text: [text],
  utteranceClass: [utteranceClass],
});
export const person = (text: string) => ({ isCoach: false, text: [text] });
/**
 * Its phase replaces the "created" that `open` would store.
 */
export const RUNNING = { dialogue: { phase: 'running' }, messages: [coach('What comes first today?')] };

/** Plays chats of Ulla, whose morning dialogue "d1" has just begun, against a local cloud. */
export function testChat() {
  const cloud = testCloud();
  const chats: Chat[] = [];
  // Vitest runs these hooks last registered first, so chats end before `testCloud` shuts down
  // their gateways.
  afterEach(() => {
    // `splice(0)` empties the list as well, so no chat is ended again after the next test.
    for (const chat of chats.splice(0)) chat.lifetime.end();
  });

  async function open({ script = {}, user: fields, dialogue, messages = [] }: Situation = {}) {
    const owner = { userId: 'ulla', dialogueId: 'd1', messageFilter: 'bot' };
    const stored = messages.map((message, index) => {
      // Of three messages the first is 123 seconds old and the last 121, so sorting by time keeps
      // the order given.
      const createdAt = new Date(Date.now() - 120_000 - (messages.length - index) * 1000);
      // The message is spread last, so its own fields win, even `createdAt`.
      return [`messages/m${index}`, { ...owner, createdAt, ...message }];
    });
    await cloud.scriptAgents(script);
    await cloud.put({
      'dialogues/d1': { userId: 'ulla', dialogueType: 'priming', phase: 'created', ...dialogue },
      ...Object.fromEntries(stored),
    });
    const { gateway, user } = await cloud.person('ulla', {
      currentDialogue: 'd1',
      primingSessionStartedAt: { seconds: Math.floor(Date.now() / 1000) },
      currentCategory: 'balance',
      currentLeadershipQuality: 'focus.deep',
      ...fields,
    });
    return visit(gateway, user);
  }

  // Chats on a gateway of the test's own should open through here too, or nothing ends them.
  function visit(...as: Parameters<typeof openChat>) {
    const chat = openChat(...as);
    chats.push(chat);
    return chat;
  }

  /** What the agents were told, without the metadata. */
  const told = async () =>
    (await cloud.agentRequests<AgentMessage>()).map(({ agent, body }) => `${agent} ${body.message}`);

  return { cloud, open, visit, told };
}

export const shown = (chat: Chat) => chat.getState().messages.map(({ text }) => text.join('').trim());

/** Waits for these words of the coach, and lets them be typed out, as the screen would. */
export async function hear(chat: Chat, words: string) {
  // While the chat loads this yields `false`, which equals no words, so polling goes on. Only the
  // newest message counts.
  await expect.poll(() => chatView(chat.getState()) !== 'loading' && shown(chat).at(-1)).toBe(words);
  noteTypingDone(chat, chat.getState().messages.at(-1)?.uid ?? '');
}
