import DOMPurify from 'dompurify';

const FORMATTING = [
  'b',
  'strong',
  'i',
  'em',
  'u',
  's',
  'del',
  'ins',
  'mark',
  'small',
  'sub',
  'sup',
  'code',
  'span',
];
const BLOCKS = ['p', 'div', 'br', 'hr', 'h1', 'h2', 'h3', 'h4', 'h5', 'h6', 'blockquote', 'pre'];
const LISTS = ['ul', 'ol', 'li'];
const TABLES = ['table', 'thead', 'tbody', 'tr', 'th', 'td'];

/** Alignment, indent and text colour: the styles that an author can set, and the values that they may have. */
const STYLES = [
  /^text-align: ?(left|center|right|justify)$/,
  /^margin-left: ?[12]?\d?\dpx$/,
  /^color: ?(#[\da-f]{3,8}|rgba?\([\d ,.]+\)|[a-z]+)$/,
];

/** Keeps text formatting, paragraphs, lists, tables, pictures and links; no script, form, frame or other style. */
export function sanitizeHtml(html: string): DocumentFragment | null {
  const fragment = DOMPurify.sanitize(html, {
    ALLOWED_TAGS: [...FORMATTING, ...BLOCKS, ...LISTS, ...TABLES, 'a', 'img'],
    ALLOWED_ATTR: ['href', 'src', 'alt', 'title', 'width', 'height', 'colspan', 'rowspan', 'start', 'style'],
    ALLOW_DATA_ATTR: false,
    ALLOW_ARIA_ATTR: false,
    RETURN_DOM_FRAGMENT: true,
  });
  for (const element of fragment?.querySelectorAll('[style]') ?? []) keepKnownStyles(element);
  return fragment;
}

function keepKnownStyles(element: Element) {
  const kept = (element.getAttribute('style') ?? '')
    .split(';')
    .map((declaration) => declaration.trim().toLowerCase())
    .filter((declaration) => STYLES.some((known) => known.test(declaration)));
  if (kept.length > 0) element.setAttribute('style', kept.join('; '));
  else element.removeAttribute('style');
}
