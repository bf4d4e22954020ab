/*
 * Plays whole turns against a scripted agent and a test database, from the tap or the typed text
 * to the stored reply. The tests compare what the chat shows, what the agent was told and what the
 * database holds. Scripted replies are used up in order, so their place decides which request
 * fails, stays empty or succeeds. Writes run in the background, which is why stored values are
 * often polled for.
 */
import { says } from '@testing/says';
import { coach, hear, OPENING, person, RUNNING, type Situation, shown, testChat } from '@testing/testChat';
import { expect, test } from 'vitest';
import { keepDraft, readDraft } from '@/core/data/drafts';
import { chatView, isQuestionOpen, missedNow } from '../session/chatView';
import { setDraft } from '../session/pace';
import { sendDraft, skipQuestion } from './answers';
import { sendAnswer } from './sendAnswer';
import { sendMeasurement } from './sendMeasurement';
import { tellUnheard } from './tellUnheard';

const { cloud, open, visit, told } = testChat();
/**
 * The words of each point, wrapped as stored: a mood gives ['start'], an answer its own text.
 */
const points = async () => (await cloud.collection('insightsEngagement')).map(({ message }) => message);

async function running(situation: Situation) {
  const chat = await open({ ...RUNNING, ...situation });
  await hear(chat, 'What comes first today?');
  return chat;
}

// The first call takes the turn before it waits for anything, so the second gets no dialogue from
// beginTurn and returns.
test('a mood tapped twice counts once and sets the session running', async () => {
  const chat = await open({
    dialogue: { dialogueType: 'reflection', currentExplanation: 'Of the round before.' },
    script: { reflection: [OPENING, says('Why?', { explanation: 'Causes help.' })] },
  });
  await hear(chat, 'How is your energy?');
  await expect.poll(() => chat.getState().dialogue?.currentExplanation).toBe('');
  await Promise.all([sendMeasurement(chat, 4), sendMeasurement(chat, 4)]);
  await hear(chat, 'Why?');

  expect(shown(chat)).toEqual(['How is your energy?', 'good', 'Why?']);
  // The opening made two requests before the mood. A reflection reports to the satisfaction slot,
  // a priming to the energy slot.
  expect((await told()).slice(2)).toEqual(['reflection /inform_measurement{"satisfaction_slot":4}']);
  await expect
    .poll(() => cloud.document('dialogues/d1'))
    .toMatchObject({ phase: 'running', measurement: 4, currentExplanation: 'Causes help.' });
  expect(await cloud.document('users/ulla')).toMatchObject({
    dialogueStatus: 'running',
    journeyStartedAt: expect.anything(),
  });
  expect(await points()).toEqual([['start']]);
});

test('a star flies for the first answer, and none for a skipped question', async () => {
  const chat = await open({ script: { priming: [OPENING, says('Why?'), says('What else?')] } });
  await hear(chat, 'How is your energy?');
  chat.setState({ plusOne: false });
  await sendMeasurement(chat, 4);
  await hear(chat, 'Why?');
  expect(chat.getState().plusOne).toBe(true);

  chat.setState({ plusOne: false });
  await skipQuestion(chat);
  await hear(chat, 'What else?');
  expect(chat.getState().plusOne).toBe(false);
});

test('sending an empty field offers a start, which then is the first answer', async () => {
  const chat = await open({ script: { priming: [OPENING, says('Why?')] } });
  await hear(chat, 'How is your energy?');
  await sendDraft(chat);
  expect(await told()).toHaveLength(2);

  // Now the field has text, and as the first question is still open it goes out as a measurement.
  // Words bring no number, so the mood is stored as 3.
  await sendDraft(chat);
  expect((await told()).at(-1)).toBe('priming I am normal today');
  expect(chat.getState().draft).toBe('');
  await expect.poll(() => cloud.document('dialogues/d1')).toMatchObject({ measurement: 3 });
});

test('a turn stores answer, point, vote, reply and explanation', async () => {
  const buttons = [{ title: 'Yes', payload: 'Yes' }];
  const reply = [
    {
      text: 'I see.',
      buttons: null,
      attachment: { intent: 'question_focus', explanation: 'One.' },
      extra: 1,
    },
    { image: 'a picture' },
    {
      text: 'Is it hard?',
      buttons,
      attachment: { utterance_class: 'utter_ask_challenge', explanation: 'Two.' },
    },
  ];
  const chat = await running({ user: { todaysLeadershipQuality: 'rest' }, script: { priming: [{ reply }] } });
  await sendAnswer(chat, 'I am tired. The report has to go out today.');
  await hear(chat, 'I see. Is it hard?');

  // Only the last sentence is sent, with its leading blank, hence the two blanks. It has 32
  // characters; a prompt of ten or fewer would give way to the full answer.
  expect((await told()).at(-1)).toBe('priming  the report has to go out today.');
  // "question_focus" contains "question", which calls for the mentor.
  expect(chat.getState().tab).toBe('Mentor');
  const [, answer, stored] = chat.getState().messages;
  await expect
    .poll(() => cloud.document(`messages/${stored?.uid}`))
    .toMatchObject({
      text: ['I see. ', 'Is it hard? '],
      utteranceClass: ['utter_ask_challenge'],
      buttons,
      leadership_quality: ['focus', 'rest'],
    });
  expect(await cloud.document('dialogues/d1')).toMatchObject({ currentExplanation: 'One. Two.' });
  expect(await cloud.document('messages/m0')).toMatchObject({ vote: 'up', voteSource: 'response' });
  expect(await cloud.document(`insightsEngagement/${answer?.uid}`)).toMatchObject({
    points: 1,
    leadership_quality: ['focus'],
  });
});

// The first answer is held back by the class of its reply, the second also by the class of the
// question before it. "Nobody is here" would otherwise be long enough for a point.
test('a cry for help earns no point, neither as a first answer nor later', async () => {
  const help = (text: string) => says(text, { utterance_class: 'utter_inform_crisis' });
  const chat = await open({ script: { priming: [OPENING, help('Who is with you?'), help('And now?')] } });
  await hear(chat, 'How is your energy?');
  chat.setState({ plusOne: false });
  await sendMeasurement(chat, 'I want to die');
  await hear(chat, 'Who is with you?');
  await sendAnswer(chat, 'Nobody is here');
  await hear(chat, 'And now?');

  expect(chat.getState().plusOne).toBe(false);
  expect(await points()).toEqual([]);
});

test('a skipped question earns nothing, is voted down and leaves the mood alone', async () => {
  const chat = await running({
    dialogue: { phase: 'running', measurement: 5 },
    script: { priming: [says('Next.')] },
  });
  // sendAnswer writes no measurement, so the 5 stays, and a control word earns no point however
  // long it is.
  await skipQuestion(chat);

  await expect.poll(() => cloud.document('messages/m0')).toMatchObject({ vote: 'down', voteSource: 'skip' });
  expect(await points()).toEqual([]);
  expect(await cloud.document('dialogues/d1')).toMatchObject({ measurement: 5 });
});

test('a long chat stays whole, also where messages have the same time or wait on the device', async () => {
  const createdAt = new Date(Date.now() - 600_000);
  // Forty share one time, so sorting by it can't tell them apart. All texts differ, which lets the
  // set below reveal a lost or doubled message.
  const earlier = Array.from({ length: 50 }, (_, index) => ({
    ...person(`Answer ${index}`),
    ...(index < 40 && { createdAt }),
  }));
  const chat = await running({
    messages: [...earlier, ...RUNNING.messages],
    script: { priming: [says('Why?'), says('When?')] },
  });
  await sendAnswer(chat, 'The report');
  await hear(chat, 'Why?');
  await cloud.goOffline(chat.gateway);
  await sendAnswer(chat, 'It is due');
  await hear(chat, 'When?');

  expect(shown(chat)).toHaveLength(55);
  expect(new Set(shown(chat)).size).toBe(55);
});

const HELP = says('Are you safe?', { utterance_class: 'utter_inform_crisis' });

test('what the agent could not hear reaches it as soon as it can, in order and each once', async () => {
  const chat = await running({
    script: { priming: [{ status: 422 }, { status: 422 }, HELP, says('Who is with you?')] },
  });
  await sendAnswer(chat, 'I want to die');
  expect(chat.getState()).toMatchObject({ missed: true, takesAnswer: true });
  await expect.poll(() => cloud.document('dialogues/d1')).toMatchObject({ connectionError: true });
  // This call first tells the older answer again, since tellUnheard starts with the oldest, and
  // that uses up the second 422. Only a later retry gets through.
  await sendAnswer(chat, 'Is anybody there?');
  expect(shown(chat)).toEqual(['What comes first today?', 'I want to die', 'Is anybody there?']);

  await hear(chat, 'Who is with you?');
  expect((await told()).slice(2)).toEqual(['priming I want to die', 'priming Is anybody there?']);
  // So that the duties take each reply for that to its own answer.
  const conversation = [
    'What comes first today?',
    'I want to die',
    'Are you safe?',
    'Is anybody there?',
    'Who is with you?',
  ];
  expect(shown(chat)).toEqual(conversation);
  // The second answer was removed and filed anew behind "Are you safe?", so the count stays at
  // five, with no copy under its old id.
  await expect.poll(() => cloud.collection('messages')).toHaveLength(conversation.length);
  expect(await points()).toEqual([]);
});

test('a farewell does not end the chat before what was written after it is heard', async () => {
  const chat = await running({
    script: { priming: [{ status: 422 }, { status: 422 }, says('Bye!', { event: 'end' }), HELP] },
  });
  await sendAnswer(chat, 'Bye');
  // When "Bye!" arrives two answers are unheard, so askAgent doesn't end the session on it; with
  // "Bye" alone it would have.
  await sendAnswer(chat, 'I want to die');
  await hear(chat, 'Are you safe?');
  expect(shown(chat).slice(1)).toEqual(['Bye', 'Bye!', 'I want to die', 'Are you safe?']);
  expect(chatView(chat.getState())).toBe('conversation');
});

test('an answer that is sent while the coach still thinks waits for the reply to the first', async () => {
  const slow = { ...says('Why?'), delayMs: 500 };
  const chat = await running({ script: { priming: [slow, says('When?')] } });
  const turn = sendAnswer(chat, 'The report');
  await expect.poll(told).toHaveLength(1);
  // Lets the second answer be sent while the first exchange runs. Its tellUnheard waits for that
  // exchange to end, and two requests in all show that neither answer was told twice.
  chat.setState({ takesAnswer: true });
  await Promise.all([turn, sendAnswer(chat, 'It is due')]);
  await hear(chat, 'When?');
  expect(shown(chat).slice(1)).toEqual(['The report', 'Why?', 'It is due', 'When?']);
  expect(await told()).toHaveLength(2);
});

test('an answer that another page got the reply to is not told again', async () => {
  const chat = await running({ script: { priming: [{ status: 422 }, says('Too much.')] } });
  await sendAnswer(chat, 'The report');
  // Stops the timer and the listeners, so that only the call below could tell the answer again.
  chat.lifetime.release('retry');
  await expect.poll(() => cloud.collection('messages')).toHaveLength(2);
  const owner = { userId: 'ulla', dialogueId: 'd1', messageFilter: 'bot' };
  await cloud.put({ 'messages/other': { ...owner, ...coach('Why?'), createdAt: new Date() } });
  await hear(chat, 'Why?');
  // With the reply listed nothing is unheard, so "Too much." is never asked for.
  await tellUnheard(chat);
  expect(await told()).toHaveLength(1);
});

// readReply filters out a blank text, so both rows end up as the same empty reply: it isn't
// stored, and the answer is left to the retry timer.
test.each([{ reply: [] }, says('  ')])(
  'after the empty reply $reply the answer is told again',
  async (empty) => {
    const chat = await running({ script: { priming: [empty, says('Why?')] } });
    await sendAnswer(chat, 'The report');
    await expect.poll(() => missedNow(chat.getState())).toBe(true);
    // Should the chat end here, its last words were not heard.
    await expect.poll(() => cloud.document('dialogues/d1')).toMatchObject({ connectionError: true });

    await hear(chat, 'Why?');
    expect(shown(chat)).toEqual(['What comes first today?', 'The report', 'Why?']);
    expect(await told()).toEqual(['priming The report', 'priming The report']);
  },
);

test('an answer that the agent has no reply to is told thrice, and then keeps no later one waiting', async () => {
  const empty = { reply: [] };
  const chat = await running({ script: { priming: [empty, empty, empty, empty, says('Now I hear you.')] } });
  await sendAnswer(chat, 'The report');
  // The second try comes after 1.5 seconds, the third after three more. Then the count of empty
  // replies reaches three and no further retry is set up.
  await expect.poll(told).toHaveLength(3);
  expect(missedNow(chat.getState())).toBe(true);
  expect(isQuestionOpen(chat.getState())).toBe(true);

  // The new words bring one more try for the old answer. That is its fourth empty reply, and as
  // something else now waits, it is dropped and "Hello?" is told.
  await sendAnswer(chat, 'Hello?');
  await hear(chat, 'Now I hear you.');
  expect(shown(chat)).toEqual(['What comes first today?', 'The report', 'Hello?', 'Now I hear you.']);
  expect((await told()).slice(3)).toEqual(['priming The report', 'priming Hello?']);
});

test('a cry that only ever got empty replies is answered with the next words', async () => {
  // The first answer uses up all four: three by itself and one through "Hello?". The script holds
  // no reply with the crisis class, yet the chat must show one.
  const chat = await running({ script: { priming: Array(4).fill({ reply: [] }) } });
  await sendAnswer(chat, 'I want to die');
  await expect.poll(told).toHaveLength(3);
  await sendAnswer(chat, 'Hello?');
  await expect.poll(() => chat.getState().messages.at(-1)?.utteranceClass).toEqual(['utter_inform_crisis']);
});

test('without the database a reply still shows, the typed text stays, and all is stored later', async () => {
  const chat = await running({ script: { priming: [says('Why?')] } });
  // Only the database is cut off. The write counts as kept once the device has it, so the agent is
  // asked all the same.
  await cloud.goOffline(chat.gateway);
  await sendAnswer(chat, 'The report');
  await hear(chat, 'Why?');
  setDraft(chat, 'Because');

  await cloud.goOnline(chat.gateway);
  await expect.poll(() => cloud.collection('messages')).toHaveLength(3);
  expect(shown(chat)).toEqual(['What comes first today?', 'The report', 'Why?']);
  expect(chat.getState().draft).toBe('Because');
});

test('a page that goes while an answer is being stored loses it not, nor offers it again once it is', async () => {
  const onDevice = () => readDraft('ulla', 'chat/d1');
  const chat = await running({ script: { priming: [says('Why?')] } });
  setDraft(chat, 'The report');
  const turn = sendDraft(chat);
  // The field is emptied at once, while the device keeps the text until the answer is stored: a
  // page closed in between would find it again.
  expect(chat.getState().draft).toBe('');
  expect(onDevice()).toBe('The report');
  await turn;
  expect(onDevice()).toBeUndefined();

  // A kept draft equal to the stored answer is not offered on the next visit, whereas other words
  // are.
  for (const [text, draft] of [
    ['The report', ''],
    ['The reply', 'The reply'],
  ] as const) {
    keepDraft('ulla', 'chat/d1', text);
    const later = visit(chat.gateway, chat.getState().user);
    await hear(later, 'Why?');
    expect(later.getState().draft).toBe(draft);
  }
});

test('a reply that comes after the chat was closed is stored, but moves the closed chat no more', async () => {
  const chat = await running({ script: { priming: [says('Why?')] } });
  const turn = sendAnswer(chat, 'The report');
  // sendAnswer has already handed the answer to the write, since it runs up to its first wait
  // before it returns. The closed chat still shows only the question.
  chat.lifetime.end();
  await turn;

  await expect.poll(() => cloud.collection('messages')).toHaveLength(3);
  expect(shown(chat)).toHaveLength(1);
});

test.each(['utter_inform_crisis', 'utter_inform_care'])(
  'the questioning function asks nobody who was not heard, or who was answered by %s',
  async (utterance_class) => {
    const question = { reply: { output: { questions: [{ markdown: 'Why now?' }] } } };
    const none = { reply: { output: {} } };
    // The opening takes the first "none", and the first try of the answer the second, which passes
    // it on to the agent and its 422. The retry skips the questioning function, and the next
    // answer does so because of the delicate question. Otherwise "Why now?" would come up from the
    // two replies left over.
    const chat = await running({
      user: { features: { questioning: true } },
      script: {
        questioning: [none, none, question, question],
        priming: [{ status: 422 }, says('Are you safe?', { utterance_class }), says('I see.')],
      },
    });
    await expect.poll(() => cloud.agentRequests()).toHaveLength(1);
    await sendAnswer(chat, 'I want to die');
    await hear(chat, 'Are you safe?');
    await sendAnswer(chat, 'I do not know');
    await hear(chat, 'I see.');
  },
);

test('the questioning function asks while it has new questions, then the agent', async () => {
  // The empty entry is passed over, and the asterisks become single quotes. The same reply comes
  // three times; by the third its question has been asked, so the agent takes over.
  const questions = {
    reply: { output: { questions: [{}, { markdown: 'Why **now**?', statement: 'Timing.' }] } },
  };
  const chat = await running({
    user: { features: { questioning: true } },
    script: { questioning: [questions, questions, questions], priming: [says('What else?')] },
  });
  await expect.poll(() => cloud.agentRequests()).toHaveLength(1);
  await sendAnswer(chat, 'Mail');
  await hear(chat, "Why 'now'?");
  await expect.poll(() => chat.getState().dialogue?.currentExplanation).toBe('Timing.');
  await sendAnswer(chat, 'It is overdue');
  await hear(chat, 'What else?');

  const stories = (await cloud.agentRequests()).flatMap(({ body }) => body.story ?? []);
  // "Mail" is under ten characters and goes with its question; "It is overdue" stands alone.
  // Requests to the agent have no story and drop out.
  expect(stories).toEqual(['Hello', 'What comes first today? Mail', 'It is overdue']);
  expect(shown(chat)).toHaveLength(5);
  expect(chatView(chat.getState())).toBe('conversation');
  // "Mail" has four characters and the limit here is eleven; "It is overdue" has thirteen, and
  // gets its point though the agent replied.
  await expect.poll(points).toEqual([['It is overdue']]);
});
