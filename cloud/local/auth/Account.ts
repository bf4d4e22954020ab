import { randomBytes } from 'node:crypto';
import * as v from 'valibot';
import { hashPassword } from './credentials';

/** Who the person is at Google, Facebook or Apple. */
const Identity = v.object({
  providerId: v.string(),
  rawId: v.string(),
  email: v.optional(v.string()),
  displayName: v.optional(v.string()),
  photoUrl: v.optional(v.string()),
});
export type Identity = v.InferOutput<typeof Identity>;

export const Account = v.object({
  uid: v.string(),
  createdAt: v.number(),
  email: v.optional(v.string()),
  emailVerified: v.boolean(),
  displayName: v.optional(v.string()),
  photoUrl: v.optional(v.string()),
  passwordHash: v.optional(v.string()),
  /** Missing for the first password. */
  passwordChangedAt: v.optional(v.number()),
  usesEmailLink: v.optional(v.boolean()),
  identities: v.array(Identity),
  /** Tokens carry this number. Raising it ends every session, as a new password or address must. */
  generation: v.number(),
});
export type Account = Readonly<v.InferOutput<typeof Account>>;

export function newAccount(createdAt: Date, fields: Partial<Account> = {}): Account {
  return {
    uid: randomBytes(14).toString('hex'),
    createdAt: createdAt.getTime(),
    emailVerified: false,
    identities: [],
    generation: 0,
    ...fields,
  };
}

export const withNewPassword = (account: Account, password: string, { now }: { now(): Date }): Account => ({
  ...account,
  passwordHash: hashPassword(password),
  passwordChangedAt: now().getTime(),
});

export const withSessionsEnded = (account: Account): Account => ({
  ...account,
  generation: account.generation + 1,
});

/** The account in the words of the sign-in protocol. */
export function profileOf(account: Account) {
  const { uid, email, emailVerified, displayName, photoUrl, passwordHash, identities, createdAt } = account;
  const byEmail = { providerId: 'password', rawId: email, email, displayName, photoUrl };
  return {
    localId: uid,
    email,
    emailVerified,
    displayName,
    photoUrl,
    // The client only looks whether there is one.
    passwordHash: passwordHash && 'withheld',
    providerUserInfo: passwordHash || account.usesEmailLink ? [...identities, byEmail] : identities,
    emailLinkSignin: account.usesEmailLink,
    passwordUpdatedAt: passwordHash && (account.passwordChangedAt ?? createdAt),
    createdAt: String(createdAt),
  };
}
