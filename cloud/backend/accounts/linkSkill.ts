import type { LinkedAccountRecord } from '@/core/data/records/linkedAccount';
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

/**
 * Whoever signed up with an address before its owner proved it can have linked a voice assistant of his, which would
 * outlast her new password.
 */
export const unlinkSkills: WriteDuty = {
  on: 'write',
  path: 'users/{uid}',
  run(backend, { path, before, after }) {
    const provenFor = (user: UserRecord | undefined) => user?.emailProof?.email;
    if (!before || !provenFor(after) || provenFor(after) === provenFor(before)) return;

    const links = backend.query<LinkedAccountRecord>(`${path}/accounts`);
    for (const link of links) if (link.data.codeTempAmazon) backend.remove(link.path);
    if (after?.linkedAccounts) backend.update(path, { linkedAccounts: undefined });
  },
};
