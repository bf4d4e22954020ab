/** The field's text once a recognised phrase has joined what stood there before. */
export function mergePhrase(existingText: string, phrase: string): string {
  const base = existingText.trim();
  if (phrase.includes(base)) return phrase;
  return phrase ? `${base} ${phrase.charAt(0).toLowerCase()}${phrase.slice(1)}` : base;
}
