/*
 * Gathers everything a coach can change about one client in folding sections: teams, ranking,
 * avatar, removal, roles and password. It draws from the `user` it is given, so new values appear
 * once the host passes a fresh record. Editor cards and the picture upload write through the
 * surrounding EditedRecord, while the other sections write through the gateway. Which sections
 * appear depends on the coach's roles and on whether the account is the coach's own.
 */
import AvatarIcon from '@mui/icons-material/AccountBox';
import RolesIcon from '@mui/icons-material/Badge';
import TeamsIcon from '@mui/icons-material/Groups';
import RankingIcon from '@mui/icons-material/Leaderboard';
import PasswordIcon from '@mui/icons-material/LockReset';
import RemoveIcon from '@mui/icons-material/PersonRemove';
import Box from '@mui/material/Box';
import Button from '@mui/material/Button';
import Typography from '@mui/material/Typography';
import { doPasswordReset } from '@/core/data/gateway/accounts';
import { useGateway } from '@/core/data/gateway/GatewayContext';
import type { Person, UserRecord } from '@/core/data/records/user';
import { isAdmin, isCoach } from '@/core/data/session/roles';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import { useSave } from '@/core/data/useSave';
import { oncePerTap } from '@/core/widgets/oncePerTap';
import { SaveStatus } from '@/core/widgets/status/SaveStatus';
import { EditedRecord } from '@/features/editors/EditedRecord';
import { EditorCards } from '@/features/editors/EditorCards';
import { ImageUploadSetting } from '@/features/editors/pictures/ImageUploadSetting';
import { isAnonymous } from '@/features/support/teams/clientName';
import { ClientHeading } from '../clients/ClientHeading';
import { COLUMN } from '../layout';
import { type PictureChoice, PictureChoices } from '../PictureChoices';
import { Section } from '../Section';
import { ANY_USER, codesOf } from '../teams/coachTeams';
import { COMPETITION_CARD } from '../teams/teamCards';
import { useCoachTeams } from '../teams/useCoachTeams';
import { Fact, Warning } from '../texts';
import { AssignedTeams } from './AssignedTeams';
import { RemoveClient } from './RemoveClient';
import { UserRoles } from './UserRoles';

/** A client's teams, picture, roles and account. The host follows the record, and gives the frame. */
export function ClientAccountDialog({ user, onClose }: { user: Person; onClose(): void }) {
  const coach = useSessionUser();
  // One read serves four sections: the teams for assignment and roles, their codes for the
  // removal, and the competition ids for the ranking.
  const { teams, competitionIds } = useCoachTeams().data;
  // On their own account coaches see no teams, removal or roles, so they cannot take away their
  // own access here. Ranking, avatar and password remain.
  const isOwn = user.uid === coach.uid;

  // The record and its place in the database are set once here; the ranking card and the upload
  // below only name their field. The UID is shown to admins only, and the roles need an admin or a
  // coach.
  return (
    <EditedRecord<UserRecord> content={user} dbUpdateLink={useGateway().user(user.uid)}>
      <Box sx={COLUMN}>
        <ClientHeading user={user}>{isAdmin(coach) && <Fact label="UID:">{user.uid}</Fact>}</ClientHeading>
        {!isOwn && (
          <Section Icon={TeamsIcon} title="Assigned Teams:">
            <AssignedTeams user={user} teams={teams} />
          </Section>
        )}
        <Section Icon={RankingIcon} title="Team Ranking:">
          <EditorCards<UserRecord>
            cards={[{ ...COMPETITION_CARD, selectOptions: [ANY_USER, ...competitionIds] }]}
          />
        </Section>
        <Section Icon={AvatarIcon} title="Avatar Icon">
          <Avatar user={user} />
        </Section>
        {!isOwn && (
          <Section Icon={RemoveIcon} title="Remove User from Teams">
            <RemoveClient user={user} ownCodes={codesOf(teams)} onRemoved={onClose} />
          </Section>
        )}
        {!isOwn && (isAdmin(coach) || isCoach(coach)) && (
          <Section Icon={RolesIcon} title="User Roles">
            <UserRoles user={user} teams={teams} />
          </Section>
        )}
        <Section Icon={PasswordIcon} title="Recover Password">
          <PasswordReset user={user} />
        </Section>
      </Box>
    </EditedRecord>
  );
}

/**
 * Two ways to set the same `programLogo`: pick a picture that is already known, or upload a new
 * one into the user's own image folder.
 */
function Avatar({ user }: { user: Person }) {
  const gateway = useGateway();
  // "Parent Avatar" is the picture of the signed-in coach.
  const choices: PictureChoice[] = [
    ['Current', user.programLogo ?? ''],
    ['Parent Avatar', useSessionUser().programLogo ?? ''],
  ];

  // Entries without an address are filtered out, since an empty one would repeat the app's own
  // picture that PictureChoices adds itself. For a client without a picture and a coach with one,
  // that leaves the app's own and "Parent Avatar".
  return (
    <>
      <Typography>Add or change avatar icon for user:</Typography>
      <PictureChoices
        label="Avatar"
        reference={gateway.user(user.uid)}
        current={user.programLogo}
        choices={choices.filter(([, address]) => address)}
      />
      <ImageUploadSetting<UserRecord>
        title="Upload New Avatar Icon for User (400x400px: png, gif, jpg)"
        params={['programLogo']}
        uploadDatabase={gateway.storageImages(`users/${user.uid}`)}
        noLabel
        previewImageSize
      />
    </>
  );
}

/**
 * Sends the reset mail to the client, not to the coach, and reports how it went.
 */
function PasswordReset({ user }: { user: Person }) {
  const gateway = useGateway();
  // One save state drives both the button's loading sign and the status line below.
  const { state, busy, save } = useSave();
  const { email = '' } = user;
  // Only the texts use this. An anonymous client's address stays hidden from the coach, while the
  // mail still goes to the real one.
  const shownAddress = isAnonymous(user) ? 'Anonymous' : email;

  // A user who turned emails off gets no button at all, so no reset mail can be sent from here.
  return (
    <>
      <Typography>Send password reset email</Typography>
      {user.emailNotifications === 'never' ? (
        <Warning>User has unsubscribed from emails before!</Warning>
      ) : (
        <Button loading={busy} onClick={oncePerTap(() => save(() => doPasswordReset(gateway, email)))}>
          Send email
        </Button>
      )}
      <SaveStatus
        state={state}
        savedText={`Password reset email sent to: ${shownAddress}`}
        failedText={`Failed to send email to: ${shownAddress}`}
      />
    </>
  );
}
