import type { FirebaseGateway } from '@/core/data/gateway/createGateway';
import { update } from '@/core/data/gateway/database';
import type { SessionUser } from '@/core/data/records/user';
import { AUTH_TEXTS } from '../authTexts';
import { applySignupCode } from './applySignupCode';
import { isWholeCode } from './formatSignupCode';
import { readSignupCode } from './readSignupCode';

/** Fails with the text for the person. */
export async function addCoachCode(gateway: FirebaseGateway, user: SessionUser, code: string): Promise<void> {
  if (!isWholeCode(code)) throw new Error('This code is invalid');
  const record = await readSignupCode(gateway, code).catch((cause) => {
    throw new Error(AUTH_TEXTS.ERROR_MSG_GETDEFAULTSETTING_FAILED, { cause });
  });
  if (!record) throw new Error('This code does not exist or is not valid anymore');
  await update(gateway.user(user.uid), { ...applySignupCode(user, record), code });
}
