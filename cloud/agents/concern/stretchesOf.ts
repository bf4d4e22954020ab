/** In words. So much tells one thing. */
const STRETCH = 18;
const STEP = 4;

/** A longer text in stretches, each of which overlaps with the next. */
export function stretchesOf(text: string): string[] {
  const words = text.trim().split(/\s+/);
  const steps = Math.ceil((words.length - STRETCH) / STEP);
  if (steps <= 0) return [];
  return Array.from({ length: steps + 1 }, (_, step) =>
    words.slice(step * STEP, step * STEP + STRETCH).join(' '),
  );
}
