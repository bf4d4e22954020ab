/*
 * Offers staff two actions on a person: sending a password mail and deleting the person's data.
 * Each button hands a function to a deed that the host owns. The function either returns the
 * sentence for success or throws an error whose message is the sentence for failure. The helpers
 * below turn the various causes into such sentences and keep the original error as the cause.
 */
import Box from '@mui/material/Box';
import Button from '@mui/material/Button';
import Typography from '@mui/material/Typography';
import { accountFailureText } from '@/core/data/errors/accountFailureText';
import { codeOf, isDenied } from '@/core/data/errors/codeOf';
import { messageOf } from '@/core/data/errors/messageOf';
import { doPasswordReset } from '@/core/data/gateway/accounts';
import type { FirebaseGateway } from '@/core/data/gateway/createGateway';
import { useGateway } from '@/core/data/gateway/GatewayContext';
import type { Person } from '@/core/data/records/user';
import { deleteUserData } from '@/core/data/user/deleteUserData';
import { AskingButton } from '@/core/widgets/dialogs/AskingButton';
import { oncePerTap } from '@/core/widgets/oncePerTap';
import { fullName } from '@/features/support/teams/clientName';
import type { useDeed } from '@/screens/admin/frames/record/useDeed';
import { FactLines } from '../FactLines';

interface Props {
  user: Person;
  /** The host shows how they end. */
  passwordMail: ReturnType<typeof useDeed>;
  /**
   * Kept apart from the mail's deed, so each button shows only its own progress.
   */
  deletion: ReturnType<typeof useDeed>;
}

/**
 * The mail goes out on a tap, while the deletion asks first and shows the name and address of the
 * person who would be deleted.
 */
export function AdminActions({ user, passwordMail, deletion }: Props) {
  const gateway = useGateway();

  return (
    <>
      <Typography variant="h6" component="h3">
        Admin Actions
      </Typography>
      <Box sx={{ display: 'flex', flexWrap: 'wrap', gap: 1, marginTop: 1 }}>
        <Button
          variant="outlined"
          color="secondary"
          loading={passwordMail.busy}
          onClick={oncePerTap(() => passwordMail.run(() => sendPasswordMail(gateway, user)))}
        >
          Send Password Reset
        </Button>
        <AskingButton
          variant="outlined"
          color="error"
          loading={deletion.busy}
          question="Really delete the user?"
          subject={<FactLines facts={{ 'Username:': fullName(user), 'Email:': user.email || 'none' }} />}
          warning="This deletes all user data and its related data like dialogues and messages. The user account in the Firebase Authentication might have to be deleted separately."
          onAgree={() => deletion.run(() => deletePerson(gateway, user))}
        >
          Delete User
        </AskingButton>
      </Box>
    </>
  );
}

async function sendPasswordMail(gateway: FirebaseGateway, { email }: Person) {
  // Checked before the service is called, so a person without an address gives a plain reason
  // instead of a sign-in error.
  if (!email) throw new Error('No password mail was sent. This user has no email address.');
  await doPasswordReset(gateway, email).catch((cause) => {
    // The sign-in failure is translated for staff; the cause keeps the original for whoever needs
    // its details.
    throw new Error(`No password mail was sent. ${accountFailureText(cause)}`, { cause });
  });
  // The sign-in service answers the same for an address that it does not know.
  return `The password mail is on its way to ${email}, if an account has this address.`;
}

async function deletePerson(gateway: FirebaseGateway, { uid }: Person) {
  // The catch always throws, so the success sentence is reached only when the whole deletion has
  // come through.
  await deleteUserData(gateway, uid).catch((cause) => {
    throw new Error(`The user was not deleted. ${whyNotDeleted(cause)}`, { cause });
  });
  return 'The user was deleted.';
}

/** Our own refusals come before anything is deleted. The database may break off at any point, and the chats go first. */
function whyNotDeleted(cause: unknown) {
  // An error without a code is taken as one of our own refusals, and its message is shown as it
  // stands. One with a code comes from the database and gets one of the two reasons below.
  if (!codeOf(cause)) return messageOf(cause);
  const reason = isDenied(cause) ? 'The database refused it.' : 'The database did not answer.';
  // A failure halfway leaves the data partly deleted, so staff are told that repeating the
  // deletion is the way to finish it.
  return `${reason} Some of the chats may be gone already; deleting again removes the rest.`;
}
