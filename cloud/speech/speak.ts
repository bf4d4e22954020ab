import type { Voice } from './voices.ts';

const LONGEST_STORED = 260;
const LONGEST_STEM = 75;

export type Mp3 = Uint8Array<ArrayBuffer>;

export interface SpeechServices {
  synthesize(text: string, voiceId: string): Promise<Mp3>;
  /** Nothing for a key that the cache lacks. */
  load(key: string): Promise<Mp3 | undefined>;
  store(key: string, audio: Mp3): Promise<void>;
}

export const speechTextOf = (sentence: string) => sentence.replace(/[^A-Za-z0-9 .,!?-]/g, '');

/** Sentences that differ only in case, spaces and marks share a key. Very long and wordless ones have none. */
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
  if (cached) return cached;

  const audio = await services.synthesize(speechTextOf(sentence), voice.pollyVoiceId);
  // Awaited, since a cloud function may be frozen as soon as it has answered.
  if (key) await services.store(key, audio).catch((error) => console.warn('error putting', error));
  return audio;
}
