import type { WriteDuty } from '../Duty';

/** Takes the address out of the record of a person who has unlinked their only sign-in. */
export const makeAnonymous: WriteDuty = {
  on: 'write',
  path: 'users/{uid}/accounts/anonymous',
  run(backend, { after, params }) {
    const path = `users/${params.uid}`;
    if (after?.makeAnonymous !== true || !backend.get(path)) return;
    backend.update(path, {
      anonymousSignup: true,
      email: `anonymous${backend.newId()}@velmo.example`,
      emailProof: undefined,
      emailNotifications: 'inactive',
      emailNotificationsInitiated: false,
    });
  },
};
