/*
 * Offers two ways to part with a user: out of the signed-in coach's teams, or with all his data.
 * Both buttons ask first and then run a handler made by deedHandler, which gets the write, a
 * callback for success and a text for failure. Success shows a notice and calls onRemoved, so the
 * parent decides what follows.
 */
import Typography from '@mui/material/Typography';
import { useGateway } from '@/core/data/gateway/GatewayContext';
import { showNotice } from '@/core/data/notice';
import type { Person } from '@/core/data/records/user';
import { isCoach } from '@/core/data/session/roles';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import { deleteUserData } from '@/core/data/user/deleteUserData';
import { AskingButton } from '@/core/widgets/dialogs/AskingButton';
import { ClientHeading } from '../clients/ClientHeading';
import { deedHandler } from '../deedHandler';
import { Help } from '../texts';
import { mayDelete, removeFromTeams } from './accountWrites';

interface Props {
  user: Person;
  /** Of the signed-in coach's teams. */
  ownCodes: string[];
  onRemoved(): void;
}

export function RemoveClient({ user, ownCodes, onRemoved }: Props) {
  const gateway = useGateway();
  const coach = useSessionUser();
  // Returns a function because the handlers are built during rendering. Calling showNotice
  // directly here would announce a success at each render.
  const saying = (text: string) => () => {
    showNotice(text);
    onRemoved();
  };
  // Only the coach's own codes are taken away. A client in two teams, one of them hers, keeps the
  // other and his roles.
  const remove = deedHandler(() => removeFromTeams(gateway, user, ownCodes), {
    onStored: saying('User removed from group'),
    failedText: 'Failed to remove user',
  });
  const deleteData = deedHandler(() => deleteUserData(gateway, user.uid), {
    onStored: saying('User deleted'),
    failedText: 'Failed to delete user',
  });

  // A user without groups makes the test below undefined, which the negation turns into a disabled
  // button. The delete button is missing altogether unless mayDelete agrees.
  return (
    <>
      <Typography>Remove user from my teams:</Typography>
      {isCoach(user) ? (
        <Help>You can remove the Coach/Consultant via the 'Assigned Teams' section.</Help>
      ) : (
        // Staff may look at somebody who is in none of their teams.
        <AskingButton
          disabled={!user.groups?.some((code) => ownCodes.includes(code))}
          question="Really remove the user from your teams?"
          subject={<ClientHeading user={user} />}
          warning="The user loses your teams with their content, and you lose sight of the user."
          onAgree={remove}
        >
          Remove user
        </AskingButton>
      )}
      {mayDelete(coach, user) && (
        <AskingButton
          variant="outlined"
          color="error"
          question="Really delete the user?"
          subject={<ClientHeading user={user} />}
          warning="This deletes all user data like dialogues, messages and coaching plan. The account for signing in stays, and with it the user can start anew."
          onAgree={deleteData}
        >
          Delete User
        </AskingButton>
      )}
    </>
  );
}
