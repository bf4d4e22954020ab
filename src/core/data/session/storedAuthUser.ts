import type { SessionUser } from '../records/user';

export const AUTH_USER_KEY = 'authUser';

/** Who was here last. It tells whose data the device holds, and proves nothing. */
type StoredAuthUser = Pick<SessionUser, 'uid' | 'timezone' | 'roles'>;

export function readStoredAuthUser(): StoredAuthUser | undefined {
  try {
    return JSON.parse(localStorage.getItem(AUTH_USER_KEY) ?? 'null') ?? undefined;
  } catch {
    return undefined;
  }
}

export const storeAuthUser = ({ uid, timezone, roles }: StoredAuthUser): void =>
  localStorage.setItem(AUTH_USER_KEY, JSON.stringify({ uid, timezone, roles }));

export const removeStoredAuthUser = () => localStorage.removeItem(AUTH_USER_KEY);
