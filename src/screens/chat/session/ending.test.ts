import { says } from '@testing/says';
import { coach, hear, OPENING, person, RUNNING, shown, testChat } from '@testing/testChat';
import { expect, onTestFinished, test, vi } from 'vitest';
import { update } from '@/core/data/gateway/database';
import { sendAnswer } from '../turns/sendAnswer';
import { sendMeasurement } from '../turns/sendMeasurement';
import type { Chat } from './Chat';
import { chatView } from './chatView';
import { startAnotherRound } from './choices';
import { endEarly, leaveForHome, leaveWithFeedback, showResults } from './leaving';
import { until } from './until';

const { cloud, open, visit, told } = testChat();
const ending = () => cloud.document('dialogues/d1/postprocess/dialogueEnded');

test("the agent's end is stored with the tasks, the counters and its last words", async () => {
  const wish = 'Help me to say no to late meetings';
  const chat = await open({
    user: { engagementCounter: 40 },
    dialogue: { phase: 'running' },
    messages: [coach('Need help?', 'utter_ask_help'), person(wish), coach('Feedback?', 'utter_ask_feedback')],
    script: { priming: [says('Goodbye.', { event: 'session_ended' })] },
  });
  await hear(chat, 'Feedback?');
  await sendAnswer(chat, 'Fine');
  await hear(chat, 'Goodbye.');

  const end = {
    phase: 'session_ended',
    dialogueEnded: true,
    openTask: true,
    askHelp: wish,
    askReflectionTopic: '',
    askFeedback: 'Fine',
    xpEnd: 40,
    dialogueStats: { counterQuestions: 2, counterResponses: 1, counterReflections: 0 },
  };
  await expect.poll(ending).toEqual(end);
  expect(await cloud.document('dialogues/d1')).toMatchObject(end);
  expect(await cloud.document('users/ulla')).toMatchObject({
    firstSessionDone: true,
    dialogueStatus: 'ended',
    primingSessionFinishedAt: expect.anything(),
    ctaText: wish,
  });
  await expect.poll(told).toContain('priming /request_reset');
});

test.each([
  ['skip', false],
  ['Fine', true],
])('after "%s", a later end of the same dialogue opens its task: %s', async (answer, openTask) => {
  const wish = 'Help me to say no to late meetings';
  const chat = await open({
    user: { ctaText: 'Walk at noon' },
    dialogue: { phase: 'running', openTask: false, askHelp: wish },
    messages: [coach('Need help?', 'utter_ask_help'), person(wish), coach('Feedback?', 'utter_ask_feedback')],
    script: { priming: [says('Goodbye.', { event: 'session_ended' })] },
  });
  await hear(chat, 'Feedback?');
  await sendAnswer(chat, answer);
  await expect.poll(ending).toMatchObject({ askHelp: wish });
  expect(await cloud.document('dialogues/d1')).toMatchObject({ openTask, askHelp: wish });
  expect(await cloud.document('users/ulla')).toMatchObject({ ctaText: 'Walk at noon' });
});

test('an early end keeps the wish for help as the call to action, once the coach has heard it', async () => {
  const wish = 'Help me to say no to late meetings';
  const heard = [coach('Need help?', 'utter_ask_help'), person(wish), coach('I see.')];
  const unheard = [
    coach('What else?', 'utter_ask_reflection_topic'),
    person('Nobody knows how bad it really is'),
  ];
  const chat = await open({ dialogue: { phase: 'running' }, messages: [...heard, ...unheard] });
  await until(chat, (state) => state.messages.length === 5);
  endEarly(chat);
  await expect.poll(() => cloud.document('users/ulla')).toMatchObject({ ctaText: wish });
});

test('an early end shows at once, also offline, and happens once', async () => {
  const chat = await open({ ...RUNNING, dialogue: { phase: 'running', feedback: 'Kept' } });
  await hear(chat, 'What comes first today?');
  await cloud.goOffline(chat.gateway);
  endEarly(chat);
  showResults(chat, 'Too late');
  expect(chatView(chat.getState())).toBe('ended');

  await cloud.goOnline(chat.gateway);
  await expect.poll(ending).toMatchObject({ phase: 'session_ended_earlier', dialogueEnded: true, xpEnd: 0 });
  expect(await cloud.document('messages/m0')).toMatchObject({ vote: 'down', voteSource: 'left' });
  expect(await cloud.document('users/ulla')).toHaveProperty('primingSessionFinishedAt');

  leaveWithFeedback(chat, '');
  await expect
    .poll(() => cloud.document('dialogues/d1'))
    .toMatchObject({ phase: 'session_ended', feedback: 'Kept' });
});

test('the echo of an earlier write does not take the end off the screen', async () => {
  const chat = await open(RUNNING);
  await hear(chat, 'What comes first today?');
  void update(chat.gateway.dialogue('d1'), { extend: 'running' });
  endEarly(chat);
  const views = new Set<string>();
  chat.subscribe((state) => views.add(chatView(state)));

  await expect.poll(() => chat.getState().dialogue?.postprocessed).toBe(true);
  expect([...views]).toEqual(['ended']);
});

test('a reply that comes after an early end does not revive the session', async () => {
  const chat = await open({ script: { priming: [OPENING, says('Why?')] } });
  await hear(chat, 'How is your energy?');
  const turn = sendMeasurement(chat, 2);
  endEarly(chat);
  await turn;

  await expect.poll(ending).toBeDefined();
  expect(shown(chat)).toEqual(['How is your energy?', 'not the best']);
  expect(chatView(chat.getState())).toBe('ended');
});

test.each<[string, (first: Chat) => Promise<unknown>]>([
  [
    'a later visit',
    async (first) => {
      first.lifetime.end();
      const second = visit(first.gateway, first.getState().user);
      await until(second, (state) => chatView(state) === 'conversation');
      endEarly(second);
    },
  ],
  [
    'another tab',
    async (first) => {
      await expect.poll(() => cloud.document('dialogues/d1')).toMatchObject({ phase: 'utterance_sent' });
      await cloud.change('dialogues/d1', { phase: 'session_ended_earlier' });
      await until(first, (state) => chatView(state) === 'ended');
    },
  ],
])('nor does a reply that comes after %s has ended it', async (_, endElsewhere) => {
  const chat = await open({ script: { priming: [OPENING, says('Why?')] } });
  await hear(chat, 'How is your energy?');
  let leaveTunnel = () => {};
  const tunnel = new Promise<void>((resolve) => {
    leaveTunnel = resolve;
  });
  const realFetch = fetch;
  vi.spyOn(globalThis, 'fetch').mockImplementation(async (address, request) => {
    if (String(request?.body).includes('/inform_measurement')) await tunnel;
    return realFetch(address, request);
  });
  onTestFinished(() => void vi.restoreAllMocks());

  const turn = sendMeasurement(chat, 2);
  await endElsewhere(chat);
  leaveTunnel();
  await turn;
  // Writes arrive in order: after this one, all that the turn wrote is stored.
  await update(chat.gateway.user('ulla'), { muteAudio: true });

  expect(await cloud.document('dialogues/d1')).toMatchObject({ phase: 'session_ended_earlier' });
  expect(await cloud.collection('messages')).toHaveLength(2);
});

test("leaving yesterday's chat does not end the one that another device has begun", async () => {
  const user = { currentDialogue: 'd1', dialogueStatus: 'running' };
  const chat = await open({ user, dialogue: { phase: 'session_ended' }, messages: [coach('Goodbye.')] });
  await until(chat, (state) => chatView(state) === 'ended');
  chat.setState((state) => ({ user: { ...state.user, currentDialogue: 'd2' } }));
  leaveForHome(chat);
  // Writes arrive in order.
  await update(chat.gateway.user('ulla'), { muteAudio: true });
  expect(await cloud.document('users/ulla')).toMatchObject({ dialogueStatus: 'running' });

  chat.setState((state) => ({ user: { ...state.user, currentDialogue: 'd1' } }));
  leaveForHome(chat);
  await expect.poll(told).toEqual(['priming /request_reset']);
});

test('another round is requested after the resets, and begins with the choice again', async () => {
  const chat = await open({ ...RUNNING, script: { priming: [OPENING] } });
  await hear(chat, 'What comes first today?');
  endEarly(chat);
  await Promise.all([startAnotherRound(chat), startAnotherRound(chat)]);
  await hear(chat, 'How is your energy?');

  expect(await told()).toEqual([
    'priming /request_reset',
    'priming /request_reset',
    'priming /request_priming_session',
  ]);
  expect(chatView(chat.getState())).toBe('intro');
});
