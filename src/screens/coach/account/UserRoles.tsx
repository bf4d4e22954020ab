/*
 * Lets the signed-in coach change what kind of account a user has. The first component sorts the
 * cases: a coach's account goes to the second component or gets a warning, an anonymous one is
 * closed to whoever does not manage, and anybody else gets one row for each access role. The
 * buttons hand the user prop to the writes in accountWrites, so the screen shows a new role once
 * the parent passes a changed record.
 */
import Box from '@mui/material/Box';
import Button from '@mui/material/Button';
import Divider from '@mui/material/Divider';
import Typography from '@mui/material/Typography';
import { useGateway } from '@/core/data/gateway/GatewayContext';
import type { Person, UserRecord } from '@/core/data/records/user';
import { hasRole, isAdmin } from '@/core/data/session/roles';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import { AskingButton } from '@/core/widgets/dialogs/AskingButton';
import { MultiSelectSettingEditor } from '@/features/editors/choices/MultiSelectSettingEditor';
import { isAnonymous } from '@/features/support/teams/clientName';
import { deedHandler } from '../deedHandler';
import { codesOf, isManager, type Team } from '../teams/coachTeams';
import { Help, Strong, Warning } from '../texts';
import { addRole, creatorPools, demoteCoach, setAccessRole } from './accountWrites';

interface Props {
  user: Person;
  /** The signed-in coach's. */
  teams: Team[];
}

// biome-ignore format: one role a line
const ACCESS_ROLES = [
  ['OBSERVE', 'Gives the user the right to change personal settings.', 'Coachee - access to settings', 'Currently: Coachee with access to settings'],
  ['default', 'User is independent, but some dialogue info is available anonymously.', 'Anonymous User'],
  ['COACHEE', 'Only the coach can change personal settings of the user.', 'Coachee - without change rights'],
] as const;

export function UserRoles({ user, teams }: Props) {
  const gateway = useGateway();
  // Decides three things below: whether a coach's account can be edited, whether an anonymous one
  // can, and whether the promotion button appears.
  const manages = isManager(useSessionUser());

  // Comes before the access roles, so a coach's account is not offered OBSERVE, default or COACHEE
  // here. The way back to a plain user is demoteCoach.
  if (hasRole(user, 'REMOTECOACH')) {
    return manages ? (
      <CoachRoles user={user} teams={teams} />
    ) : (
      <Warning>This is a coach/consultant account. You can only modify the assigned teams.</Warning>
    );
  }
  if (isAnonymous(user) && !manages) return <Warning>You cannot change an anonymous user setting.</Warning>;

  // The role the user holds is a text, the others are buttons. Only OBSERVE has its own wording
  // for the held state, the others fall back to the button's name. setAccessRole swaps the three
  // for one another and keeps the rest: ['COACHEE', 'TEAM'] becomes ['TEAM', 'OBSERVE'].
  return (
    <>
      {ACCESS_ROLES.map(([role, description, name, whenHeld = name]) => (
        <Box
          key={role}
          sx={{ display: 'grid', gridTemplateColumns: '1fr 1fr', alignItems: 'center', gap: 2 }}
        >
          <Typography variant="body2">{description}</Typography>
          {hasRole(user, role) ? (
            <Strong>{whenHeld}</Strong>
          ) : (
            <Button size="small" onClick={deedHandler(() => setAccessRole(gateway, user, role))}>
              {name}
            </Button>
          )}
        </Box>
      ))}
      {manages && (
        <>
          <Divider />
          <Button color="success" onClick={deedHandler(() => addRole(gateway, user, 'REMOTECOACH'))}>
            Make user a Coach/Consultant!
          </Button>
        </>
      )}
    </>
  );
}

function CoachRoles({ user, teams }: Props) {
  const gateway = useGateway();
  const writer = useSessionUser();
  const isCreator = hasRole(user, 'COACHADMIN');
  // The brands on offer come from both program codes and the client's programs without the public
  // editions. Unless the writer is an ADMIN, only brands among her partner teams remain:
  // candidates #A and #B with #A as her brand give ['#A'].
  const pools = creatorPools(writer, user, codesOf(teams.filter(({ partnerProgram }) => partnerProgram)));

  // The pools can name a brand twice, as client and writer may share a program code. The hint
  // therefore counts distinct ones: ['#A', '#A'] is one brand and needs no hint.
  return (
    <>
      <Divider />
      <AskingButton
        color="error"
        question="Really demote this coach?"
        warning="The coach loses your teams with their members, and the right to edit your brands."
        onAgree={deedHandler(() => demoteCoach(gateway, writer, user))}
      >
        Demote Coach {isCreator && '& ADMIN '}account!
      </AskingButton>
      <Help>Please check the assigned teams (above) for this user!</Help>
      {isAdmin(writer) && !isCreator && (
        <Button color="success" onClick={deedHandler(() => addRole(gateway, user, 'COACHADMIN'))}>
          Make ADMIN/Creator!
        </Button>
      )}
      {isCreator && (
        <MultiSelectSettingEditor<UserRecord>
          title="Creator & Admin Access for Programs:"
          params={['adminPrograms']}
          labels={['Admin Programs']}
          selectOptions={pools}
          access={pools.length > 0}
          dialogEnd={!isAdmin(writer) && new Set(pools).size > 1 && <Help>Add one brand at a time.</Help>}
        />
      )}
    </>
  );
}
