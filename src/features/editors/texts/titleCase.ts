const SMALL_WORDS =
  /(?<=\s)(A|An|The|And|But|Or|For|Nor|As|At|By|From|In|Into|Near|Of|On|Onto|To|Per)(?=\s)/g;

const asTitleWord = (word: string) => word.charAt(0).toUpperCase() + word.slice(1).toLowerCase();

/** Capitalises every word but the small ones in the middle. What was typed in capitals stays so. */
export function titleCase(text: string): string {
  // A word begins at its first letter of any alphabet: else "über" would become "üBer".
  const titled = text
    .replace(/[\p{L}\d][^\s-]*/gu, asTitleWord)
    .replace(SMALL_WORDS, (word) => word.toLowerCase());
  return (text.match(/\b[A-Z]{2,}/g) ?? []).reduce(
    (result, capitals) => result.replace(new RegExp(`\\b${asTitleWord(capitals)}\\b`, 'g'), capitals),
    titled,
  );
}
