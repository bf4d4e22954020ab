/*
 * Takes a CSV file of people from a file chooser, through a preview, to one button that invites
 * them all. `read` decodes and parses the file against the codes of the given teams and puts the
 * result into `list`; once that is set, Restart takes the chooser's place. A refused list has a
 * status but no users, so `InviteList` does not mount. Otherwise `InviteList` gives each person a
 * time and hands them all to `useInvitations`.
 */
import Box from '@mui/material/Box';
import Button from '@mui/material/Button';
import Typography from '@mui/material/Typography';
import { useId, useState } from 'react';
import { now } from '@/core/platform/clock';
import { COLUMN } from '../layout';
import { codesOf, type Team } from '../teams/coachTeams';
import { Help, Strong } from '../texts';
import { Introduction, TeamStep } from './formParts';
import { spacedOut } from './invite';
import { decodeList, type ListedUser, readUserList } from './readUserList';
import { useInvitations } from './useInvitations';

// The browser draws this button itself, so it gets the look of ours by hand.
const CHOOSER = {
  typography: 'body1',
  '&::file-selector-button': {
    marginRight: 1.5,
    padding: '8px 20px',
    border: 0,
    borderRadius: '41px',
    typography: 'button',
    bgcolor: 'secondary.main',
    color: 'onSecondary',
    cursor: 'pointer',
  },
};

/** Reads a list of people from a file, shows it, and invites them all. */
export function ImportUsers({ teams, onRestart }: { teams: Team[]; onRestart(): void }) {
  // Undefined until a file is chosen. Nothing here sets it back, so starting over is up to the
  // parent's `onRestart`.
  const [list, setList] = useState<ReturnType<typeof readUserList>>();
  const chooserId = useId();

  async function read(file: File | undefined) {
    // A file dialog closed without a choice can leave no file.
    if (!file) return;
    // Set before the first await, so the chooser is gone while the file is read and no second one
    // can overtake it.
    setList({ users: [], status: 'Loading new users from CSV file...' });
    try {
      // A faulty row does not throw: it comes back as a status with no users. The catch is for a
      // file that the browser fails to read.
      setList(readUserList(decodeList(await file.arrayBuffer()), codesOf(teams)));
    } catch {
      setList({ users: [], status: 'Error - The file could not be read.' });
    }
  }

  return (
    <Box sx={COLUMN}>
      <Typography component="label" htmlFor={chooserId} sx={{ fontWeight: 700 }}>
        Search File
      </Typography>
      <Help>
        The upload only accepts CSV files (comma or semicolon separated) with 3 columns named:{' '}
        <b>first_name, email, team_code</b>
      </Help>
      {list ? (
        <Button variant="outlined" color="secondary" onClick={onRestart} sx={{ justifySelf: 'start' }}>
          Restart
        </Button>
      ) : (
        <Box
          component="input"
          id={chooserId}
          type="file"
          accept=".csv"
          onChange={({ target }) => read(target.files?.[0])}
          sx={CHOOSER}
        />
      )}
      <Typography role="status" sx={{ fontWeight: 700 }}>
        {list?.status}
      </Typography>
      {list && list.users.length > 0 && (
        <>
          <div>
            {list.users.map(({ name, email, code }, number) => (
              <Typography key={email} variant="body2">
                {number}. <b>{name}</b> {email} {code}
              </Typography>
            ))}
          </div>
          <InviteList users={list.users} />
        </>
      )}
    </Box>
  );
}

function InviteList({ users }: { users: ListedUser[] }) {
  const { busy, send, statusLine, lists } = useInvitations();
  // Never goes back to false, so the button stays disabled after the sending and the same list
  // cannot be sent twice from here.
  const [isUsed, setUsed] = useState(false);

  function inviteAll() {
    setUsed(true);
    // The times count from this click, not from the reading of the file: three people get now, one
    // minute later and two minutes later.
    void send(spacedOut(users, now()));
  }

  return (
    <>
      <Introduction />
      <Strong>Step a) Imported List of Users</Strong>
      <Typography>{users.length} new user accounts to add!</Typography>
      <TeamStep choices={[['IMPORT', 'Use team code from CSV import list']]} value="IMPORT" />
      <Strong>Step c) Check Sub-Groups</Strong>
      <Help>At this moment a direct sub-group import is not supported!</Help>
      {statusLine}
      <Button loading={busy} disabled={isUsed} onClick={inviteAll} sx={{ justifySelf: 'start' }}>
        Create Accounts & Sub-Groups
      </Button>
      {lists}
    </>
  );
}
