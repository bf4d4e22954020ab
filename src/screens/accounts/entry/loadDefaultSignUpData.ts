import type { FirebaseGateway } from '@/core/data/gateway/createGateway';
import type { UserRecord } from '@/core/data/records/user';
import { defaultNewUserData } from '@/core/data/user/newUserData';
import { detectTimezone, NATIVE_TIME_ZONES } from '@/core/platform/timezone';
import { readSignupCode } from '../codes/readSignupCode';

/** What a sign-up page brings to a new record. */
export interface SignUpDefaults {
  template?: UserRecord;
  /** The code of the page's edition. Without one, the code "RESET" gives the defaults. */
  defaultSignUp?: string;
}

/** A fresh record to start from. Never fails: without its code the template will do. */
export async function loadDefaultSignUpData(
  gateway: FirebaseGateway,
  { template = defaultNewUserData, defaultSignUp }: SignUpDefaults = {},
): Promise<UserRecord> {
  const defaults = await readSignupCode(gateway, defaultSignUp || 'RESET').catch((error) => {
    console.error('The defaults of the sign-up could not be read', error);
  });
  const isNative = NATIVE_TIME_ZONES.includes(detectTimezone());
  return { ...structuredClone(template), ...defaults?.newUser, ...(!isNative && { muteAudio: true }) };
}
