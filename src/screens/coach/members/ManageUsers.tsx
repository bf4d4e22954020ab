/*
 * Shows the user administration of a coach: buttons to invite, the member tables of one
 * organisation, and the state of the invitations. A coach without a team sees only a hint in place
 * of these sections. The form state up here decides which of the two side dialogs is open, while
 * Members below keeps the chosen organisation and its own client dialogs. The chosen organisation
 * feeds useClients, whose people are then split into three tables.
 */
import MembersIcon from '@mui/icons-material/ManageAccounts';
import StatusIcon from '@mui/icons-material/MarkEmailRead';
import InviteIcon from '@mui/icons-material/PersonAdd';
import UploadIcon from '@mui/icons-material/UploadFile';
import Box from '@mui/material/Box';
import Button from '@mui/material/Button';
import { type ReactNode, useState } from 'react';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import { SideDialog } from '@/core/widgets/dialogs/SideDialog';
import { Loaded } from '@/core/widgets/status/Loaded';
import { membersByKind } from '../clients/clientLists';
import { useClientDialogs } from '../clients/useClientDialogs';
import { useClients } from '../clients/useClients';
import { ImportUsers } from '../invitations/ImportUsers';
import { InvitationList } from '../invitations/InvitationList';
import { InviteUser } from '../invitations/InviteUser';
import { ROW } from '../layout';
import { Section } from '../Section';
import type { CoachTeams } from '../teams/coachTeams';
import { OrganisationChips } from '../teams/OrganisationChips';
import { NoTeamYet, PanelHeading } from '../teams/panelTexts';
import { useOrganisation } from '../teams/useOrganisation';
import { Strong, Warning } from '../texts';
import { MemberTable } from './MemberTable';

/** The tab "Manage Users". */
export function ManageUsers({ teams }: { teams: CoachTeams }) {
  // One value serves both dialogs, so they can't be open together; undefined means that both are
  // closed.
  const [form, setForm] = useState<'one' | 'list'>();
  // Also handed to ImportUsers as onRestart, so a restart there closes the import dialog.
  const close = () => setForm(undefined);

  // Drawn in the first section and passed on to Members, which repeats it under the warning about
  // missing users. Both places open the same dialog because they share this one element.
  const inviteButton = (
    <Button startIcon={<InviteIcon />} onClick={() => setForm('one')}>
      Create New User Account
    </Button>
  );

  // The dialogs stand outside the check for teams, so they keep their place in the tree when the
  // first team appears or the last one goes.
  return (
    <>
      <PanelHeading />
      {teams.teams.length === 0 ? (
        <NoTeamYet />
      ) : (
        <>
          <Section Icon={InviteIcon} title="Invite New Users" startsOpen>
            <Box sx={ROW}>
              {inviteButton}
              <Button startIcon={<UploadIcon />} onClick={() => setForm('list')}>
                Upload New Users List
              </Button>
            </Box>
          </Section>
          <Section Icon={MembersIcon} title="User Management">
            <Members teams={teams} inviteButton={inviteButton} />
          </Section>
          <Section Icon={StatusIcon} title="User Invitation Status">
            <InvitationList />
          </Section>
        </>
      )}
      <SideDialog open={form === 'one'} onClose={close} title="Client account administration">
        <InviteUser teams={teams.teams} />
      </SideDialog>
      <SideDialog open={form === 'list'} onClose={close} title="Import New User List (CSV)">
        <ImportUsers teams={teams.teams} onRestart={close} />
      </SideDialog>
    </>
  );
}

/**
 * Mounted only once there is a team, so the hooks below never run with an empty list of teams.
 */
function Members({ teams, inviteButton }: { teams: CoachTeams; inviteButton: ReactNode }) {
  const [organisation, choose] = useOrganisation(teams);
  const clients = useClients(organisation);
  // The session user takes part in the split, so the same clients can fall into different groups
  // for another coach. Only the group users decides about the warning: an organisation with two
  // coaches and no users still shows it, between the tables.
  const { coaches, users, anonymous } = membersByKind(clients.data, useSessionUser());
  // The three tables share this one opener. Its dialog is drawn beside Loaded and not inside it,
  // so it doesn't hang on what Loaded shows while the clients load.
  const { open, dialog } = useClientDialogs(clients);

  return (
    <>
      <Strong>Select an organization:</Strong>
      <OrganisationChips organisations={teams.organisations} chosen={organisation} onChoose={choose} />
      <Loaded inline live={clients} what="The users" loading="Loading users!">
        <MemberTable heading="Coaches" members={coaches} onOpen={open} />
        <MemberTable heading="Users" members={users} onOpen={open} />
        {users.length === 0 && (
          <>
            <Warning>No users assigned to {organisation?.name}!</Warning>
            {inviteButton}
          </>
        )}
        <MemberTable heading="Anonymous" members={anonymous} onOpen={open} />
      </Loaded>
      {dialog}
    </>
  );
}
