// @vitest-environment jsdom
import { draw, pageText, press } from '@testing/draw';
import { act, type ReactNode } from 'react';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { createStore, type StoreApi, useStore } from 'zustand';
import { ClosingWords } from '@/features/conversation/messages/ClosingWords';
import { StaticMessages } from '@/features/conversation/messages/StaticMessages';
import { createSpeech } from '@/features/conversation/speech/createSpeech';
import { Conversation } from './Conversation';

/**
 * The uid is made of the words, so messages with the same words share one uid, which Conversation
 * uses as a key.
 */
const coach = (...text: string[]) => ({ uid: text.join(), isCoach: true, text });
const person = (text: string) => ({ uid: text, isCoach: false, text: [text] });
const EARLIER = [coach('Hello.', 'How are you?'), person('Fine')];
// With sound the second sentence starts after 1,600 ms, without after 1,300.
const REPLY = coach('Well done.', 'What is next?');

beforeEach(() => {
  // The flag is off between steps, so that updates from timers or promises outside `acting` bring
  // no warnings; `acting` turns it on for one step at a time.
  vi.stubGlobal('IS_REACT_ACT_ENVIRONMENT', false);
  vi.useFakeTimers();
});
afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
});

async function acting(step: () => unknown) {
  vi.stubGlobal('IS_REACT_ACT_ENVIRONMENT', true);
  await act(async () => step());
  vi.stubGlobal('IS_REACT_ACT_ENVIRONMENT', false);
}
/**
 * Between the timers it fires, the async variant lets promises settle; fetching and playing a
 * sentence are promises, so a plain jump in time could overtake them.
 */
const pass = (ms: number) => acting(() => vi.advanceTimersByTimeAsync(ms));

const Stage = ({ view }: { view: StoreApi<{ node: ReactNode }> }) => useStore(view).node;

/** Gives the function that draws a view in place of the one before. */
function stage() {
  // Drawing through a store keeps one React root. A view of the same type and key keeps its state,
  // while `null` or another component unmounts it.
  const view = createStore<{ node: ReactNode }>(() => ({ node: null }));
  draw(<Stage view={view} />);
  return (node: ReactNode) => acting(() => view.setState({ node }));
}

function voice() {
  const heard: string[] = [];
  const speech = createSpeech({
    fetchAudio: async (sentence) => {
      heard.push(sentence);
      return new Blob();
    },
    play: async () => {},
  });
  return { speech, heard };
}

test('each sentence is spoken as it appears, and drawing again restarts nothing', async () => {
  const show = stage();
  const { speech, heard } = voice();
  const done = vi.fn();
  // Each call gives a new array and a new object for the reply, so its uid has to tell that it is
  // the same turn.
  const view = () => (
    <Conversation messages={[...EARLIER, { ...REPLY }]} speech={speech} typingDoneHandler={done} />
  );

  await show(view());
  // 1,599 and 1 make up the 1,600 ms; the redraw in between would push the second sentence back if
  // it started the wait anew.
  await pass(1599);
  await show(view());
  expect(pageText()).toBe('How are you?FineVelmoWell done.');
  expect(heard).toEqual(['Well done.']);

  await pass(1);
  expect(pageText()).toContain('What is next?');
  expect(heard).toEqual(REPLY.text);
  expect(done).not.toHaveBeenCalled();
  await pass(130);
  expect(done).toHaveBeenCalledOnce();
});

test('the fast display shows the rest at once and in silence, for good', async () => {
  const show = stage();
  const { speech, heard } = voice();
  const done = vi.fn();
  // The three draws take 30 ms together, so the second sentence can only come from the flag.
  // Taking the flag back in the third draw must neither hide that sentence nor have it spoken
  // later.
  for (const isFast of [false, true, false]) {
    await show(
      <Conversation
        messages={[REPLY]}
        speech={speech}
        typingBotFinishTypingNow={isFast}
        typingDoneHandler={done}
      />,
    );
    await pass(10);
  }
  expect(pageText()).toBe('VelmoWell done.What is next?');
  expect(done).toHaveBeenCalled();
  await pass(5000);
  expect(heard).toEqual(['Well done.']);
});

test('with less motion the text stands at once, and is still spoken', async () => {
  vi.stubGlobal('matchMedia', () => ({ matches: true }));
  const { speech, heard } = voice();
  const done = vi.fn();
  await stage()(<Conversation messages={[REPLY]} speech={speech} typingDoneHandler={done} />);
  expect(pageText()).toContain('What is next?');
  expect(done).toHaveBeenCalled();
  await pass(1600);
  expect(heard).toEqual(REPLY.text);
});

test('a message without words does not keep the owner waiting', async () => {
  const done = vi.fn();
  // No fake time passes before the check, so the handler must be called by drawing alone.
  await stage()(<Conversation messages={[coach('')]} typingDoneHandler={done} />);
  expect(done).toHaveBeenCalled();
});

test('an answer ends the sound of its question, so that the reply is heard from its start', async () => {
  const show = stage();
  const sounds: AbortSignal[] = [];
  const speech = createSpeech({
    fetchAudio: async () => new Blob(),
    // This promise stays open, so a sound counts as playing until its signal is aborted. The
    // signals are collected in the order of playing.
    play: (_audio, signal) => new Promise(() => sounds.push(signal)),
  });
  for (const messages of [[coach('How are you?')], [...EARLIER, REPLY]]) {
    await show(<Conversation messages={messages} speech={speech} />);
    await pass(10);
  }
  expect(sounds.map(({ aborted }) => aborted)).toEqual([true, false]);
});

test('nothing is left running after it is gone', async () => {
  const show = stage();
  await show(<Conversation messages={[REPLY]} speech={voice().speech} />);
  await pass(20);
  await show(null);
  expect(vi.getTimerCount()).toBe(0);
});

test('the closing words read out only what has not been heard', async () => {
  const show = stage();
  const { speech, heard } = voice();
  await show(<Conversation messages={[...EARLIER, REPLY]} speech={speech} />);
  await pass(10);
  await show(<ClosingWords messages={[...EARLIER, REPLY]} speech={speech} />);
  // The wait starts anew with the closing words: 1,609 ms after the first draw the second sentence
  // is still unheard, and it comes 1,600 ms after the change of view.
  await pass(1599);
  expect(heard).toEqual(['Well done.']);
  await pass(1);
  expect(heard).toEqual(REPLY.text);
});

test.each([
  ['utter_goodbye', '...'],
  ['utter_inform_care', 'day and night.'],
])('last words of class %s end with "%s"', async (utteranceClass, end) => {
  const words = coach('In case there is more behind this: findahelpline.com lists people, day and night.');
  await stage()(<ClosingWords messages={[...EARLIER, { ...words, utteranceClass: [utteranceClass] }]} />);
  expect(pageText()?.endsWith(end)).toBe(true);
});

test.each([
  [true, '...'],
  [false, 'Hello.\n\nHow are you?Fine'],
])('autoHideHistory %s: after a new message the opened history shows %j', async (autoHideHistory, start) => {
  const show = stage();
  await show(<Conversation messages={[...EARLIER, person('Really')]} />);
  press('Earlier messages');
  expect(pageText()).toBe('Hello.\n\nHow are you?FineReallyVelmo');
  // `Really`, at index 2, is the last answer before and after this draw, so the same two messages
  // belong to the history and only the arrival of the reply can close it.
  await show(
    <Conversation messages={[...EARLIER, person('Really'), REPLY]} autoHideHistory={autoHideHistory} />,
  );
  expect(pageText()).toBe(`${start}ReallyVelmo`);
});

test('the replies to several answers that had to wait stand there together', async () => {
  const waited = [person('Help'), coach('Are you safe?'), person('Hello?'), coach('Who is with you?')];
  // `Help` is at index 2 and the last answer, `Hello?`, at index 4. The smaller index is the
  // start, so the two messages of EARLIER are folded and the rest stand open.
  await stage()(
    <Conversation messages={[...EARLIER, ...waited]} unfoldedFrom="Help" typingBotFinishTypingNow />,
  );
  expect(pageText()).toBe('...HelpAre you safe?Hello?VelmoWho is with you?');
});

test('a long answer is cut until it is tapped, but never between people', async () => {
  const show = stage();
  const answer = 'a'.repeat(61);
  await show(<Conversation messages={[person(answer)]} />);
  press(`${'a'.repeat(55)}...`);
  expect(pageText()).toContain(answer);
  await show(<StaticMessages messages={[person(answer)]} />);
  expect(pageText()).toBe(answer);
});

test('a turn reads no more of a long history than of a short one', async () => {
  const show = stage();
  async function readsWith(length: number) {
    let reads = 0;
    // The proxy counts each field read from an answer. Without `unfoldedFrom` Conversation does
    // not search the list, so the count need not grow with its length.
    const counted = (index: number) =>
      new Proxy(person(`Answer ${index}`), {
        get(message, field) {
          reads++;
          return Reflect.get(message, field);
        },
      });
    await show(
      <Conversation
        key={length}
        messages={[...Array.from({ length }, (_, index) => counted(index)), REPLY]}
      />,
    );
    // 2,000 ms outlast the 1,300 after which the second sentence starts without sound, so the
    // count includes the redraws while the reply is typed.
    await pass(2000);
    return reads;
  }
  expect(await readsWith(1000)).toBeLessThanOrEqual(await readsWith(10));
});
