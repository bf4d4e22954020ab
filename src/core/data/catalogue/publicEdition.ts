/** The edition that everybody may use. */
export const PUBLIC_EDITION = 'default';
