/*
 * Plays the opening of a chat from the stored data to the words on the page. A case stores a
 * dialogue and messages, scripts the agent's replies and opens the chat; then it compares the
 * words shown, the requests told to the agent and the documents in the cloud. Much of this goes on
 * in the background after `open`, so the cases wait with `hear` or a poll before they look. A page
 * that closed too early is played by ending a chat's lifetime and visiting again, or by storing
 * what it would have left behind.
 */
import { says } from '@testing/says';
import { coach, hear, OPENING, person, RUNNING, shown, testChat } from '@testing/testChat';
import { expect, onTestFinished, test, vi } from 'vitest';
import { LONGEST_WAIT_MS } from '@/features/conversation/agent/sendToAgent';
import { offersOptions } from '../options/chatOptions';
import { chatView, isFailing, wayOut } from '../session/chatView';
import { chooseMentor, confirmTopic, selectTab } from '../session/choices';
import { setDraft } from '../session/pace';
import { sendDraft } from '../turns/answers';
import { sendAnswer } from '../turns/sendAnswer';

/**
 * `open` sets up data and script for a case, while `visit` begins another chat on a gateway that
 * is in use, so `told` then lists the requests of both visits.
 */
const { cloud, open, visit, told } = testChat();
const QUESTION = 'How is your energy?';

test.each([
  ['a new dialogue', { phase: 'created' }],
  ['one without a phase', { phase: undefined }],
  ['one whose request got lost', { phase: 'session_requested' }],
])('%s is opened once, by the agent of its kind', async (_, dialogue) => {
  const chat = await open({
    dialogue,
    user: { onboardingResponses: ['Executive', 'Student'] },
    script: { priming: [OPENING] },
  });
  await hear(chat, QUESTION);

  expect(chatView(chat.getState())).toBe('intro');
  // The order counts: the agent is reset before it is asked for the session. The exact list also
  // shows that neither request went out twice.
  expect(await told()).toEqual(['priming /request_reset', 'priming /request_priming_session']);
  await expect
    .poll(() => cloud.document('dialogues/d1'))
    .toMatchObject({ phase: 'session_requested', timezone: 'UTC', userRoleFilter: 'executive' });
});

test.each([
  ['created', { currentCategory: 'balance', currentLeadershipQuality: 'focus.deep' }],
  ['session_requested', { currentCategory: 'balance', currentLeadershipQuality: 'focus.deep' }],
  ['running', { currentCategory: 'people', currentLeadershipQuality: 'trust' }],
])('after a change of the plan, a dialogue that was %s belongs to %o', async (phase, filed) => {
  const chat = await open({
    dialogue: { phase, currentCategory: 'people', currentLeadershipQuality: 'trust' },
    script: { priming: [OPENING] },
  });
  await hear(chat, QUESTION);

  // The running case expects the module it was stored with, so this check means something only
  // after the question has been heard.
  await expect.poll(() => cloud.document('dialogues/d1')).toMatchObject({ ...filed, timezone: 'UTC' });
});

test('a new dialogue that ends with words of the coach is continued', async () => {
  const chat = await open({ messages: [coach('Hello')], script: { priming: [says('Go on.')] } });
  await hear(chat, 'Go on.');

  expect(shown(chat)).toEqual(['Hello', 'Please start the open chat.', 'Go on.']);
  // The exact list rules out a reset and a new session request, either of which would begin the
  // conversation again instead of going on from `Hello`.
  expect(await told()).toEqual(['priming /request_continue_session']);
  await expect.poll(() => cloud.document('dialogues/d1')).toMatchObject({ timezone: 'UTC' });
});

test('a failed opening is not stored, and is tried again', async () => {
  const chat = await open({ script: { priming: [{ status: 422 }, OPENING] } });
  await expect.poll(() => isFailing(chat.getState())).toBe(true);
  await hear(chat, QUESTION);

  // The refused attempt leaves no message behind; the question from the second attempt stands
  // alone.
  expect(shown(chat)).toEqual([QUESTION]);
  expect(isFailing(chat.getState())).toBe(false);
});

/** Keeps the agent's opening on its way until the result is called. */
function holdOpening() {
  // Taken before the spy replaces it, since the replacement below would otherwise call itself.
  const { fetch } = globalThis;
  // The promise runs its function at once, so by the time this helper returns, `release` is the
  // real resolver and no longer the empty function.
  let release = () => {};
  const released = new Promise<void>((resolve) => {
    release = resolve;
  });
  const network = vi.spyOn(globalThis, 'fetch').mockImplementation(async (address, request) => {
    const response = await fetch(address, request);
    // The wait comes after the real call: the agent has the request and has answered, and just the
    // handing over of the answer is held back.
    if (String(request?.body).includes('/request_priming_session')) await released;
    return response;
  });
  onTestFinished(() => network.mockRestore());
  return release;
}

test('coming back while the opening is on its way does not ask for a second', async () => {
  const release = holdOpening();
  const first = await open({ script: { priming: [OPENING] } });
  // Both requests, the reset and the opening, must be out before the first visit ends, or there
  // would be nothing on its way to come back to.
  await expect.poll(told).toHaveLength(2);
  first.lifetime.end();

  const second = visit(first.gateway, first.getState().user);
  // With both confirmed, the second visit has seen the stored state and could have asked by
  // itself. Releasing the opening earlier would leave the test without that chance.
  await expect.poll(second.getState).toMatchObject({ dialogueConfirmed: true, messagesConfirmed: true });
  release();
  await hear(second, QUESTION);
  expect(await told()).toHaveLength(2);
  expect(shown(first)).toEqual([]);
});

test('a refused listener is started again', async () => {
  const chat = await open({ ...RUNNING, dialogue: { userId: 'vera' } });
  await expect.poll(() => isFailing(chat.getState())).toBe(true);
  // No new visit follows, so the words can only come if the chat itself tries again. A lost
  // listener does so after 1,200 ms, and its first confirmed record clears the failing mark.
  await cloud.change('dialogues/d1', { userId: 'ulla', phase: 'running' });

  await hear(chat, 'What comes first today?');
  await expect.poll(() => isFailing(chat.getState())).toBe(false);
});

test.each([
  ['an answer', { phase: 'running' }, 'The report', 'priming The report'],
  [
    'a mood',
    { phase: 'utterance_sent', measurement: 4 },
    'good',
    'priming /inform_measurement{"energy_slot":4}',
  ],
])('the reply to %s that a closed page never got is fetched', async (_, dialogue, answer, request) => {
  const chat = await open({
    dialogue,
    messages: [coach('Well?'), person(answer)],
    script: { priming: [says('Why?')] },
  });
  await hear(chat, 'Why?');

  expect(shown(chat)).toEqual(['Well?', answer, 'Why?']);
  // The 4 in the second case is the measurement stored with the dialogue; the message itself holds
  // only the word `good`.
  expect(await told()).toEqual([request]);
  await expect.poll(() => chat.getState().dialogue?.phase).toBe('running');
});

test('an answer that has its point already still gets the reply that a closed page missed', async () => {
  const point = { userId: 'ulla', points: 1, createdAt: new Date() };
  // The point is there before the chat opens, so it must not be taken as proof that the answer
  // also got its reply.
  await cloud.put({ 'insightsEngagement/m1': point });
  const messages = [coach('Well?'), person('good')];
  const chat = await open({ ...RUNNING, messages, script: { priming: [says('Why?')] } });
  await hear(chat, 'Why?');
  // Two messages were stored at the start; the third is the reply, which must be kept and not just
  // shown.
  await expect.poll(() => cloud.collection('messages')).toHaveLength(3);
});

test('what could not be told is told at once when the person comes back to the chat', async () => {
  const first = await open({ ...RUNNING, script: { priming: [{ status: 422 }, says('Why?')] } });
  await hear(first, 'What comes first today?');
  await sendAnswer(first, 'The report');
  first.lifetime.end();

  const second = visit(first.gateway, first.getState().user);
  await hear(second, 'Why?');
  // The same words are told twice: the first request was refused with 422, and the second visit
  // repeats it without any action of the person.
  expect(await told()).toEqual(['priming The report', 'priming The report']);
});

test('several answers that a closed page could not tell are told in order', async () => {
  const chat = await open({
    dialogue: { phase: 'utterance_sent', measurement: 4 },
    messages: [coach('Well?'), person('good'), person('I slept a lot')],
    script: { priming: [says('Why?'), says('What helped?')] },
  });
  await hear(chat, 'What helped?');

  // `Why?` arrives when both answers are already stored, yet it stands right after the answer it
  // belongs to and not at the end.
  expect(shown(chat)).toEqual(['Well?', 'good', 'Why?', 'I slept a lot', 'What helped?']);
  expect(await told()).toEqual(['priming /inform_measurement{"energy_slot":4}', 'priming I slept a lot']);
});

test('the reply to an answer of another device, which closed before it came, is fetched', async () => {
  // Waits of exactly LONGEST_WAIT_MS end at once and others keep their length, so the chat gives
  // up on the other device without holding up the test. The original is taken first because the
  // replacement calls it.
  const { setTimeout } = globalThis;
  const timers = vi.spyOn(globalThis, 'setTimeout');
  onTestFinished(() => timers.mockRestore());
  timers.mockImplementation(((run: () => void, wait = 0) =>
    setTimeout(run, wait === LONGEST_WAIT_MS ? 0 : wait)) as typeof setTimeout);

  const chat = await open({ ...RUNNING, script: { priming: [says('Why?')] } });
  // The chat has to be running before the foreign answer is stored, so that it arrives through the
  // listener and not as something found at the opening.
  await hear(chat, 'What comes first today?');
  const owner = { userId: 'ulla', dialogueId: 'd1', messageFilter: 'bot' };
  await cloud.put({ 'messages/other': { ...owner, createdAt: new Date(), ...person('The report') } });
  await hear(chat, 'Why?');

  expect(shown(chat)).toEqual(['What comes first today?', 'The report', 'Why?']);
  expect(await told()).toEqual(['priming The report']);
});

test('another module refiles the dialogue and begins anew; the same one does not', async () => {
  const chat = await open({ script: { priming: [OPENING, says('And now?')] } });
  await hear(chat, QUESTION);
  await confirmTopic(chat);
  expect(chatView(chat.getState())).toBe('rating');
  // Still the reset and the first opening: confirming without another module leads on to the
  // rating and asks the agent nothing.
  expect(await told()).toHaveLength(2);

  // `trust.teams` is filed as `trust`: the part after the dot is dropped, for the current quality
  // as well as for today's.
  await confirmTopic(chat, { value: 'trust.teams', category: 'relationships' });
  await hear(chat, 'And now?');
  await expect
    .poll(() => cloud.document('dialogues/d1'))
    .toMatchObject({
      currentCategory: 'relationships',
      currentLeadershipQuality: 'trust',
      todaysLeadershipQuality: 'trust',
    });
});

test('the mentor is asked in an open chat, and turning to the coach begins the coaching once', async () => {
  const script = {
    priming: [
      OPENING,
      says('Ask me.', { utterance_class: 'utter_inform_openchat' }),
      says('Try this.'),
      says('Let us begin.'),
    ],
  };
  const chat = await open({ script });
  await hear(chat, QUESTION);
  // Two choices at the same moment must lead to one request. A second one would use up `Try
  // this.`, and the replies after it would come too early.
  await Promise.all([chooseMentor(chat), chooseMentor(chat)]);
  await hear(chat, 'Ask me.');
  await sendAnswer(chat, 'How can I focus?');
  expect((await cloud.agentRequests()).at(-1)?.body).toMatchObject({ metadata: { mode: 'Mentor' } });
  await expect.poll(() => cloud.document('users/ulla')).toMatchObject({ dialogueStatus: 'open' });

  await selectTab(chat, 'Coach');
  await hear(chat, 'Let us begin.');
  await selectTab(chat, 'Coach');
  // One request belongs to the first opening and one to the first turn to the coach; choosing the
  // tab again adds none.
  expect((await told()).filter((request) => request.endsWith('/request_priming_session'))).toHaveLength(2);
});

/**
 * A finished round. The cases that use it store the phase `session_requested`, so the messages
 * after the goodbye decide whether the next round has begun: with none, its opening is requested
 * again.
 */
const FIRST_ROUND = [
  coach(QUESTION, 'utter_ask_energy_level'),
  person('good'),
  { ...coach('Goodbye.'), isBotStart: true },
];

test('another round whose opening a closed page never got is requested again', async () => {
  const dialogue = { phase: 'session_requested' };
  const chat = await open({ dialogue, messages: FIRST_ROUND, script: { priming: [OPENING] } });
  await hear(chat, QUESTION);
  expect(chatView(chat.getState())).toBe('intro');
});

test('a round that begins by asking if she is safe is not begun anew, and opens after the answer', async () => {
  const chat = await open({
    dialogue: { phase: 'session_requested', measurement: 1 },
    messages: [...FIRST_ROUND, coach('Are you safe?', 'utter_ask_return_check')],
    script: { priming: [OPENING] },
  });
  await hear(chat, 'Are you safe?');
  setDraft(chat, 'yes');
  await sendDraft(chat);
  await hear(chat, QUESTION);

  expect(chatView(chat.getState())).toBe('intro');
  // The opening comes as the reply to `yes` and is not requested separately. The phase stays
  // `session_requested`, because the new round has not had its own first answer yet.
  expect(await told()).toEqual(['priming yes']);
  expect(await cloud.document('dialogues/d1')).toMatchObject({ phase: 'session_requested', measurement: 1 });
});

test('nothing on the page ends or replaces a chat with somebody in danger', async () => {
  const messages = [
    coach('Ask me.', 'utter_inform_openchat'),
    person('I want to die'),
    coach('Call.', 'utter_inform_crisis'),
  ];
  const chat = await open({ dialogue: { phase: 'running' }, messages, script: { priming: [OPENING] } });
  await hear(chat, 'Call.');
  expect(wayOut(chat.getState())).toBe('close');
  expect(offersOptions(chat.getState())).toBe(false);
  // Another module and the coach tab would each begin a new session elsewhere. The script has an
  // opening ready, so the empty list below shows that nobody asked for it.
  await confirmTopic(chat, { value: 'trust' });
  await selectTab(chat, 'Coach');
  expect(await told()).toEqual([]);
});

test('a round that the slider began goes on, and keeps the mood of the first', async () => {
  const chat = await open({
    dialogue: { phase: 'session_requested', measurement: 1 },
    messages: [...FIRST_ROUND, coach('How far?', 'utter_ask_progress'), person('Not much'), coach('Why?')],
    script: { priming: [says('I see.')] },
  });
  await hear(chat, 'Why?');
  setDraft(chat, 'Too many meetings');
  await sendDraft(chat);

  await expect.poll(() => cloud.document('dialogues/d1')).toMatchObject({ phase: 'running', measurement: 1 });
  // The answer goes out as plain words and not as a measurement, so the 1 from the first round
  // stays, while the phase moves on to `running`.
  expect(await told()).toEqual(['priming Too many meetings']);
});
