const squeezed = (word: string) => word.replace(/(.)\1+/g, '$1');

const isSwapped = (one: string, other: string) =>
  one[0] === other[1] && one[1] === other[0] && one.slice(2) === other.slice(2);

/** Whether one letter is another, missing or too many, or two have changed places. */
function differByOne(one: string, other: string): boolean {
  let start = 0;
  while (start < one.length && one[start] === other[start]) start++;
  const [a, b] = [one.slice(start), other.slice(start)];
  if (isSwapped(a, b)) return true;
  // Short words are too near to each other for more.
  if (Math.min(one.length, other.length) < 5) return false;
  return a.slice(1) === b.slice(1) || a.slice(1) === b || a === b.slice(1);
}

/** Takes a word that is not known for the one that was meant. Of several the first in `known` wins. */
export function slipCorrector(known: Iterable<string>) {
  const words = new Set(known);
  const candidates = [...words]
    .filter((word) => word.length >= 4)
    .map((word) => ({ word, sound: squeezed(word) }));

  return (word: string): string => {
    if (word.length < 3 || words.has(word)) return word;
    const sound = squeezed(word);
    const found =
      candidates.find((each) => each.sound === sound) ??
      candidates.find((each) => each.word[0] === word[0] && differByOne(word, each.word));
    return found?.word ?? word;
  };
}
