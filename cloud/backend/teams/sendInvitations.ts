import * as v from 'valibot';
import type { InvitationRecord } from '@/core/data/records/invitation';
import type { SignupCodeRecord } from '@/core/data/records/signupCode';
import type { UserRecord } from '@/core/data/records/user';
import { asText } from '@/core/data/storedText';
import { textsIn } from '@/core/data/storedValues';
import { firstName } from '@/core/data/user/names';
import { defaultNewUserData } from '@/core/data/user/newUserData';
import { withoutLongestFields } from '@/core/data/user/withoutLongestFields';
import type { Backend } from '../Backend';
import type { TimeDuty } from '../Duty';
import { inOneLine, isPlainAddress, mailTo } from '../mailTo';

// A coach writes these. What is of the wrong kind must end as a failure, or the invitation would stay due for ever.
const Text = v.fallback(v.string(), '');
const Name = v.pipe(
  Text,
  v.transform((name: string) => inOneLine(name)),
);
const Invitation = v.object({
  code: Text,
  email: Text,
  username: Name,
  creatorId: Text,
  creatorUsername: Name,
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
  const uid = backend.uidOf(email);
  const account = uid ? undefined : openAccount(backend, invitation, team.newUser);
  const isMember = uid && textsIn(backend.get<UserRecord>(`users/${uid}`)?.groups).includes(code);
  const [comment, request] = account
    ? [
        'Account created and invitation sent.',
        'Your account is ready. Choose your password within a week; after that, ask for a new link on the sign-in page.',
      ]
    : isMember
      ? [
          'Already in the team.',
          'You are in the team already, so just sign in. Without a password yet, ask for a link on the sign-in page.',
        ]
      : [
          'Existing user asked to add the code.',
          `To join the team, add the Coach-Code ${code} in your profile.`,
        ];

  const app = inOneLine(asText(team.programTitle)) || 'Velmo';
  // The name stands last, where it can't go on to speak for the service.
  const subject = [`Your coach invites you to ${app}`, creatorUsername].filter(Boolean).join(' – ');
  const text = [`Hi ${firstName(username)},`, subject, request].join('\n\n');
  const openApp = { label: `Open ${app}`, url: backend.appUrl };

  const links = account ? [{ label: 'Choose your password', url: account.passwordLink }] : [openApp];
  mailTo(backend, { invited: email }, { subject, text, links });
  // With the link the coach could take the account.
  mailTo(
    backend,
    { uid: creatorId },
    { subject: `Copy for ${username || email}: ${subject}`, text, links: [openApp] },
  );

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
