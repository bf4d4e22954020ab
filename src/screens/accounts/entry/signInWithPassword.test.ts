/*
 * Runs a password sign-in against a test cloud and a simulated phone, to see what becomes of a
 * stored generated password.
 */
import { phoneShell } from '@testing/phoneShell';
import { emailOf, PASSWORD, testCloud } from '@testing/testCloud';
import { expect, test } from 'vitest';
import { readAnonymousPassword } from '@/core/platform/anonymousPassword';
import { signInWithPassword } from './signInWithPassword';

const cloud = testCloud();
const phone = phoneShell();

// Only the load inside signInWithPassword can bring the kept value to light, so its removal shows
// that loading precedes the comparison.
test("a typed password ends the generated one in the phone's secure store, which nobody has read yet", async () => {
  await cloud.person('una');
  const kept = { value: 'replaced by mail' };
  phone.answers = { 'SecureStoragePlugin.get': kept, 'SecureStoragePlugin.remove': kept };
  await signInWithPassword(cloud.gateway(), emailOf('una'), PASSWORD);
  expect(readAnonymousPassword('una')).toBeUndefined();
  expect(phone.calls).toContain('SecureStoragePlugin.remove');
});
