/*
 * Lists the teams of one user and lets the signed-in coach change them: join another team, grant
 * management, or remove a manager or member. The user's record gives the team codes, and the
 * coach's own teams decide which of them can be acted on. Each row of a known team is a Standing,
 * which tells managers from clients and picks the matching write. The cards for the white label
 * code get no record here, so the component must stand inside an EditedRecord, as it does in the
 * account dialog.
 */
import Box from '@mui/material/Box';
import Button from '@mui/material/Button';
import Divider from '@mui/material/Divider';
import MenuItem from '@mui/material/MenuItem';
import TextField from '@mui/material/TextField';
import Typography from '@mui/material/Typography';
import { useState } from 'react';
import { useGateway } from '@/core/data/gateway/GatewayContext';
import type { Person, UserRecord } from '@/core/data/records/user';
import { hasRole, isAdmin, isCoach } from '@/core/data/session/roles';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import { countsAsFilled } from '@/core/data/storedText';
import { removeOwner } from '@/core/data/user/owners';
import { teamsOf } from '@/core/data/user/teamsOf';
import { AskingButton } from '@/core/widgets/dialogs/AskingButton';
import { type CardTable, EditorCards } from '@/features/editors/EditorCards';
import { deedHandler } from '../deedHandler';
import { ROW, STRIPED } from '../layout';
import { type Team, teamLabel } from '../teams/coachTeams';
import { ownerLoss } from '../teams/panelTexts';
import { BRAND_CODE_FIELD, brandCodeOptions } from '../teams/teamCards';
import { Help, Strong, Warning } from '../texts';
import { grantManagement, joinTeam, removeMembership } from './accountWrites';

/** `teams` are the signed-in coach's. */
export function AssignedTeams({ user, teams }: { user: Person; teams: Team[] }) {
  const gateway = useGateway();
  // The coach's rights and code decide which card is shown. The select needs a code on either
  // side; the text field needs an admin and a user without a code. Both appear for an admin who
  // has a code of their own and opens a user who has none.
  const coach = useSessionUser();
  // The team picked but not joined yet. Empty means none, which hides the join button; a stored
  // join empties it again.
  const [joined, setJoined] = useState('');

  // biome-ignore format: one card a line
  const cards: CardTable<UserRecord> = [
    { editor: 'select', title: 'Assigned White Label Page (Code)', ...BRAND_CODE_FIELD, selectOptions: brandCodeOptions(coach, user),
      when: countsAsFilled(coach.programCode) || countsAsFilled(user.programCode) },
    { editor: 'text', title: 'Assigned White Label Page (Code)', ...BRAND_CODE_FIELD, emptyOption: true,
      when: isAdmin(coach) && !countsAsFilled(user.programCode) },
  ];

  // Codes are made unique before the rows are drawn, because each code is the key of its row and a
  // team listed twice would give the same key twice. The join list holds the coach's own teams and
  // is disabled when there are none.
  return (
    <>
      <EditorCards cards={cards} />
      <Box component="ul" sx={{ ...STRIPED, margin: 0, padding: 0 }}>
        {[...new Set(teamsOf(user))].map((code) => {
          // A team that is not among the coach's is still listed, but by its bare code, with a
          // warning in place of any buttons.
          const team = teams.find(({ id }) => id === code);
          return (
            <Box
              component="li"
              key={code}
              sx={{ ...ROW, padding: 1, '& > p:first-of-type': { width: '100%' } }}
            >
              <Strong>{team ? teamLabel(team) : code}</Strong>
              {team ? (
                <Standing user={user} team={team} />
              ) : (
                <Warning>You have no access rights for this team!</Warning>
              )}
            </Box>
          );
        })}
      </Box>
      <Divider />
      <TextField
        select
        label="Join Other Teams:"
        disabled={teams.length === 0}
        value={joined}
        onChange={({ target }) => setJoined(target.value)}
      >
        {teams.map(({ id }) => (
          <MenuItem key={id} value={id}>
            <b>{id}</b>
          </MenuItem>
        ))}
      </TextField>
      {joined && (
        <Button
          onClick={deedHandler(() => joinTeam(gateway, user, joined), { onStored: () => setJoined('') })}
        >
          Join Team
        </Button>
      )}
      {hasRole(user, 'REMOTECOACH') && (
        <>
          <Warning>
            To make coach/consultant a manager of the groups, ensure that account is set up as a coach and go
            to '1. Manage teams' &gt; Select group &gt; 'Add other Coaches'.
          </Warning>
          <Help>
            To remove management access of the coach/consultant, remove the access here and add it again as
            member.
          </Help>
        </>
      )}
    </>
  );
}

/**
 * One team of the user, with what the coach may do about it.
 */
function Standing({ user, team }: { user: Person; team: Team }) {
  const gateway = useGateway();
  const coach = useSessionUser();
  // A team without an owner field gives undefined, and the user is then treated as a client.
  const isOwner = team.owner?.includes(user.uid);
  // A manager is taken out of the team's owners, a client only loses the membership. The label,
  // question and warning below follow the same flag, so the coach is asked about the write that
  // will really run.
  const remove = () =>
    isOwner ? removeOwner(gateway, coach, team.id, user) : removeMembership(gateway, user, team.id);

  // Management is offered only to a user who is a coach and does not manage this team yet. Removal
  // runs only after the question has been agreed to.
  return (
    <>
      <Typography sx={{ marginRight: 'auto', color: 'successText', fontWeight: 700 }}>
        {isOwner ? 'Manager!' : 'Client!'}
      </Typography>
      {isCoach(user) && !isOwner && (
        <Button
          size="small"
          color="success"
          onClick={deedHandler(() => grantManagement(gateway, user, team.id))}
        >
          Grant Management
        </Button>
      )}
      <AskingButton
        size="small"
        color="error"
        question={`Really remove this ${isOwner ? 'manager' : 'member'}?`}
        warning={isOwner ? ownerLoss(team.id) : `This person loses ${team.id} with its content.`}
        onAgree={deedHandler(remove)}
      >
        {isOwner ? 'Remove Manager Access' : 'Remove Membership'}
      </AskingButton>
    </>
  );
}
