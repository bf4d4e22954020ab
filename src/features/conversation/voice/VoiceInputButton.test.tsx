// @vitest-environment jsdom
import type { ListeningFiniteState } from '@capgo/capacitor-speech-recognition';
import { draw, pageText, press } from '@testing/draw';
import { phoneShell } from '@testing/phoneShell';
import { type ReactElement, useState } from 'react';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { MessageField } from './MessageField';
import { VoiceInputButton } from './VoiceInputButton';

const phone = phoneShell();
const START = 'SpeechRecognition.start';
const STOP = 'SpeechRecognition.stop';
const REQUEST_PERMISSIONS = 'SpeechRecognition.requestPermissions';

// Every test starts from a full set of answers, so one test can replace a single answer without
// affecting the next. The permission starts as "prompt", which makes the first press ask for it.
beforeEach(() => {
  phone.answers = {
    'Device.getInfo': { platform: 'ios' },
    'SpeechRecognition.available': { available: false },
    'SpeechRecognition.checkPermissions': { speechRecognition: 'prompt' },
    [REQUEST_PERMISSIONS]: { speechRecognition: 'granted' },
    [START]: {},
    [STOP]: {},
  };
});
afterEach(() => vi.useRealTimers());

function Field() {
  const [text, setText] = useState('I feel');
  // Taking the button away unmounts it, which closes its dictation while the text stays on the
  // page to be checked.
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
/**
 * The button is not drawn until the recognizer and its permission have been looked up, so this is
 * undefined at first. That is why pressMicrophone waits for "false" before it presses.
 */
const isListening = () => document.querySelector('[aria-pressed]')?.getAttribute('aria-pressed');
const hear = (phrase: string) => phone.listeners.partialResults?.({ matches: [phrase, 'less likely'] });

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
  await expect.poll(() => phone.calls).toContain(START);
}

test('partial results replace one another behind the typed text, until the button is gone', async () => {
  await startListening();
  hear('Tired');
  await expect.poll(fieldText).toBe('I feel tired');
  hear('Tired today');
  press('Leave');
  hear('Something private');
  await expect.poll(() => phone.calls).toContain(STOP);
  expect(fieldText()).toBe('I feel tired today');
});

test('words that come after a message was sent do not fill its field again', async () => {
  const typed = () => document.querySelector('textarea')?.value;
  await startListening(<Message />);
  hear('Thank you');
  await expect.poll(typed).toBe('Thank you');
  press('Send message');
  hear('Thank you.');
  await expect.poll(() => phone.calls).toContain(STOP);
  expect(typed()).toBe('');
});

const aPhrase = () => hear('One');
const run = (state: ListeningFiniteState) => phone.listeners.listeningState?.({ state });
const itsEnd = () => run('stopped');

// The phone's limits are 10 s without a phrase, 4.5 s after a phrase and 1.5 s after its own end.
// On ios a later phrase extends the time, 2000 + 4500 = 6500. On android the earliest end holds:
// the second phrase can't move 4500, but an end at 2 s gives 2000 + 1500 = 3500.
test.each([
  ['ios', [aPhrase, aPhrase], 6500, [STOP]],
  ['android', [aPhrase, aPhrase], 4500, []],
  ['android', [aPhrase, itsEnd], 3500, []],
  ['ios', [], 10_000, [STOP]],
  ['android', [], 10_000, []],
])('on %s, with %o at 0 and 2 s, listening ends after %i ms', async (platform, events, endsAt, stops) => {
  phone.answers['Device.getInfo'] = { platform };
  // The countdown compares ends by performance.now() and waits with setTimeout, so both have to
  // follow the same fake clock.
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout', 'performance'] });
  await startListening();
  for (const [index, happens] of events.entries()) {
    if (index > 0) await vi.advanceTimersByTimeAsync(2000);
    happens();
  }
  // The polling above has moved the time on a little.
  await vi.advanceTimersByTimeAsync(endsAt - (events.length > 0 ? 2000 : 0) - 1000);
  // One second before the expected end it must still listen, so an end that comes too early fails
  // as well.
  expect(isListening()).toBe('true');
  await vi.advanceTimersByTimeAsync(1000);
  expect(isListening()).toBe('false');
  expect(phone.calls.filter((call) => call === STOP)).toEqual(stops);
});

test('an earlier run is ended first, and its last words join no other text', async () => {
  await startListening();
  run('started');
  press('Leave');
  // Forgets the first field's calls, so that the START and STOP awaited below can only come from
  // here on.
  phone.calls = [];

  await pressMicrophone();
  await expect.poll(() => phone.calls).toContain(STOP);
  hear('Tired today');
  expect(phone.calls).not.toContain(START);
  itsEnd();
  await expect.poll(() => phone.calls).toContain(START);
  expect(pageText()).not.toContain('tired');
});

// The two failures take different paths: a refused start is caught in listen, while a failed
// request returns before any start. Hence pressMicrophone, as startListening would wait for a
// START that may not come.
test.each([START, REQUEST_PERMISSIONS])('when %s fails it says so, beside the typed text', async (method) => {
  phone.answers[method] = undefined;
  await pressMicrophone();
  await expect.poll(pageText).toContain('Sorry, cannot access microphone!');
  expect(fieldText()).toBe('I feel');
  expect(isListening()).toBe('false');
});
