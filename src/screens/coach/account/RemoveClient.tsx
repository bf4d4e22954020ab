import Button from '@mui/material/Button';
import Typography from '@mui/material/Typography';
import { useState } from 'react';
import { useGateway } from '@/core/data/gateway/GatewayContext';
import { showNotice } from '@/core/data/notice';
import type { Person } from '@/core/data/records/user';
import { isCoach } from '@/core/data/session/roles';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import { deleteUserData } from '@/core/data/user/deleteUserData';
import { SmallDialog } from '@/core/widgets/dialogs/SmallDialog';
import { deedHandler } from '../deedHandler';
import { Help, Warning } from '../texts';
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
  const [asks, setAsks] = useState(false);
  const [running, setRunning] = useState<'removal' | 'deletion'>();
  const dismiss = () => setAsks(false);

  // Neither shows before the server has answered.
  function showing(name: typeof running, deed: Promise<void>) {
    setRunning(name);
    return deed.finally(() => setRunning(undefined));
  }
  const saying = (text: string) => () => {
    showNotice(text);
    onRemoved();
  };
  const remove = deedHandler(() => showing('removal', removeFromTeams(gateway, user, ownCodes)), {
    onStored: saying('User removed from group'),
    failedText: 'Failed to remove user',
  });
  const deleteData = deedHandler(() => showing('deletion', deleteUserData(gateway, user.uid)), {
    onStored: saying('User deleted'),
    failedText: 'Failed to delete user',
  });

  return (
    <>
      <Typography>Remove user from my teams:</Typography>
      {isCoach(user) ? (
        <Help>You can remove the Coach/Consultant via the 'Assigned Teams' section.</Help>
      ) : (
        // Staff may look at somebody who is in none of their teams.
        <Button
          disabled={!user.groups?.some((code) => ownCodes.includes(code))}
          loading={running === 'removal'}
          onClick={remove}
        >
          Remove user
        </Button>
      )}
      {mayDelete(coach, user) && (
        <Button variant="outlined" color="error" onClick={() => setAsks(true)}>
          Delete User
        </Button>
      )}
      <SmallDialog
        open={asks}
        onClose={dismiss}
        title="Really delete the user?"
        actions={
          <>
            <Button autoFocus variant="outlined" onClick={dismiss}>
              Disagree
            </Button>
            <Button color="error" loading={running === 'deletion'} onClick={deleteData}>
              Agree
            </Button>
          </>
        }
      >
        <Warning>
          This deletes all user data like dialogues, messages, copaching pland and the account itself.
        </Warning>
      </SmallDialog>
    </>
  );
}
