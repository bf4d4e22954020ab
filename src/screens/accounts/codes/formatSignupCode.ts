/** The input rule of every code field: "#", then capitals and digits. */
export function formatSignupCode(text: string): string {
  return text.trim() && `#${text.replace(/[^a-z0-9]/gi, '').toUpperCase()}`;
}

/** Whether enough is typed to be worth looking up. The "#" counts. */
export const isWholeCode = (code: string): boolean => code.length >= 3;
