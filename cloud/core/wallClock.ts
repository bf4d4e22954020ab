/**
 * A date whose local fields show what the person's clock shows at that instant, in the first zone that is known. The
 * app says "UTC" when it does not know; where none is known, this machine's is the best guess.
 */
export function wallClock(instant: Date, ...timeZones: (string | undefined)[]): Date {
  const timeZone = timeZones.find((zone) => zone && zone !== 'UTC');
  if (!timeZone) return instant;
  try {
    return new Date(instant.toLocaleString('sv-SE', { timeZone }).replace(' ', 'T'));
  } catch {
    return instant;
  }
}
