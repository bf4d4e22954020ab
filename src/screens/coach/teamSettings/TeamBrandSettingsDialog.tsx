/*
 * Shows the settings of one team, or the form of a new one when no code is given. The stored group
 * is read through useDocument, and failure, loading and a missing record each end in a view of
 * their own. Otherwise EditedRecord receives the record with its database reference, and Sections
 * decides which settings the signed-in coach sees. The sections share one advanced switch through
 * AdvancedContext, and a stored change of the owners reaches the host through onClose.
 */
import IdentityIcon from '@mui/icons-material/AppSettingsAlt';
import RemoveIcon from '@mui/icons-material/Delete';
import OrganisationIcon from '@mui/icons-material/Domain';
import DefaultsIcon from '@mui/icons-material/Flag';
import OwnersIcon from '@mui/icons-material/ManageAccounts';
import RemindersIcon from '@mui/icons-material/Notifications';
import ColorsIcon from '@mui/icons-material/Palette';
import BotIcon from '@mui/icons-material/SmartToy';
import AccessIcon from '@mui/icons-material/VpnKey';
import Box from '@mui/material/Box';
import Button from '@mui/material/Button';
import { useState } from 'react';
import { useGateway } from '@/core/data/gateway/GatewayContext';
import { useDocument } from '@/core/data/live/useDocument';
import type { GroupRecord } from '@/core/data/records/group';
import { hasRole, isAdmin, isStaff } from '@/core/data/session/roles';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import { asText } from '@/core/data/storedText';
import { OutsidePicture } from '@/core/widgets/pictures/OutsidePicture';
import { LoadFailure } from '@/core/widgets/status/LoadFailure';
import { LoadingProgress } from '@/core/widgets/status/LoadingProgress';
import { EditedRecord } from '@/features/editors/EditedRecord';
import { COLUMN } from '../layout';
import { Section } from '../Section';
import { isManager, type Team } from '../teams/coachTeams';
import { Fact, Heading, Warning } from '../texts';
import { AdvancedContext } from './Advanced';
import { BotSettings, IconAndColors, Identity } from './brandSections';
import { MemberDefaults } from './MemberDefaults';
import { NewTeamForm } from './NewTeamForm';
import { Owners, RemoveTeam } from './ownerSections';
import { poolsOf } from './teamOptions';
import { MemberAccess, MemberReminders, TeamOrganisation } from './teamSections';

/**
 * The props split by mode: with a groupId just groupId and onClose are used, while partnerProgram,
 * allowInherit and onCreated go to the new team form alone.
 */
interface Props {
  /** The team's code. Without it the form of a new team shows. */
  groupId?: string;
  /** A team that is created here becomes a brand. */
  partnerProgram?: boolean;
  /** False: a new team never takes over the settings of the coach's brand. */
  allowInherit?: boolean;
  /** Gives the code of the new team, which the host shows next. */
  onCreated(code: string): void;
  /** Follows a stored change of the owners, and the deactivation. */
  onClose?(): void;
}

/** The settings of a team and of its brand. The host gives the frame, if any. */
export function TeamBrandSettingsDialog({ groupId: code, onClose, ...form }: Props) {
  // Hooks must run in the same order on each render, so the document is requested before the early
  // returns below. Without a code the hook gets undefined in place of a reference.
  const gateway = useGateway();
  const { data, status, retry } = useDocument(code ? gateway.group(code) : undefined);

  // Comes before the status checks, because without a code there is no document to wait for.
  if (!code) return <NewTeamForm {...form} />;
  if (status === 'failed') return <LoadFailure what="The team settings" onRetry={retry} />;
  if (status === 'loading') {
    return <LoadingProgress type="LoadingPageAnimated" loadingText="loading team settings" />;
  }
  // Reached once loading has ended without a failure, so empty data here means that nothing is
  // stored under the code.
  if (!data) return <Warning>There is no team with the code {code}.</Warning>;

  // The key remounts the editors and Sections when the host switches to another code, so an opened
  // advanced or optional part does not carry over. `id` follows the spread, so the code wins over
  // an `id` in the record itself.
  return (
    <EditedRecord<GroupRecord> key={code} content={data} dbUpdateLink={gateway.group(code)}>
      <Sections team={{ ...data, id: code }} onClose={onClose} />
    </EditedRecord>
  );
}

function Sections({ team, onClose }: { team: Team; onClose?(): void }) {
  const coach = useSessionUser();
  const [isAdvanced, setAdvanced] = useState(false);
  const [showsOptional, setShowsOptional] = useState(false);
  // isAdvanced is a single value for all sections, so each of them is handed this reset. Without
  // it, advanced settings opened in one section would still count as open in the next.
  const onToggle = () => setAdvanced(false);
  const hasPools = poolsOf(team).length > 0;
  // Gates the button as well as the optional part. Staff who are not managers get both, but not
  // the owners section, which asks for isManager again.
  const hasOptional = isStaff(coach) || isManager(coach);
  // A brand's creator edits its settings without being an owner.
  const changesOwners = isAdmin(coach) || Boolean(team.owner?.includes(coach.uid));
  const logo = team.programLogo && <OutsidePicture src={team.programLogo} alt="" sx={{ width: 30 }} />;

  // Staff get the chatbot section for any team, a COACHADMIN for a brand only. A brand has no
  // removal section: its owners can leave through the owners section, but not delete it here.
  return (
    <AdvancedContext value={{ isAdvanced, setAdvanced }}>
      <Box sx={COLUMN}>
        <div>
          <Heading>{asText(team.title)}</Heading>
          <Fact label="Coach-Code:">
            <b>{team.id}</b>
          </Fact>
        </div>
        <Section Icon={IdentityIcon} title="App Settings & Identity" onToggle={onToggle}>
          <Identity team={team} />
        </Section>
        {hasPools && (
          <Section Icon={ColorsIcon} picture={logo} title="Icon and Brand Color Settings" onToggle={onToggle}>
            <IconAndColors team={team} />
          </Section>
        )}
        <Section Icon={DefaultsIcon} title="Default Goals, Programs and Modules" onToggle={onToggle}>
          <MemberDefaults team={team} />
        </Section>
        {(isStaff(coach) || (hasRole(coach, 'COACHADMIN') && team.partnerProgram)) && (
          <Section Icon={BotIcon} title="Chatbot Settings" onToggle={onToggle}>
            <BotSettings team={team} />
          </Section>
        )}
        <Section Icon={RemindersIcon} title="New User Reminder Settings" onToggle={onToggle}>
          <MemberReminders />
        </Section>
        <Section Icon={OrganisationIcon} title="Organization, Team and Coach-Code" onToggle={onToggle}>
          <TeamOrganisation team={team} />
        </Section>
        {hasOptional && (
          <Button
            variant="outlined"
            onClick={() => setShowsOptional(!showsOptional)}
            sx={{ justifySelf: 'end' }}
          >
            {showsOptional ? 'Hide' : 'Show'} Optional Settings
          </Button>
        )}
        {hasOptional && showsOptional && (
          <>
            {hasPools && (
              <Section Icon={AccessIcon} title="Coachee Access Settings" onToggle={onToggle}>
                <MemberAccess team={team} />
              </Section>
            )}
            {isManager(coach) && (
              <Section Icon={OwnersIcon} title="Show/Add Team Owners" onToggle={onToggle}>
                <Owners team={team} mayChange={changesOwners} onChanged={onClose} />
              </Section>
            )}
            {!team.partnerProgram && (
              <Section Icon={RemoveIcon} title="Remove and Delete Group" onToggle={onToggle}>
                <RemoveTeam team={team} mayChange={changesOwners} onChanged={onClose} />
              </Section>
            )}
          </>
        )}
      </Box>
    </AdvancedContext>
  );
}
