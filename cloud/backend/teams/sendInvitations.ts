import * as v from 'valibot';
import type { InvitationRecord } from '@/core/data/records/invitation';
import type { SignupCodeRecord } from '@/core/data/records/signupCode';
import { mailName, posesAsService } from '@/core/data/user/mailName';
import { defaultNewUserData } from '@/core/data/user/newUserData';
import { withoutLongestFields } from '@/core/data/user/withoutLongestFields';
import type { Backend } from '../Backend';
import type { TimeDuty } from '../Duty';
import { isPlainAddress, mailTo } from '../mailTo';

// A coach writes these. What is of the wrong kind must end as a failure, or the invitation would stay due for ever.
const Text = v.fallback(v.string(), '');
const Invitation = v.object({
  code: Text,
  email: Text,
  username: Text,
  creatorId: Text,
  creatorUsername: Text,
});
type Invitation = v.InferOutput<typeof Invitation>;

/** Carries out each invitation once, when it is due. Its `comment` tells that it has run. */
export const sendInvitations: TimeDuty = {
  on: 'time',

  findDue: (backend) =>
    backend
      .query<InvitationRecord>('invitedUsers', {
        where: [['scheduledAt', '<=', backend.now()]],
        orderBy: ['scheduledAt', 'asc'],
      })
      .filter(({ data }) => !data.comment && !data.emailInvitation)
      .map(({ path }) => path),

  run(backend, path) {
    backend.update(path, carryOut(backend, v.parse(Invitation, backend.get(path))));
  },
};

function carryOut(backend: Backend, invitation: Invitation) {
  const { code, email, username, creatorId, creatorUsername } = invitation;
  const team = backend.get<SignupCodeRecord>(`signupCodes/${code}`);
  if (!team) return { comment: `The code ${code} is not active.` };
  if (!isPlainAddress(email)) return { comment: 'This is no valid email address.' };

  // Whatever the invitation says: the address may have got or lost its account since. Nobody is put into a team
  // with an account that he has already.
  const account = backend.hasAccount(email) ? undefined : openAccount(backend, invitation, team.newUser);
  const app = mailName(team.programTitle) || 'Velmo';
  const signedBy = mailName(creatorUsername);
  const coach = signedBy && !posesAsService(signedBy) ? signedBy : 'Your coach';
  const request = account
    ? `Your account is ready. Choose your password within a week; after that, ask for a new link on the sign-in page.`
    : `To join the team, add the Coach-Code ${code} in your profile.`;
  const subject = `${coach} invites you to ${app}`;
  const name = mailName(username);
  const text = [`Hi ${name || 'there'},`, `${subject}.`, request].join('\n\n');
  const openApp = { label: `Open ${app}`, url: backend.appUrl };

  const links = account ? [{ label: 'Choose your password', url: account.passwordLink }] : [openApp];
  mailTo(backend, { invited: email }, { subject, text, links });
  // With the link the coach could take the account.
  mailTo(
    backend,
    { uid: creatorId },
    { subject: `Copy for ${name || email}: ${subject}`, text, links: [openApp] },
  );

  const comment = account ? 'Account created and invitation sent.' : 'Existing user asked to add the code.';
  return { emailInvitation: true, comment, ...(account && { newId: account.uid }) };
}

/**
 * With the record that a sign-up with the team's code would make. The account is new, so the address counts as proven:
 * whoever comes by the mailed link has found nobody else there.
 */
function openAccount(backend: Backend, { email, username }: Invitation, ofTeam: object | undefined) {
  const account = backend.createAccount(email);
  backend.set(`users/${account.uid}`, {
    ...withoutLongestFields({
      ...defaultNewUserData,
      ...backend.get<SignupCodeRecord>('signupCodes/RESET')?.newUser,
      ...ofTeam,
      username,
    }),
    email,
    emailProof: { email, provenAt: backend.now(), invited: true },
    journeyStartedAt: backend.now(),
  });
  backend.set(`accountEmails/${email}`, { userId: account.uid });
  return account;
}
