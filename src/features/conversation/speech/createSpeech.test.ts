/*
 * Checks which sentences become audible and what ends a sound, by running `createSpeech` on fake
 * devices. `say` hands a sentence over and waits a turn of the event loop, so that its audio can
 * arrive and start. The sound then stays open in `sounds` until a test calls its `end`, which lets
 * the test decide what overlaps.
 */
import { setImmediate as settle } from 'node:timers/promises';
import { afterEach, expect, test, vi } from 'vitest';
import { createSpeech } from './createSpeech';

afterEach(() => void vi.restoreAllMocks());

/** A voice whose sounds play until they are ended or stopped. "Unfetchable" and "Blocked" fail. */
function voice() {
  const sounds: { words: string; signal: AbortSignal; end(): void }[] = [];
  const speech = createSpeech({
    async fetchAudio(sentence, persona) {
      if (sentence === 'Unfetchable') throw new Error('offline');
      return new Blob([`${persona}: ${sentence}`]);
    },
    async play(audio, signal) {
      const words = await audio.text();
      if (words.endsWith('Blocked')) throw new Error('NotAllowedError');
      // The signal is only recorded. Aborting it does not settle this promise, so a later sound
      // can start only because `stop` itself clears `playing`.
      await new Promise<void>((end) => sounds.push({ words, signal, end }));
    },
  });
  async function say(sentence: string) {
    speech.say(sentence, { fromTyping: true });
    await settle();
  }
  async function sayToEnd(sentence: string) {
    await say(sentence);
    sounds.at(-1)?.end();
    await settle();
  }
  return { speech, say, sayToEnd, sounds, heard: () => sounds.map(({ words }) => words) };
}

test.each(['Unfetchable', 'Blocked'])('after "%s" the next sentence is heard', async (sentence) => {
  vi.spyOn(console, 'warn').mockReturnValue();
  const { say, heard } = voice();
  await say(sentence);
  await say('Next');
  expect(heard()).toEqual(['Chap: Next']);
});

test('sentences never overlap', async () => {
  const { say, sayToEnd, heard } = voice();
  await say('First');
  // Its audio arrives while "First" still plays and is dropped, so the newest entry in `sounds`,
  // which gets ended here, is "First".
  await sayToEnd('Too early');
  await say('Third');
  expect(heard()).toEqual(['Chap: First', 'Chap: Third']);
});

test('a sentence is not repeated until fifteen others have come', async () => {
  const { speech, sayToEnd, heard } = voice();
  await sayToEnd('Good');
  await sayToEnd('Good');
  expect(heard()).toHaveLength(1);
  // The memory holds fifteen sentences, so the fifteenth of these pushes "Good" out.
  for (let count = 0; count < 15; count++) speech.passOver(`Sentence ${count}`);
  await sayToEnd('Good');
  expect(heard()).toHaveLength(2);
});

test('it follows the settings, and ignores a voice that it does not know', async () => {
  const { speech, sayToEnd, heard } = voice();
  speech.setMuted(true);
  await sayToEnd('Unheard');
  speech.setMuted(false);
  speech.setVoiceId('Belle');
  speech.setVoiceId('default');
  await sayToEnd('Heard');
  expect(heard()).toEqual(['Belle: Heard']);
});

test.each([
  ['stop', true, 2],
  ['stop', false, 1],
  ['cancel', true, 1],
] as const)(
  '%s ends the sound; with fromTyping %s on its way, %i are heard',
  async (how, fromTyping, count) => {
    const { speech, say, sounds } = voice();
    await say('Playing');
    // Not awaited: its audio must still be on its way when the next line runs. `stop` abandons
    // only read-out requests, `cancel` the typed ones too.
    speech.say('On its way', { fromTyping });
    speech[how]();
    await settle();
    expect(sounds[0]?.signal.aborted).toBe(true);
    expect(sounds).toHaveLength(count);
  },
);
