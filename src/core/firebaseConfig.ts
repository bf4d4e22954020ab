/** Reads a project's "firebaseConfig" as the console shows it, in JavaScript, whatever else was copied along. */
export function parseFirebaseConfig(shown = ''): Record<string, string | undefined> {
  const entries = shown.matchAll(/(?:^|[{,])\s*["']?(\w+)["']?\s*:\s*["']([^"']*)/gm);
  return Object.fromEntries(Array.from(entries, ([, name, value]) => [name, value]));
}
