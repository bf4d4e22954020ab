import { accountFailureText } from '@/core/data/errors/accountFailureText';
import { codeOf } from '@/core/data/errors/codeOf';
import { AUTH_TEXTS } from '../authTexts';
import type { Problem } from './entryProgress';

/** A failure that is already put into words for the person. */
export class EntryError extends Error {
  readonly problem: Problem;

  constructor(message: string, details?: Omit<Problem, 'message'>) {
    super(message);
    this.problem = { ...details, message };
  }
}

/** The person has given up, and needs no word about it. */
export class Withdrawal extends Error {}

const PROBLEMS: Record<string, Problem> = {
  [AUTH_TEXTS.ERROR_CODE_USER_NOT_FOUND]: {
    message: AUTH_TEXTS.ERROR_MSG_USER_NOT_FOUND,
    links: ['createAccount'],
  },
  [AUTH_TEXTS.ERROR_CODE_WRONG_PASSWORD]: {
    message: AUTH_TEXTS.ERROR_MSG_WRONG_PASSWORD,
    links: ['changePassword'],
  },
  // Current projects answer so for a wrong password and for an unknown address alike.
  [AUTH_TEXTS.ERROR_CODE_INVALID_CREDENTIAL]: {
    message: AUTH_TEXTS.ERROR_MSG_WRONG_PASSWORD,
    links: ['changePassword', 'createAccount'],
  },
  [AUTH_TEXTS.ERROR_CODE_INVALID_EMAIL]: { message: AUTH_TEXTS.ERROR_MSG_INVALID_EMAIL },
  [AUTH_TEXTS.ERROR_CODE_ACCOUNT_EXISTS]: { message: AUTH_TEXTS.ERROR_MSG_ACCOUNT_EXISTS },
  unavailable: { message: AUTH_TEXTS.ERROR_MSG_GETDEFAULTSETTING_FAILED },
};

/** What to tell the person. A failure without a text of ours keeps the service's own. */
export function problemOf(error: unknown): Problem {
  if (error instanceof EntryError) return error.problem;
  return PROBLEMS[codeOf(error)] ?? { message: accountFailureText(error) };
}
