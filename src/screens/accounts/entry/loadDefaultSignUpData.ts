import type { FirebaseGateway } from '@/core/data/gateway/createGateway';
import type { SignupCodeRecord } from '@/core/data/records/signupCode';
import type { UserRecord } from '@/core/data/records/user';
import { defaultNewUserData } from '@/core/data/user/newUserData';
import { detectTimezone, NATIVE_TIME_ZONES } from '@/core/platform/timezone';
import { readSignupCode } from '../codes/readSignupCode';

/** Gives the record of a page's own code; nothing when there is no such code. Fails without a connection. */
export type ReadPageCode = () => Promise<SignupCodeRecord | undefined>;

/** What a sign-up page brings to a new record. */
export interface SignUpDefaults {
  template?: UserRecord;
  /** For a page with an edition of its own. Elsewhere the code "RESET" gives the defaults. */
  readPageCode?: ReadPageCode;
}

/**
 * A fresh record to start from. Where the general defaults can't be read, the template will do. Where the page's own code
 * can't, it fails: the newcomer would end up without her edition, or without a creator's role.
 */
export async function loadDefaultSignUpData(
  gateway: FirebaseGateway,
  { template = defaultNewUserData, readPageCode }: SignUpDefaults = {},
): Promise<UserRecord> {
  const defaults = await (readPageCode?.() ?? readGeneralDefaults(gateway));
  const isNative = NATIVE_TIME_ZONES.includes(detectTimezone());
  return { ...structuredClone(template), ...defaults?.newUser, ...(!isNative && { muteAudio: true }) };
}

const readGeneralDefaults = (gateway: FirebaseGateway) =>
  readSignupCode(gateway, 'RESET').catch((error) => {
    console.error('The defaults of the sign-up could not be read', error);
    return undefined;
  });
