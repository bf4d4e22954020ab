import type { UserRecord } from '@/core/data/records/user';
import type { WriteDuty } from '../Duty';

/** Where the stand-in for Login with Amazon keeps a code that it has issued. No client reads it. */
export const issuedCodePath = (code: string) => `amazonCodes/${code}`;

/** Exchanges the code that the app hands over, once, and lists the skill that it was issued for as linked. */
export const linkSkill: WriteDuty = {
  on: 'write',
  path: 'users/{uid}/accounts/{code}',
  run(backend, { after, params: { uid, code = '' } }) {
    if (after?.codeTempAmazon !== code) return;
    const skillId = backend.get<{ skillId: string }>(issuedCodePath(code))?.skillId;
    const user = backend.get<UserRecord>(`users/${uid}`);
    if (!user || !skillId || skillId !== after.skillId) return;

    backend.remove(issuedCodePath(code));
    const others = user.linkedAccounts?.alexa?.filter((skill) => skill.skillId !== skillId) ?? [];
    backend.update(`users/${uid}`, { 'linkedAccounts.alexa': [...others, { skillId, status: 'LINKED' }] });
  },
};
