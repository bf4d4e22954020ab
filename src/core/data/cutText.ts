/** Missing in Firefox before 125. */
const characters = 'Segmenter' in Intl ? new Intl.Segmenter() : undefined;

/** Where the character at this place begins; without a segmenter, where its last code point does. */
const characterStart = (text: string, place: number) =>
  characters
    ? characters.segment(text).containing(place)?.index
    : place - Number((text.codePointAt(place - 1) ?? 0) > 0xffff);

/** The beginning of a text, at most so long. It ends between two characters as people see them: no emoji is halved. */
export const cutText = (text: string, longest: number): string =>
  text.length > longest ? text.slice(0, characterStart(text, longest)) : text;

/** The same, where the limit counts an emoji as one. */
export const firstCharacters = (text: string, most: number): string =>
  cutText(text, [...text].slice(0, most).join('').length);

/** Leaves each letter four accents. Strangers pile up hundreds, which would cover the lines above and below. */
export const withoutPiles = (text: string): string => text.replace(/(\p{M}{4})\p{M}+/gu, '$1');
