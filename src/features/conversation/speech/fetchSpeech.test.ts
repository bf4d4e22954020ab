/*
 * Checks the speech function through the test cloud: the format and length of its audio, a
 * distinct sound for each persona, and the refusal of a caller who is not signed in.
 */
import { testCloud } from '@testing/testCloud';
import { expect, test } from 'vitest';
import { pauseAfter } from '../messages/typing/typingSchedule';
import { fetchSpeech } from './fetchSpeech';
import { PERSONAS } from './personas';

const cloud = testCloud();
/**
 * 32 bits for each millisecond of sound make 4 bytes, so a size in bytes divided by this is a
 * duration.
 */
const BYTES_PER_MS = 32 / 8;

test.each(['Well done.', 'Think of the week ahead, and of all it may bring. '.repeat(7)])(
  'the local voice is an mp3 that fills most of the pause for its sentence (%#)',
  async (sentence) => {
    const { gateway } = await cloud.person('anna');
    const bytes = Buffer.from(await (await fetchSpeech(gateway, sentence, 'Chap')).arrayBuffer());

    // An mp3 frame opens with eleven set bits.
    expect(bytes.readUInt16BE() >> 5).toBe(0x7ff);
    expect(bytes.length / BYTES_PER_MS).toBeGreaterThan(sentence.length * 50);
    // "Well done." has 10 characters: its sound must last over 500 ms and under 10 * 60 + 1000 -
    // 500 = 1100.
    expect(bytes.length / BYTES_PER_MS).toBeLessThan(pauseAfter(sentence, false) - 500);
  },
);

test('each persona has a voice of its own', async () => {
  const { gateway } = await cloud.person('anna');
  const sounds = PERSONAS.map(async (persona) => (await fetchSpeech(gateway, 'Hello.', persona)).text());
  expect(new Set(await Promise.all(sounds)).size).toBe(PERSONAS.length);
});

test('nobody is spoken to without signing in', async () => {
  await expect(fetchSpeech(cloud.gateway(), 'Hello.', 'Chap')).rejects.toThrow('401');
});
