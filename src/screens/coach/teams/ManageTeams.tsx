/*
 * Lists a coach's teams by organisation and opens a side dialog to create or change one.
 * `ManageTeams` holds the dialog's state: `shown` says which form it contains, and `isOpen`
 * whether it is out. The add buttons and the edit buttons in `TeamRows` all go through `open`, the
 * latter with the team's id. When a new team has been stored, `onCreated` puts its code into
 * `shown`, and the same dialog carries on as that team's settings.
 */
import AddIcon from '@mui/icons-material/Add';
import EditIcon from '@mui/icons-material/Edit';
import NewTeamIcon from '@mui/icons-material/GroupAdd';
import TeamIcon from '@mui/icons-material/Groups';
import Box from '@mui/material/Box';
import Button from '@mui/material/Button';
import IconButton from '@mui/material/IconButton';
import Table from '@mui/material/Table';
import TableBody from '@mui/material/TableBody';
import TableCell from '@mui/material/TableCell';
import TableHead from '@mui/material/TableHead';
import TableRow from '@mui/material/TableRow';
import { useState } from 'react';
import { asText } from '@/core/data/storedText';
import { SideDialog } from '@/core/widgets/dialogs/SideDialog';
import { lazyComponent } from '@/core/widgets/lazyComponent';
import { placeholderImage } from '@/core/widgets/media';
import { OutsidePicture } from '@/core/widgets/pictures/OutsidePicture';
import { LoadingProgress } from '@/core/widgets/status/LoadingProgress';
import { ROW } from '../layout';
import { Section } from '../Section';
import { Help, Warning } from '../texts';
import type { CoachTeams, Organisation } from './coachTeams';
import { NoTeamYet, PanelHeading } from './panelTexts';

/**
 * The dynamic import keeps the settings form out of this tab's own code until it is needed, with
 * the progress text shown meanwhile. The string repeats the name of the export, so rename both
 * together.
 */
const TeamBrandSettingsDialog = lazyComponent(
  () => import('../teamSettings/TeamBrandSettingsDialog'),
  'TeamBrandSettingsDialog',
  <LoadingProgress loadingText="loading team settings" />,
);

/** The tab "Manage Teams". */
export function ManageTeams({ teams: { teams, organisations } }: { teams: CoachTeams }) {
  // Without a code it is the form of a new team. Each opening starts afresh, also while the last still slides away.
  const [shown, setShown] = useState<{ code?: string; opening: number }>({ opening: 0 });
  // Kept apart from `shown`, so that closing changes neither title nor form while the dialog
  // slides away.
  const [isOpen, setOpen] = useState(false);
  const close = () => setOpen(false);

  function open(code?: string) {
    // The number becomes the form's `key`, and a new key makes React mount a new form. Opening the
    // same team twice goes from 1 to 2, so nothing typed the first time is left over.
    setShown({ code, opening: shown.opening + 1 });
    setOpen(true);
  }

  // One element serves both places. The arrow function matters: with `onClick={open}` the click
  // event would arrive as `code`.
  const addButton = (
    <Button startIcon={<AddIcon />} onClick={() => open()}>
      Add New Team
    </Button>
  );

  // The test is on `teams`, not on `organisations`, since `coachTeams` also names organisations
  // after entries that have no code and thus aren't listed as teams. In `onCreated`, `opening`
  // stays the same, so the form isn't mounted anew when it receives its code; just the title and
  // the close label change. If dialog 3 gets its answer after dialog 4 was opened, 4 differs from
  // 3 and the answer is dropped.
  return (
    <>
      <PanelHeading />
      <Section Icon={NewTeamIcon} title="Create new Team" startsOpen>
        {addButton}
      </Section>
      {teams.length === 0 ? (
        <NoTeamYet />
      ) : (
        <Section Icon={TeamIcon} title="Manage Teams">
          <Table
            size="small"
            aria-label="Teams"
            sx={{
              '& tbody:nth-of-type(odd)': { bgcolor: 'action.hover' },
              '& td': { overflowWrap: 'anywhere' },
            }}
          >
            <TableHead>
              <TableRow>
                <TableCell>
                  <b>Organizations</b> / Teams
                </TableCell>
                <TableCell>Coach Code</TableCell>
                <TableCell align="right">Edit</TableCell>
              </TableRow>
            </TableHead>
            {organisations.map((organisation, number) => (
              <TeamRows key={organisation.name} {...organisation} number={number} onEdit={open} />
            ))}
          </Table>
          {addButton}
        </Section>
      )}
      <SideDialog
        open={isOpen}
        onClose={close}
        title={shown.code ? 'Change Team Settings' : 'Create New Team'}
        closeLabel={shown.code ? 'Done' : 'Cancel'}
      >
        <TeamBrandSettingsDialog
          key={shown.opening}
          groupId={shown.code}
          // A slow network may answer when another team is open already.
          onCreated={(code) => setShown((now) => (now.opening === shown.opening ? { ...now, code } : now))}
          onClose={close}
        />
      </SideDialog>
    </>
  );
}

/**
 * Each organisation is a table body of its own. That lets its heading cell span a row group for
 * screen readers, and makes the `tbody:nth-of-type(odd)` rule shade whole organisations instead of
 * single rows.
 */
function TeamRows({
  name,
  teams,
  number,
  onEdit,
}: Organisation & { number: number; onEdit(code: string): void }) {
  // The warning starts at 11 teams, as 10 are still allowed, and it blocks nothing here. The empty
  // case is real: an organisation can come from an entry without a code. A team without a title is
  // announced by its id on the edit button.
  return (
    <TableBody>
      <TableRow>
        <TableCell component="th" scope="rowgroup" colSpan={3} sx={{ paddingBlock: 1.5 }}>
          {number}. <b>{name}</b> ({teams.length} Teams)
          {teams.length > 10 && (
            <Warning>Attention! Max. 10 teams available per group. Add more parent groups!</Warning>
          )}
          {teams.length === 0 && <Help>No teams set up for group: {name}</Help>}
        </TableCell>
      </TableRow>
      {teams.map(({ id, title, programLogo }) => (
        <TableRow key={id}>
          <TableCell>
            <Box sx={{ ...ROW, gap: 1.5 }}>
              {programLogo ? (
                <OutsidePicture src={programLogo} fallback={placeholderImage} alt={id} sx={{ width: 30 }} />
              ) : (
                <TeamIcon sx={{ width: 30, color: 'mutedText' }} />
              )}
              {asText(title)}
            </Box>
          </TableCell>
          <TableCell>{id}</TableCell>
          <TableCell align="right">
            <IconButton aria-label={`Edit ${asText(title) || id}`} onClick={() => onEdit(id)}>
              <EditIcon fontSize="small" />
            </IconButton>
          </TableCell>
        </TableRow>
      ))}
    </TableBody>
  );
}
