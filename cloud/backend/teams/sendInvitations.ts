import type { Plain } from '@cloud/core/Reader';
import type { InvitationRecord } from '@/core/data/records/invitation';
import type { SignupCodeRecord } from '@/core/data/records/signupCode';
import type { UserRecord } from '@/core/data/records/user';
import { textsIn } from '@/core/data/storedValues';
import { defaultNewUserData } from '@/core/data/user/newUserData';
import { withoutLongestFields } from '@/core/data/user/withoutLongestFields';
import type { Backend } from '../Backend';
import type { TimeDuty } from '../Duty';
import { greeting, inOneLine, isPlainAddress, mailTo } from '../mailTo';

type Invitation = Plain<InvitationRecord>;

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
    const invitation = backend.get<InvitationRecord>(path);
    if (invitation) backend.update(path, carryOut(backend, invitation));
  },
};

function carryOut(backend: Backend, invitation: Invitation) {
  const { code, email, creatorId } = invitation;
  const team = backend.get<SignupCodeRecord>(`signupCodes/${code}`);
  if (!team) return { comment: `The code ${code} is not active.` };
  if (!isPlainAddress(email)) return { comment: 'This is no valid email address.' };

  // Whatever the invitation says: the address may have got or lost its account since. Nobody is put into a team
  // with an account that he has already.
  const uid = backend.uidOf(email);
  const isMember = uid && textsIn(backend.get<UserRecord>(`users/${uid}`)?.groups).includes(code);
  const account = uid ? undefined : openAccount(backend, invitation, team.newUser);
  const joining = isMember
    ? 'You are in the team already. If you have no password yet, ask for a link on the sign-in page.'
    : `To join the team, add the Coach-Code ${code} in your profile.`;
  const request = account
    ? 'Your account is ready. Choose your password within a week; after that, ask for a new link on the sign-in page.'
    : joining;

  // The coach's words, the team's title among them, come after what says so. Not "your coach": anybody can invite.
  const coach = inOneLine(invitation.creatorUsername);
  const subject = `A coach writes – ${coach && `${coach}: `}You are invited to ${inOneLine(team.programTitle) || 'Velmo'}`;
  const text = [greeting(invitation.username), subject, request].join('\n\n');
  const openApp = { label: 'Open Velmo', url: backend.appUrl };

  const links = account ? [{ label: 'Choose your password', url: account.passwordLink }] : [openApp];
  mailTo(backend, { invited: email }, { subject, text, links });
  // With the link the coach could take the account.
  const copy = `Copy of your own invitation – ${inOneLine(invitation.username) || email}`;
  mailTo(backend, { uid: creatorId }, { subject: copy, text, links: [openApp] });

  if (account)
    return { emailInvitation: true, comment: 'Account created and invitation sent.', newId: account.uid };
  const comment = `Existing user ${isMember ? 'is in the team already' : 'asked to add the code'}.`;
  return { emailInvitation: true, comment };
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
      username: inOneLine(username),
    }),
    email,
    emailProof: { email, provenAt: backend.now(), invited: true },
    journeyStartedAt: backend.now(),
  });
  backend.set(`accountEmails/${email}`, { userId: account.uid });
  return account;
}
