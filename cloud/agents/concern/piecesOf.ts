/** In words. */
const SHORTEST_SENTENCE = 4;
/** So much tells one thing. */
const STRETCH = 18;
const STEP = 4;

/** The sentences of a longer text. A long one comes in stretches, each of which overlaps with the next. */
export function piecesOf(text: string): string[] {
  const sentences = text.split(/[.!?\n]+/).map((sentence) => sentence.trim().split(/\s+/));
  const pieces = sentences.filter(({ length }) => length >= SHORTEST_SENTENCE).flatMap(stretchesOf);
  return pieces.length > 1 ? pieces : [];
}

function stretchesOf(words: string[]): string[] {
  const steps = Math.max(0, Math.ceil((words.length - STRETCH) / STEP));
  return Array.from({ length: steps + 1 }, (_, step) =>
    words.slice(step * STEP, step * STEP + STRETCH).join(' '),
  );
}
