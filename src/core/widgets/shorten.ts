/** A text of at most `longest` characters; a longer one ends in three dots. */
export const shorten = (text: string, longest: number): string =>
  text.length > longest ? `${text.slice(0, longest - 3)}...` : text;
