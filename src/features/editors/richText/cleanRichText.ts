import { sanitizeHtml } from '@/core/widgets/text/sanitizeHtml';

/** In this order. Stored word counts, and so the reading times, rest on exactly these. */
const REPLACEMENTS: [RegExp, string][] = [
  [/<(a|span|strong|em)/g, ' <$1'],
  [/(strong|em)>/g, '$1> '],
  [/&nbsp;/g, ' '],
  [/<br>\r?\n/g, ' '],
  [/ {2,}/g, ' '],
  [/&rsquo;/g, "'"],
  [/\b(?:width|WIDTH)=(?<quote>["'])\d+\1/g, 'width=$<quote>100%$<quote>'],
  [/\b(?:height|HEIGHT)=(["'])\d+\1/g, 'height=$1auto$1'],
];

/** Detached from the page, so that no picture in it is fetched. */
function safeElement(html: string) {
  const frame = document.createElement('template').content.ownerDocument.createElement('div');
  frame.append(sanitizeHtml(html) ?? '');
  return frame;
}

export const safeHtml = (html: string) => safeElement(html).innerHTML;

/** An edited text as it is stored. */
export const cleanRichText = (html: string) =>
  safeHtml(REPLACEMENTS.reduce((text, [pattern, replacement]) => text.replace(pattern, replacement), html));

/** Each tag adds an empty piece, which counts as a word. */
export const countWords = (html: string) => html.replace(/<[^>]*>/g, ' ').split(' ').length;

export const plainText = (html: string) =>
  safeElement(html.replace(/<(\/(p|div|h\d|li|t[dh])|br)\b/gi, ' $&'))
    .textContent.replace(/\s+/g, ' ')
    .trim();

/** The app's large headings belong to its screens, so pasted ones become the two that an author can choose. */
export const cleanPaste = (html: string) =>
  safeHtml(html.replace(/<(\/?)h([1-4])\b/gi, (_, slash, level) => `<${slash}h${level === '1' ? 5 : 6}`));
