import { createHash } from 'node:crypto';
import type { Voice } from './voices.ts';

const LONGEST_STORED = 260;
const LONGEST_STEM = 75;

export type Mp3 = Uint8Array<ArrayBuffer>;

export interface Recording {
  audio: Mp3;
  /** A hash of the whole text that it says. Older recordings have none. */
  wording?: string;
}

export interface SpeechServices {
  synthesize(text: string, voiceId: string): Promise<Mp3>;
  /** Nothing for a key that the cache lacks. */
  load(key: string): Promise<Recording | undefined>;
  store(key: string, recording: Required<Recording>): Promise<void>;
}

export const speechTextOf = (sentence: string) => sentence.replace(/[^A-Za-z0-9 .,!?-]/g, '');

/** The form is that of the recordings already in the cache. Very long and wordless sentences have no key. */
function cacheKeyOf(sentence: string, { pollyVoiceSet }: Voice) {
  const stem = sentence
    .replace(/[^A-Za-z0-9-]/g, '')
    .toLowerCase()
    .slice(-LONGEST_STEM);
  return sentence.length <= LONGEST_STORED && stem.length >= 2 ? `${pollyVoiceSet}${stem}.mp3` : undefined;
}

/** A sentence is synthesised once for each voice, and comes from the cache ever after. */
export async function speak(services: SpeechServices, sentence: string, voice: Voice): Promise<Mp3> {
  const key = cacheKeyOf(sentence, voice);
  const cached = key && (await services.load(key));
  // Long sentences that end alike share a key, and so do "1.5" and "15", or a word and its letters one by one.
  // Nobody is to hear what another caller has made of the sentence.
  const text = speechTextOf(sentence);
  const wording = createHash('sha256').update(text).digest('hex');
  if (cached && (cached.wording ?? wording) === wording) return cached.audio;

  const audio = await services.synthesize(text, voice.pollyVoiceId);
  // Awaited, since a cloud function may be frozen as soon as it has answered.
  if (key)
    await services.store(key, { audio, wording }).catch((error) => console.warn('error putting', error));
  return audio;
}
