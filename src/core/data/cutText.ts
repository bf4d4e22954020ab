const characters = new Intl.Segmenter();

/** The beginning of a text, at most so long. It ends between two characters as people see them: no emoji is halved. */
export const cutText = (text: string, longest: number): string =>
  text.length > longest ? text.slice(0, characters.segment(text).containing(longest)?.index) : text;

/** The same, where the limit counts an emoji as one. */
export const firstCharacters = (text: string, most: number): string =>
  cutText(text, [...text].slice(0, most).join('').length);
