/** Reads a project's "firebaseConfig" as the console shows it: in JavaScript, without quotation marks around its keys. */
export function parseFirebaseConfig(shown = ''): Record<string, string | undefined> {
  const [object = '{}'] = /\{[\s\S]*\}/.exec(shown) ?? [];
  return JSON.parse(object.replace(/([{,]\s*)(\w+)\s*:/g, '$1"$2":').replace(/,\s*\}/, '}'));
}
