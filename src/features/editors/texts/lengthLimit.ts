export const isTooLong = (text: string, max = 0) => max > 0 && text.length > max;

export const tooLongText = (max = 0) => `Text is too long - max ${max} characters`;

/** Follows a label where there is a limit. */
export const counter = (text: string, max = 0) => (max > 0 ? ` (${text.length}/${max} character)` : '');

/**
 * Hands a typed text on, with the message that is due, or refuses it. A stored text may lie above the limit, so a
 * change that makes a text shorter is always taken.
 */
export function limitLength(
  { before, typed, max }: { before: string; typed: string; max: number | undefined },
  take: (message?: string) => void,
  refuse: (message: string) => void,
) {
  if (!isTooLong(typed, max)) take();
  else if (typed.length < before.length) take(tooLongText(max));
  else refuse(tooLongText(max));
}
