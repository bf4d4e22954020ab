import type { FirebaseGateway } from '@/core/data/gateway/createGateway';
import { get } from '@/core/data/gateway/database';
import { isDocumentId } from '@/core/data/isDocumentId';
import type { SignupCodeRecord } from '@/core/data/records/signupCode';
import type { UserRecord } from '@/core/data/records/user';
import { isStaff } from '@/core/data/session/roles';

/** The record of a code, as far as it may go into a person's record; nothing when there is no such code. */
export async function readSignupCode(
  gateway: FirebaseGateway,
  code: string,
): Promise<SignupCodeRecord | undefined> {
  const record = isDocumentId(code) ? await get(gateway.signupCodeByName(code)) : undefined;
  return (
    record && {
      ...record,
      newUser: record.newUser && withoutPrivileges(record.newUser),
      addingCode: record.addingCode && withoutPrivileges(record.addingCode),
    }
  );
}

/** The access rules would refuse the whole write for any of these. */
function withoutPrivileges(map: UserRecord): UserRecord {
  const { adminPrograms, ownedGroups, adminIntents, adminValues, news, roles, ...fields } = map;
  return Array.isArray(roles)
    ? { ...fields, roles: roles.filter((role) => !isStaff({ roles: [role] })) }
    : fields;
}
