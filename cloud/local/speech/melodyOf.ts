/** A little quicker than the chat's pause for a sentence, so that a hum always ends before the next begins. */
const SECONDS_PER_CHARACTER = 0.055;
/** Semitones of a pentatonic scale, in which no two notes clash. */
const SCALE = [-3, 0, 2, 4, 7];

export interface Note {
  seconds: number;
  /** Above the voice's own pitch; a rest has none. */
  semitones?: number;
}

/** A note for each syllable and a rest between words. The same text always gives the same tune. */
export function melodyOf(text: string): Note[] {
  const pieces = text.match(/[^aeiouy\W]*[aeiouy]+(?:[^aeiouy\W]+\b)?|\w+|\W+/gi) ?? [];
  const lastSyllable = pieces.findLastIndex((piece) => /\w/.test(piece));
  let step = 1;

  return pieces.map((piece, index) => {
    const seconds = piece.length * SECONDS_PER_CHARACTER;
    if (!/\w/.test(piece)) return { seconds };
    // A question ends high, and a statement comes home.
    if (index === lastSyllable) return { seconds, semitones: text.trimEnd().endsWith('?') ? 7 : 0 };
    const move = ((piece.charCodeAt(0) + piece.length) % 3) - 1;
    step += step + move in SCALE ? move : -move;
    return { seconds, semitones: SCALE[step] };
  });
}
