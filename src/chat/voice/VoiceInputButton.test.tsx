// @vitest-environment jsdom
import { draw, pageText, press } from '@testing/draw';
import { type ReactElement, useState } from 'react';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { MessageField } from './MessageField';
import { VoiceInputButton } from './VoiceInputButton';

/** What the phone's plugins answer; any other call fails. */
let answers: Record<string, object | undefined>;
/**
 * Records the methods called through `nativePromise`, in order, even those that then fail;
 * `addListener` takes the other route and is not listed.
 */
let calls: string[];
/**
 * Holds the newest listener for each event name, so that `hear` can play the phone's part.
 */
const listeners: Record<string, (event: object) => void> = {};

/**
 * Capacitor sends a method marked 'promise' to `nativePromise` and one marked 'callback' to
 * `nativeCallback`, which is why `addListener` is declared apart.
 */
const promised = (...names: string[]) => names.map((name) => ({ name, rtype: 'promise' }));
// Its presence makes Capacitor take the page for an Android app; the platform that the tests vary
// comes from `getInfo` instead.
vi.stubGlobal('androidBridge', {});
vi.stubGlobal('Capacitor', {
  PluginHeaders: [
    { name: 'Device', methods: promised('getInfo') },
    {
      name: 'SpeechRecognition',
      methods: [
        ...promised('available', 'checkPermissions', 'requestPermissions', 'start', 'stop'),
        { name: 'addListener', rtype: 'callback' },
      ],
    },
  ],
  nativePromise: async (_plugin: string, method: string) => {
    calls.push(method);
    return answers[method] ?? Promise.reject(new Error('not implemented'));
  },
  nativeCallback(_plugin: string, _method: string, options: { eventName: string }, listener: () => void) {
    listeners[options.eventName] = listener;
  },
});

beforeEach(() => {
  vi.stubEnv('DEVICE_PLATFORM', 'PHONE');
  vi.spyOn(console, 'warn').mockReturnValue();
  calls = [];
  // Permission starts at 'prompt', so that a press has to go through `requestPermissions` as well
  // as `start`; the last test makes each of them fail in turn.
  answers = {
    getInfo: { platform: 'ios' },
    available: { available: false },
    checkPermissions: { speechRecognition: 'prompt' },
    requestPermissions: { speechRecognition: 'granted' },
    start: {},
    stop: {},
  };
});
afterEach(() => {
  vi.useRealTimers();
  vi.restoreAllMocks();
});

/**
 * Keeps the text outside the button: after Leave unmounts the button, a late phrase would still
 * show in the output.
 */
function Field() {
  const [text, setText] = useState('I feel');
  const [hasMicrophone, setHasMicrophone] = useState(true);
  return (
    <>
      {hasMicrophone && <VoiceInputButton existingText={text} returnText={setText} />}
      <output>{text}</output>
      <button type="button" aria-label="Leave" onClick={() => setHasMicrophone(false)} />
    </>
  );
}

const fieldText = () => document.querySelector('output')?.textContent;
const isListening = () => document.querySelector('[aria-pressed]')?.getAttribute('aria-pressed');
/**
 * Sends a second guess as well, which must not reach the field.
 */
const hear = (phrase: string) => listeners.partialResults?.({ matches: [phrase, 'less likely'] });

function Message() {
  const [text, setText] = useState('');
  return <MessageField placeholder="Note" value={text} onChange={setText} onSend={() => setText('')} />;
}

async function pressMicrophone(field = <Field />) {
  draw(field);
  await expect.poll(isListening).toBe('false');
  press('Record Voice');
}

async function startListening(field?: ReactElement) {
  await pressMicrophone(field);
  await expect.poll(() => calls).toContain('start');
}

test('partial results replace one another behind the typed text, until the button is gone', async () => {
  await startListening();
  hear('Tired');
  await expect.poll(fieldText).toBe('I feel tired');
  // Takes the place of 'tired' instead of adding to it, and again joins 'I feel' with a small
  // first letter.
  hear('Tired today');
  press('Leave');
  hear('Something private');
  await expect.poll(() => calls).toContain('stop');
  expect(fieldText()).toBe('I feel tired today');
});

test('words that come after a message was sent do not fill its field again', async () => {
  const typed = () => document.querySelector('textarea')?.value;
  await startListening(<Message />);
  hear('Thank you');
  await expect.poll(typed).toBe('Thank you');
  press('Send message');
  // The same phrase comes once more, now with a full stop, after sending has cleared the field.
  hear('Thank you.');
  await expect.poll(() => calls).toContain('stop');
  expect(typed()).toBe('');
});

// The second phrase comes at 2000 ms, so listening ends 4500 ms after it on ios and 2500 ms after
// it on android, where no `stop` call is expected.
test.each([
  ['ios', 6500, ['stop']],
  ['android', 4500, []],
])('on %s, with phrases at 0 and 2 s, listening ends after %i ms', async (platform, endsAt, stops) => {
  answers.getInfo = { platform };
  await startListening();
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  hear('One');
  await vi.advanceTimersByTimeAsync(2000);
  hear('One two');
  // Halts 1 ms short of the end: 2000 + (6500 - 2001) = 6499, still listening; the next
  // millisecond ends it.
  await vi.advanceTimersByTimeAsync(endsAt - 2001);
  expect(isListening()).toBe('true');
  await vi.advanceTimersByTimeAsync(1);
  expect(isListening()).toBe('false');
  expect(calls.filter((call) => call === 'stop')).toEqual(stops);
});

test.each(['start', 'requestPermissions'])(
  'when %s fails it says so, beside the typed text',
  async (method) => {
    // Without an answer `nativePromise` rejects, which plays a plugin that fails.
    answers[method] = undefined;
    await pressMicrophone();
    await expect.poll(pageText).toContain('Sorry, cannot access microphone!');
    expect(fieldText()).toBe('I feel');
    expect(isListening()).toBe('false');
  },
);
