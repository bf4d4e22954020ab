import * as v from 'valibot';
import { type MailedCodes, REQUEST_TYPES } from './createMailedCodes';
import type { Sessions } from './createSessions';
import type { Accounts } from './openAccounts';

const text = v.optional(v.string());

/** The fields that we read of a request. Which of them it has depends on the call. */
export const AuthRequest = v.object({
  idToken: text,
  email: text,
  password: text,
  newEmail: text,
  newPassword: text,
  identifier: text,
  displayName: v.nullish(v.string()),
  photoUrl: v.nullish(v.string()),
  deleteProvider: v.optional(v.array(v.string())),
  requestType: v.optional(v.picklist(REQUEST_TYPES)),
  oobCode: text,
  continueUrl: text,
  postBody: v.nullish(v.string()),
  autoCreate: v.optional(v.boolean()),
});

export interface AuthContext {
  accounts: Accounts;
  sessions: Sessions;
  codes: MailedCodes;
  clock: { now(): Date };
  /** Answers do not tell whether an address has an account. */
  enumerationProtection: boolean;
  /** The address under which the caller reached us. */
  origin: string;
}

/** One `accounts:<name>` call of the sign-in protocol. */
export type AuthCall = (request: v.InferOutput<typeof AuthRequest>, context: AuthContext) => object;
