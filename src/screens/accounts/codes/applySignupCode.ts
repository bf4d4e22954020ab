import type { SignupCodeRecord } from '@/core/data/records/signupCode';
import type { Role, UserRecord } from '@/core/data/records/user';
import { isStaff } from '@/core/data/session/roles';
import { sharingAfterJoining } from '@/core/data/user/sharesChats';
import { EXTEND } from '@/core/data/user/teamsOf';

/** The fields that change when somebody with this record adds the code. */
export function applySignupCode(
  user: UserRecord,
  { addingCode, code, programTitle }: SignupCodeRecord,
): UserRecord {
  if (!addingCode) return {};
  const changes: UserRecord = Object.fromEntries(
    Object.entries(addingCode).map(([field, value]) => [
      field,
      extended(user[field as keyof UserRecord], value),
    ]),
  );
  if (changes.roles) changes.roles = admissibleRoles(user.roles ?? [], changes.roles);
  if (code && !(changes.code ?? user.code)) {
    changes.code = code;
    if (programTitle) changes.programCode = code;
  }
  return { ...changes, ...sharingAfterJoining(user, changes.groups) };
}

function extended(own: unknown, added: unknown) {
  if (!Array.isArray(own) || !Array.isArray(added) || !added.includes(EXTEND)) return added;
  return [...new Set([...own, ...added.filter((value) => value !== EXTEND)])];
}

/** The access rules let no device take a staff role away, and know no role by the name of the marker. */
function admissibleRoles(before: Role[], after: Role[]): Role[] {
  const staffRoles = before.filter((role) => isStaff({ roles: [role] }));
  return [...new Set([...after.filter((role: string) => role !== EXTEND), ...staffRoles])];
}
