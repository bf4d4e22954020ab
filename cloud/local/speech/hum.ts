import { Mp3Encoder } from '@breezystack/lamejs';
import type { Mp3 } from '@cloud/speech/speak';
import { melodyOf, type Note } from './melodyOf';

const SAMPLE_RATE = 22_050;
const KILOBITS_PER_SECOND = 32;
const PEAK = 6000;
const FADE_OUT: Note = { seconds: 0.15 };
const HERTZ: Record<string, number> = {
  Arthur: 147,
  Stephen: 131,
  Ruth: 220,
  Olivia: 247,
  Niamh: 262,
  Kajal: 233,
};

/** The local voice: it hums the rhythm of a sentence, for as long as it would take to say. */
export function hum(text: string, voiceId: string): Mp3 {
  const encoder = new Mp3Encoder(1, SAMPLE_RATE, KILOBITS_PER_SECOND);
  const samples = Int16Array.from(sing([...melodyOf(text), FADE_OUT], HERTZ[voiceId] ?? 196));
  return new Uint8Array([...encoder.encodeBuffer(samples), ...encoder.flush()]);
}

/** Pitch and loudness glide towards each note instead of jumping, which would click. */
function* sing(notes: Note[], basePitch: number) {
  let pitch = basePitch;
  let loudness = 0;
  let phase = 0;
  for (const { seconds, semitones } of notes) {
    const length = Math.round(seconds * SAMPLE_RATE);
    const wantedPitch = semitones === undefined ? pitch : basePitch * 2 ** (semitones / 12);
    for (let sample = 0; sample < length; sample++) {
      const wantedLoudness = semitones === undefined ? 0 : 1 - (0.55 * sample) / length;
      pitch += (wantedPitch - pitch) / (0.03 * SAMPLE_RATE);
      loudness += (wantedLoudness - loudness) / (0.025 * SAMPLE_RATE);
      phase += (2 * Math.PI * pitch) / SAMPLE_RATE;
      // Few and weak overtones, as through closed lips.
      yield PEAK * loudness * (Math.sin(phase) + 0.35 * Math.sin(2 * phase) + 0.12 * Math.sin(3 * phase));
    }
  }
}
