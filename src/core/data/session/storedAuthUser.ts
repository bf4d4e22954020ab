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

export function storeAuthUser({ uid, timezone, roles }: StoredAuthUser): void {
  try {
    localStorage.setItem(AUTH_USER_KEY, JSON.stringify({ uid, timezone, roles }));
  } catch (error) {
    // A full storage must not keep anybody out.
    console.error(error);
  }
}

export const removeStoredAuthUser = () => localStorage.removeItem(AUTH_USER_KEY);
