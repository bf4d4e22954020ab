/**
 * A date whose local fields show what the person's clock shows at that instant. The app says "UTC" when it does not
 * know the zone; then, as for an unknown zone, this machine's is the best guess.
 */
export function wallClock(instant: Date, timeZone: string | undefined): Date {
  if (!timeZone || timeZone === 'UTC') return instant;
  try {
    return new Date(instant.toLocaleString('sv-SE', { timeZone }).replace(' ', 'T'));
  } catch {
    return instant;
  }
}
