/*
 * Shows the signed-in coach's invitations as a table of name, date and outcome. A query by the
 * coach's uid supplies the records, and `Loaded` stands between its state and the table. Each row
 * works out from `comment` and `emailInvitation` whether its invitation failed, and sends its
 * message up through `onTell` to the one alert that the list holds.
 */
import ErrorIcon from '@mui/icons-material/Error';
import InfoIcon from '@mui/icons-material/InfoOutlined';
import Box from '@mui/material/Box';
import IconButton from '@mui/material/IconButton';
import Table from '@mui/material/Table';
import TableBody from '@mui/material/TableBody';
import TableCell from '@mui/material/TableCell';
import TableHead from '@mui/material/TableHead';
import TableRow from '@mui/material/TableRow';
import { query, where } from '@/core/data/gateway/database';
import { useGateway } from '@/core/data/gateway/GatewayContext';
import { useQuery } from '@/core/data/live/useQuery';
import type { InvitationRecord } from '@/core/data/records/invitation';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import { Loaded } from '@/core/widgets/status/Loaded';
import { useAlert } from '@/core/widgets/status/useAlert';
import { dateOrBlank } from '../clients/activity';
import { STRIPED } from '../layout';
import { Help } from '../texts';

/** The signed-in coach's invitations, and what became of each. */
export function InvitationList() {
  const { uid } = useSessionUser();
  // `creatorId` is the field that `invite` fills with the coach's uid. Without this filter the
  // query would ask for the invitations of all coaches.
  const invitations = useQuery(query(useGateway().invitedUsers(), where('creatorId', '==', uid)));
  const { tell, alert } = useAlert();

  // An empty result gets a sentence in place of a table with nothing but its head. The alert
  // stands beside both, so that it is not part of the table's markup.
  return (
    <Loaded inline live={invitations} what="The invitations">
      {invitations.data.length === 0 ? (
        <Help>No invitations created!</Help>
      ) : (
        <>
          <Table size="small" aria-label="Invitations">
            <TableHead>
              <TableRow>
                <TableCell>Name</TableCell>
                <TableCell>Date</TableCell>
                <TableCell>Info</TableCell>
              </TableRow>
            </TableHead>
            <TableBody sx={STRIPED}>
              {invitations.data.map((invitation) => (
                <InvitationRow key={invitation.id} {...invitation} onTell={tell} />
              ))}
            </TableBody>
          </Table>
          <Help>Please be aware that an invitation may not arrive or end up in a spam folder!</Help>
        </>
      )}
      {alert}
    </Loaded>
  );
}

/**
 * The record arrives spread into the props. Taking `onTell` out leaves the record's own fields in
 * `invitation`.
 */
function InvitationRow({ onTell, ...invitation }: InvitationRecord & { onTell(text: string): void }) {
  // A comment alone, such as "The code #RIVERTEAM is not active.", makes the row a failure. With
  // `emailInvitation` set, the same field is shown as plain information.
  const { username, email, scheduledAt, comment, emailInvitation } = invitation;
  // One that still waits has neither.
  const hasFailed = Boolean(comment) && !emailInvitation;

  // A blank date shows as "-" and a missing comment as "n/a" in the message. The button's label
  // holds the username, so that a screen reader can tell the rows' buttons apart.
  return (
    <TableRow>
      <TableCell>
        {username} ({email})
      </TableCell>
      <TableCell sx={{ whiteSpace: 'nowrap' }}>{dateOrBlank(scheduledAt) || '-'}</TableCell>
      <TableCell>
        <Box sx={{ display: 'flex', alignItems: 'center', gap: 1, marginLeft: -1 }}>
          <IconButton aria-label={`Info ${username}`} onClick={() => onTell(`Info: ${comment || 'n/a'}`)}>
            {hasFailed ? <ErrorIcon sx={{ color: 'errorText' }} /> : <InfoIcon />}
          </IconButton>
          <div>
            {comment}
            {hasFailed && <Box sx={{ color: 'errorText' }}>Failure when creating the account!</Box>}
          </div>
        </Box>
      </TableCell>
    </TableRow>
  );
}
