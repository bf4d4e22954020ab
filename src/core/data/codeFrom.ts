/** The form of every code: "#", then capitals and digits. */
export const codeFrom = (text = '') => `#${text.toUpperCase().replace(/[^A-Z0-9]/g, '')}`;
