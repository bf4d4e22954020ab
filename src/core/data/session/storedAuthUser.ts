import type { SessionUser } from '../records/user';

const KEY = 'authUser';

/** Who was here last. It tells whose data the device holds, and proves nothing. */
export type StoredAuthUser = Pick<SessionUser, 'uid' | 'timezone' | 'roles'>;

export function readStoredAuthUser(): StoredAuthUser | undefined {
  try {
    return JSON.parse(localStorage.getItem(KEY) ?? 'null') ?? undefined;
  } catch {
    return undefined;
  }
}

export function storeAuthUser({ uid, timezone, roles }: StoredAuthUser): void {
  try {
    localStorage.setItem(KEY, JSON.stringify({ uid, timezone, roles }));
  } catch (error) {
    // A full storage must not keep anybody out.
    console.error(error);
  }
}

export const removeStoredAuthUser = () => localStorage.removeItem(KEY);
