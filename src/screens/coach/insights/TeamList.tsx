/*
 * Draws each team as an accordion with a button for its statistics and a row for each member. It
 * holds no state: which team is open and which row is marked follow from the selection, and clicks
 * only dispatch choices. Rows are memoised, which works because they get the dispatch function
 * itself and plain values.
 */
import ExpandIcon from '@mui/icons-material/ExpandMore';
import Accordion from '@mui/material/Accordion';
import AccordionSummary from '@mui/material/AccordionSummary';
import Box from '@mui/material/Box';
import Button from '@mui/material/Button';
import ButtonBase from '@mui/material/ButtonBase';
import Tooltip from '@mui/material/Tooltip';
import Typography from '@mui/material/Typography';
import { type Dispatch, memo } from 'react';
import type { Person } from '@/core/data/records/user';
import { clientName, isAnonymous } from '@/features/support/teams/clientName';
import { activityText } from '../clients/activity';
import type { ClientsByTeam } from '../clients/clientLists';
import { ActivityIcon, ClientAvatar, CoachMark } from '../clients/marks';
import { STRIPED } from '../layout';
import type { Choice, Selection } from './selection';

interface Props {
  teams: ClientsByTeam;
  selection: Selection;
  choose: Dispatch<Choice>;
}

/** The teams of an organisation, the open one first and with its members. */
export function TeamList({ teams, selection, choose }: Props) {
  // A selected team that is no longer in the map counts as none, so the others are not greyed out
  // on its account.
  const open = selection.team && teams.has(selection.team) ? selection.team : undefined;
  // Only the open team gets a 1, and the sort is stable: A, B, C with C open becomes C, A, B. With
  // none open each comparison gives 0 and the map's order stays. The spread makes an array of the
  // map's entries.
  const ordered = [...teams].toSorted(([a], [b]) => Number(b === open) - Number(a === open));

  // Opening a team dispatches its code and closing it dispatches undefined. Closed teams unmount
  // their content after the transition, so their rows cost nothing however many members there are.
  // No member is marked while statistics are selected, as the card beside the list is then the
  // team's.
  return ordered.map(([code, members]) => (
    <div key={code}>
      <Accordion
        expanded={code === open}
        onChange={(_, expands) => choose({ type: 'team', code: expands ? code : undefined })}
        slotProps={{ transition: { unmountOnExit: true } }}
        sx={{ overflow: 'hidden', backgroundColor: 'backPaper', color: 'paperText' }}
      >
        <AccordionSummary
          expandIcon={<ExpandIcon />}
          sx={{ color: open && code !== open ? 'mutedText' : undefined }}
        >
          <Typography component="span" variant="body2">
            <b>{code}</b> <br />
            {members.length} team members
          </Typography>
        </AccordionSummary>
        <Box sx={{ paddingBottom: 1.5, textAlign: 'center' }}>
          <Button size="small" onClick={() => choose({ type: 'statistics', code })}>
            Team Stats
          </Button>
        </Box>
        <Box sx={{ ...STRIPED, maxHeight: '70vh', overflowY: 'auto' }}>
          {members.map((member) => (
            <ClientRow
              key={member.uid}
              client={member}
              code={code}
              isShown={member.uid === selection.uid && !selection.statistics}
              choose={choose}
            />
          ))}
        </Box>
      </Accordion>
    </div>
  ));
}

/**
 * The transparent border holds the place of the coloured one, so the text does not shift when a
 * row is marked. The doubled `&&` raises the specificity, so that the hover colours win over rules
 * with a single class.
 */
const ROW_LOOK = {
  display: 'flex',
  gap: 1,
  width: '100%',
  padding: 1,
  borderLeft: 4,
  borderColor: 'transparent',
  textAlign: 'left',
  typography: 'body2',
  '&[aria-current=true]': { borderColor: 'secondary.main', fontWeight: 700 },
  '&&:hover': { backgroundColor: 'themeGold', color: 'black' },
};

interface RowProps {
  client: Person;
  /**
   * The team in which the row was clicked, sent along with the client's uid so that the choice
   * names both.
   */
  code: string;
  isShown: boolean;
  choose: Dispatch<Choice>;
}

// A click draws two rows again, however large the team is.
const ClientRow = memo(function ClientRow({ client, code, isShown, choose }: RowProps) {
  // The click handler is built in here and not passed in. A new function from the list on each
  // render would count as a changed prop and draw each row again.
  return (
    <ButtonBase
      aria-current={isShown}
      onClick={() => choose({ type: 'client', uid: client.uid, code })}
      sx={ROW_LOOK}
    >
      <ClientAvatar user={client} size={28} />
      <Tooltip
        describeChild
        disableInteractive
        title={isAnonymous(client) ? 'Anonymous account' : client.email}
      >
        <span style={{ flex: 1, overflowWrap: 'anywhere' }}>{clientName(client)}</span>
      </Tooltip>
      <CoachMark user={client} />
      <Tooltip describeChild disableInteractive title={activityText(client)}>
        <span>
          <ActivityIcon user={client} />
        </span>
      </Tooltip>
    </ButtonBase>
  );
});
