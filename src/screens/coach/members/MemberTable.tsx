/*
 * Draws one group of people as a table with their email, teams, activity and an edit button. The
 * table holds no state: both buttons of a row report the member through onOpen, with 'activity' or
 * 'account' naming the dialog that is wanted. Rows are memoised, so a long list stays cheap when
 * the parent renders again.
 */
import EditIcon from '@mui/icons-material/Edit';
import IconButton from '@mui/material/IconButton';
import Table from '@mui/material/Table';
import TableBody from '@mui/material/TableBody';
import TableCell from '@mui/material/TableCell';
import TableHead from '@mui/material/TableHead';
import TableRow from '@mui/material/TableRow';
import Tooltip from '@mui/material/Tooltip';
import { memo } from 'react';
import type { Person } from '@/core/data/records/user';
import { teamsOf } from '@/core/data/user/teamsOf';
import { clientName, isAnonymous } from '@/features/support/teams/clientName';
import { activityText } from '../clients/activity';
import { ActivityIcon, CoachMark } from '../clients/marks';
import type { OpenClientDialog } from '../clients/useClientDialogs';
import { STRIPED } from '../layout';

interface Props {
  heading: string;
  members: Person[];
  onOpen: OpenClientDialog;
}

// Fixed columns, so that the three tables line up.
const LOOK = { tableLayout: 'fixed', '& td': { overflowWrap: 'anywhere' } };

export function MemberTable({ heading, members, onOpen }: Props) {
  // Callers can pass every group without checking it first, since an empty one leaves no heading
  // behind.
  if (members.length === 0) return null;

  // The two fixed widths of 72 leave the rest to the first three columns, which share it evenly
  // under the fixed layout.
  return (
    <Table size="small" aria-label={heading} sx={LOOK}>
      <TableHead>
        <TableRow>
          <TableCell>
            <b>{heading}</b>
          </TableCell>
          <TableCell>Email</TableCell>
          <TableCell>Teams</TableCell>
          <TableCell width={72} align="center">
            XP
          </TableCell>
          <TableCell width={72} align="center">
            Edit
          </TableCell>
        </TableRow>
      </TableHead>
      <TableBody sx={STRIPED}>
        {members.map((member) => (
          <MemberRow key={member.uid} member={member} onOpen={onOpen} />
        ))}
      </TableBody>
    </Table>
  );
}

/**
 * The memo compares by reference: a row is skipped only if both member and onOpen are the same
 * objects as before. An onOpen that is created anew on each render would draw every row again.
 */
const MemberRow = memo(function MemberRow({ member, onOpen }: { member: Person; onOpen: OpenClientDialog }) {
  const name = clientName(member);
  // Only the first code is written out. For A, B and C the cell reads "A + 2" and the tooltip
  // lists all three; with one code there is no count, and with none the cell stays empty.
  const codes = teamsOf(member);

  // The name is repeated in the labels of both icon buttons, because without it a screen reader
  // would hear the same label in each row.
  return (
    <TableRow>
      <TableCell>
        <CoachMark user={member} /> {name}
      </TableCell>
      <TableCell>{isAnonymous(member) ? '*****' : member.email}</TableCell>
      <TableCell>
        {codes[0]}
        {codes.length > 1 && (
          <Tooltip describeChild title={codes.join(', ')}>
            <span> + {codes.length - 1}</span>
          </Tooltip>
        )}
      </TableCell>
      <TableCell>
        <Tooltip describeChild title={activityText(member)}>
          <IconButton aria-label={`Activity ${name}`} onClick={() => onOpen('activity', member)}>
            <ActivityIcon user={member} />
          </IconButton>
        </Tooltip>
      </TableCell>
      <TableCell>
        <IconButton aria-label={`Edit ${name}`} onClick={() => onOpen('account', member)}>
          <EditIcon fontSize="small" />
        </IconButton>
      </TableCell>
    </TableRow>
  );
});
