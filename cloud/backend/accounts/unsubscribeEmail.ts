import * as v from 'valibot';
import type { CallDuty } from '../Duty';
import { isUnsubscribeToken } from './unsubscribeLink';

const Request = v.object({ action: v.literal('unsubscribeEmail'), uid: v.string(), token: v.string() });
const REFUSED = { status: 403, body: { result: 'refused' } };

/** Stops the mails of whoever shows the token of a mail's link. It needs no sign-in. */
export const unsubscribeEmail: CallDuty = {
  on: 'call',
  run(backend, { body }) {
    if (!v.is(Request, body) || !isUnsubscribeToken(backend, body.uid, body.token)) return REFUSED;
    const path = `users/${body.uid}`;
    if (!backend.get(path)) return REFUSED;

    backend.update(path, { emailNotifications: 'never', emailNotificationsInitiated: false });
    return { body: { result: 'unsubscribed', email: backend.signInOf(body.uid)?.email ?? '' } };
  },
};
