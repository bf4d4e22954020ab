/*
 * Changes a password in two ways and checks that the other device's token leaves the record while
 * this browser's stays. A second call must then spare a phone that joined after the change,
 * because the first call has noted the password's date in the record.
 */
import { emailOf, PASSWORD, testCloud } from '@testing/testCloud';
import { expect, test } from 'vitest';
import { doPasswordChange } from '@/core/data/gateway/accountChanges';
import type { FirebaseGateway } from '@/core/data/gateway/createGateway';
import { silenceOtherDevices } from './silenceOtherDevices';

const cloud = testCloud();
const LOST = 'the-push-token-of-the-lost-phone';
const NEW = 'the-push-token-of-the-next-phone';
const OWN = 'the-push-token-of-this-browser';

async function changeInProfile(gateway: FirebaseGateway) {
  await doPasswordChange(gateway, PASSWORD, 'a new one');
  return gateway;
}

test.each([
  ['in the profile', changeInProfile],
  ['by mail', () => cloud.resetPassword('una')],
])('with a password changed %s, pushes reach only devices that know the new one', async (_, change) => {
  // Marks OWN as this device's token: withoutOtherDevices() compares the record's tokens with the
  // second word of this entry.
  localStorage.setItem('pushTokenOf', `una ${OWN}`);
  const tokens = { mobileDeviceToken: LOST, mobilePWAToken: OWN };
  const emailProof = { email: emailOf('una'), provenAt: new Date() };
  const { gateway } = await cloud.person('una', { ...tokens, emailProof });
  await cloud.setClock(new Date(Date.now() + 60_000));
  const device = await change(gateway);

  await silenceOtherDevices(device, 'una');
  const record = await cloud.document('users/una');
  expect(record).toMatchObject({ mobileDeviceToken: '', mobilePWAToken: OWN });

  // Spreading `record` keeps the passwordChangedAt that the first call wrote. It equals the
  // account's, so the next call returns before it empties anything.
  await cloud.put({ 'users/una': { ...record, mobileDeviceToken: NEW } });
  await silenceOtherDevices(device, 'una');
  expect(await cloud.document('users/una')).toMatchObject({ mobileDeviceToken: NEW });
});
