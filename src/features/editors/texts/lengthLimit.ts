export const isTooLong = (text: string, max = 0) => max > 0 && text.length > max;

export const tooLongText = (max = 0) => `Text is too long - max ${max} characters`;

/** Follows a label where there is a limit. */
export const counter = (text: string, max = 0) => (max > 0 ? ` (${text.length}/${max} character)` : '');

/** A text that grows too long stays as it was. A stored one may lie above the limit, so it may always get shorter. */
export const limited = (typed: string, before: string, max?: number) =>
  isTooLong(typed, max) && typed.length >= before.length ? before : typed;
