/*
 * Follows an anonymous password across restarts of the app, with a Map in place of the phone's
 * secure store. `startApp` loads the module afresh, so only the Map and the local storage carry
 * anything from one start to the next.
 */
import { beforeEach, expect, test, vi } from 'vitest';

/**
 * Vitest moves `vi.mock` above the imports, so what its factory uses has to be hoisted as well.
 */
const { keychain, SecureStorage } = vi.hoisted(() => {
  const keychain = new Map<string, string>();
  const SecureStorage = {
    set: vi.fn(async ({ key, value }: { key: string; value: string }) => keychain.set(key, value)),
    // Rejects for an unknown key, which `loadAnonymousPassword` has to survive on a first start.
    get: async ({ key }: { key: string }) =>
      keychain.has(key) ? { value: keychain.get(key) } : Promise.reject(new Error('No such key')),
    remove: async ({ key }: { key: string }) => keychain.delete(key),
  };
  return { keychain, SecureStorage };
});
vi.mock('capacitor-secure-storage-plugin', () => ({ SecureStoragePlugin: SecureStorage }));

beforeEach(() => {
  vi.stubEnv('DEVICE_PLATFORM', '');
  keychain.clear();
});

async function startApp() {
  // Otherwise the import would return the same module, with the password still in its `secured`
  // map.
  vi.resetModules();
  const passwords = await import('./anonymousPassword');
  await passwords.loadAnonymousPassword('una');
  return passwords;
}

test('a phone keeps the password in its secure store alone, until it is forgotten', async () => {
  await (await startApp()).keepAnonymousPassword('una', 'generated');
  expect(localStorage.length).toBe(0);

  const { readAnonymousPassword, forgetAnonymousPassword } = await startApp();
  expect(readAnonymousPassword('una')).toBe('generated');

  await forgetAnonymousPassword('una');
  expect([readAnonymousPassword('una'), keychain.size]).toEqual([undefined, 0]);
});

test('a failing secure store does not lose the password', async () => {
  // Only the next `set` fails. The password then goes to the local storage, where the second start
  // finds it.
  SecureStorage.set.mockRejectedValueOnce(new Error('The key store is locked'));
  await (await startApp()).keepAnonymousPassword('una', 'generated');
  expect((await startApp()).readAnonymousPassword('una')).toBe('generated');
});
