import { SKIP, type Verdict, write } from '../frame/Verdict';

/** The choice of a value that is typed in. */
export const ADD_NEW = Symbol('add new');

export interface ChoiceDraft {
  /** The empty text removes the field. */
  choice: unknown;
  typed: string;
}

export function decideChoice(opened: unknown, { choice, typed }: ChoiceDraft): Verdict {
  if (choice === ADD_NEW) return typed.trim() ? write(typed) : SKIP;
  if (choice === (opened ?? '')) return SKIP;
  return write(choice === '' ? undefined : choice);
}
