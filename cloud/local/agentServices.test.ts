import { demoData } from '@cloud/seed/demoData';
import { DEMO_PEOPLE } from '@cloud/seed/people';
import { testCloud } from '@testing/testCloud';
import { beforeEach, expect, onTestFinished, test, vi } from 'vitest';
import type { FirebaseGateway } from '@/core/data/gateway/createGateway';
import { sendToAgent } from '@/features/conversation/agent/sendToAgent';
import type { AgentReplyItem, NluParseResult, QuestioningReply } from '@/features/conversation/agent/wire';

const cloud = testCloud({ seed: demoData });
const sender = DEMO_PEOPLE.user.uid;

const tokenOf = async ({ auth }: FirebaseGateway) => `Bearer ${await auth.currentUser?.getIdToken()}`;
let ownToken: string;

beforeEach(async () => {
  ownToken = await tokenOf(await cloud.signIn(DEMO_PEOPLE.user));
});

const post = (path: string, body: object, authorization = ownToken) =>
  fetch(cloud.url() + path, { method: 'POST', headers: { authorization }, body: JSON.stringify(body) });
const send = (message: string, domain = 'main') =>
  post(`/agents/${domain}/priming/webhooks/rest/webhook`, { sender, message });
const lastItem = async (response: Promise<Response>): Promise<AgentReplyItem> =>
  (await (await response).json()).at(-1);

test('a script is played in order on both domains, spares the reset, and then the agent speaks again', async () => {
  await cloud.scriptAgents({ priming: [{ reply: [{ text: 'Replaced' }] }] });
  await cloud.scriptAgents({ priming: [{ status: 500 }, { delayMs: 1, reply: [{ text: 'Scripted' }] }] });

  expect((await send('/request_reset')).status).toBe(200);
  expect((await send('one')).status).toBe(500);
  expect(await lastItem(send('two', 'fallback'))).toEqual({ text: 'Scripted' });
  expect(await lastItem(send('/request_priming_session'))).toMatchObject({
    recipient_id: sender,
    attachment: { utterance_class: 'utter_ask_energy_level' },
  });
  expect((await cloud.agentRequests()).map(({ agent, body }) => `${agent} ${body.message}`)).toEqual([
    'priming /request_reset',
    'priming one',
    'priming two',
    'priming /request_priming_session',
  ]);
});

test('an agent that has lost its memory goes on from the stored messages, in the person’s module', async () => {
  await cloud.change(`users/${sender}`, {
    currentDialogue: 'd1',
    currentLeadershipQuality: 'even_keel.calm',
  });
  await cloud.put({
    'dialogues/d1': { userId: sender },
    'messages/m1': {
      userId: sender,
      dialogueId: 'd1',
      isCoach: true,
      messageFilter: 'bot',
      createdAt: new Date(),
      text: ['What have you noticed?'],
      utteranceClass: ['utter_ask_awareness'],
    },
  });

  expect((await lastItem(send('The bus takes about an hour'))).text).toContain(
    'Before which conversation do you need five quiet minutes?',
  );
});

test('an answer that comes again, since its reply got lost on the line, gets the same reply', async () => {
  const gateway = await cloud.signIn(DEMO_PEOPLE.user);
  const tell = (message: string, messageId?: string) =>
    sendToAgent(gateway, 'primingSession', { sender, message }, { messageId });
  await tell('/request_priming_session');
  await tell('good', 'm1');
  const realFetch = fetch;
  let heard: unknown;
  vi.spyOn(globalThis, 'fetch').mockImplementationOnce(async (...request) => {
    heard = await (await realFetch(...request)).json();
    throw new TypeError('The line is dead.');
  });
  onTestFinished(() => void vi.restoreAllMocks());

  expect(await tell('skip', 'm2')).toMatchObject(heard as object);
  expect(await tell('skip', 'm2')).toMatchObject(heard as object);
  expect(await tell('skip', 'm3')).not.toMatchObject(heard as object);
});

test('the parser answers in the form that the training screens read', async () => {
  const response = await post('/agents/main/parser/model/parse', { text: 'How do I sleep better?' });
  const result: NluParseResult = await response.json();

  expect(result.intent?.name).toBe('question');
  expect(result.intent_ranking?.length).toBeGreaterThan(1);
  expect(result.response_selector?.question?.ranking?.length).toBeGreaterThan(1);
  expect(result.response_selector?.question?.response).toMatchObject({
    intent_response_key: 'question/question_conclusions_health_sleep',
    responses: [{ text: expect.stringContaining('same time') }],
  });
});

test('the questioning function asks about the story, and has enough questions for a session', async () => {
  const response = await post('/functions/user_message_questioningai', {
    sender,
    story: 'My boss was awful to me',
  });
  const { output }: QuestioningReply = await response.json();
  const questions = output?.questions?.map(({ markdown }) => markdown) ?? [];

  expect(questions.slice(0, 2)).toEqual([
    'What would you need from them?',
    expect.stringContaining('**boss**'),
  ]);
  expect(questions.length).toBeGreaterThan(5);
});

test("a line that names only a creator's program stays within it", async () => {
  const template = { text: 'Where is your zeppelin?', attachment: { explanation: 'A trade secret.' } };
  const line = { status: 'active', utterance_class: 'utter_ask_story', category: ['ACME2024_fly'], template };
  await cloud.put({ 'agent_utterances/utter_ask_story/utterances/own': line });
  const member = await cloud.person('member', { currentCategory: 'ACME2024_fly' });
  const answer = async (name: string, body: object, token?: string) =>
    (await post(`/functions/${name}`, body, token)).text();
  const questionsFor = (sender: string, token?: string) =>
    answer('user_message_questioningai', { sender, story: 'I went out' }, token);

  expect(await questionsFor('member', await tokenOf(member.gateway))).toContain(template.text);
  expect(await questionsFor(sender)).not.toContain(template.text);
  expect(await answer('generate_airesponse', { input: template.text })).not.toContain('secret');
});

test('nobody is answered in the name of another', async () => {
  const stranger = await tokenOf((await cloud.person('stranger')).gateway);
  const body = { sender, message: '/request_priming_session', story: 'I went out' };
  for (const path of [
    '/agents/main/priming/webhooks/rest/webhook',
    '/agents/fallback/reflection/webhooks/rest/webhook',
    '/functions/user_message_questioningai',
  ]) {
    const answers = await Promise.all([ownToken, stranger, ''].map((token) => post(path, body, token)));
    expect(answers.map(({ status }) => status)).toEqual([200, 403, 403]);
  }
});
