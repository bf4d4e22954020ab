/*
 * Lists the owners of a team and lets a coach add or remove owners, leave the team, or delete it.
 * Owners and RemoveTeam both end in LeaveButton, whose `deactivates` flag decides between leaving
 * and switching the code off. People are looked up among the coaches of the team's organisation,
 * so an owner from outside it has no name here. Each deed runs through deedHandler, which gets
 * onChanged as its onStored callback.
 */
import Box from '@mui/material/Box';
import Button from '@mui/material/Button';
import Divider from '@mui/material/Divider';
import Typography from '@mui/material/Typography';
import type { ReactNode } from 'react';
import { useGateway } from '@/core/data/gateway/GatewayContext';
import type { Person } from '@/core/data/records/user';
import { isCoach } from '@/core/data/session/roles';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import { displayName } from '@/core/data/user/names';
import { addOwner, deactivateTeam, removeOwner } from '@/core/data/user/owners';
import { AskingButton } from '@/core/widgets/dialogs/AskingButton';
import { Loaded } from '@/core/widgets/status/Loaded';
import { useClients } from '../clients/useClients';
import { deedHandler } from '../deedHandler';
import { ROW } from '../layout';
import { organisationName, type Team } from '../teams/coachTeams';
import { editorsLeft, ownerLoss } from '../teams/panelTexts';
import { useCoachTeams } from '../teams/useCoachTeams';
import { Help, Strong } from '../texts';

/**
 * mayChange just hides the buttons; the lists stay readable without it.
 */
interface Props {
  team: Team;
  mayChange: boolean;
  onChanged?(): void;
}

/** The other coaches in the team's organisation, live. */
function useFellowCoaches(team: Team) {
  // The organisation is found by its name, and find gives undefined if none matches, which is then
  // passed on to useClients. The result keeps the live status and replaces just the data: coaches
  // only, without the signed-in one, who gets lines of his own.
  const { uid } = useSessionUser();
  const { organisations } = useCoachTeams().data;
  const members = useClients(organisations.find(({ name }) => name === organisationName(team)));
  return { ...members, data: members.data.filter((member) => isCoach(member) && member.uid !== uid) };
}

export function Owners(props: Props) {
  const { team, mayChange, onChanged: onStored } = props;
  const gateway = useGateway();
  const coach = useSessionUser();
  const fellows = useFellowCoaches(team);
  const coaches = fellows.data;
  const { owner: owners = [] } = team;

  // One of three lines: the coach himself, a fellow coach with a remove button, or a stranger. The
  // coach is tested first, because useFellowCoaches leaves him out and he would otherwise be
  // listed as a stranger.
  function ownerLine(uid: string) {
    if (uid === coach.uid) {
      // A sole owner who leaves an ordinary team deletes it. A brand is never deactivated from
      // this list, even by its last owner.
      const isLast = owners.length === 1 && !team.partnerProgram;
      return <Line key={uid} text="- Myself" action={<LeaveButton {...props} deactivates={isLast} />} />;
    }
    const owner = coaches.find((one) => one.uid === uid);
    // removeOwner takes the whole person and not just the uid, so no button is offered for an
    // owner whose record is not at hand.
    if (!owner) return <Line key={uid} text="- Other user (no access / not within shared group)" />;

    const remove = deedHandler(() => removeOwner(gateway, coach, team.id, owner), { onStored });
    const button = (
      <AskingButton
        size="small"
        color="error"
        question="Really remove this owner?"
        warning={ownerLoss(team.id)}
        onAgree={remove}
      >
        Remove Person as Owner
      </AskingButton>
    );
    return <Line key={uid} text={nameOf(owner)} action={mayChange && button} />;
  }

  function candidateLine(candidate: Person) {
    const button = (
      <Button
        size="small"
        onClick={deedHandler(() => addOwner(gateway, team.id, candidate.uid), { onStored })}
      >
        Add
      </Button>
    );
    return <Line key={candidate.uid} text={nameOf(candidate)} action={mayChange && button} />;
  }

  // Owners are left out of the candidates, so nobody stands in both lists.
  return (
    <Loaded inline live={fellows} what="The coaches">
      <Strong>Existing Team Owners:</Strong>
      {owners.map(ownerLine)}
      <Divider />
      <Strong>Add New Team Owners (Coaches within group):</Strong>
      {coaches.filter(({ uid }) => !owners.includes(uid)).map(candidateLine)}
      <Divider />
      <Help>New coaches or group owners need to be registered as coach in another group first!</Help>
    </Loaded>
  );
}

export function RemoveTeam(props: Props) {
  const { uid } = useSessionUser();
  const { id, owner: owners = [] } = props.team;
  // Decides what the button does: for kim the owners ['kim'] mean deleting the group, and ['kim',
  // 'ana'] mean that she just leaves it.
  const hasNoOthers = owners.every((owner) => owner === uid);

  return (
    <>
      <Help>
        {hasNoOthers && owners.length > 0
          ? 'By removing this group, the code will be deactivated, and the connected users will lose the access to the dedicated content with this code.'
          : 'You can remove yourself from this list. However, there are still other owners of this group active.'}
      </Help>
      <Line
        text={
          <>
            Remove group: <b>{id}</b>
          </>
        }
        action={<LeaveButton {...props} deactivates={hasNoOthers} />}
      />
    </>
  );
}

/**
 * The wording and the deed both hang on `deactivates`, so the question asked matches what onAgree
 * does. The hooks run before mayChange is looked at, as they may not depend on a condition.
 */
function LeaveButton({ team, mayChange, onChanged, deactivates }: Props & { deactivates: boolean }) {
  const gateway = useGateway();
  const coach = useSessionUser();
  const fellows = useFellowCoaches(team);
  // Undefined when the team has no owner field, which then reads like having no others.
  const hasOthers = team.owner?.some((uid) => uid !== coach.uid);
  const wayBack = hasOthers ? ', until another owner adds you again' : '. No other owner could add you again';
  const loss = `You lose ${team.id} with its members${wayBack}.`;
  const leave = () =>
    deactivates ? deactivateTeam(gateway, coach, team.id) : removeOwner(gateway, coach, team.id, coach);

  // For a brand the warning adds editorsLeft, which is worked out from the fellow coaches. The
  // button therefore shows as loading until they have arrived, or the warning could rest on an
  // incomplete list.
  return (
    mayChange && (
      <AskingButton
        size="small"
        color="error"
        {...(deactivates
          ? {
              question: 'Really delete the group?',
              warning: `The code ${team.id} stops working, and its members lose the content that came with it.`,
            }
          : {
              question: 'Really leave the group?',
              warning: team.partnerProgram ? `${loss} ${editorsLeft(team.id, coach, fellows.data)}` : loss,
            })}
        loading={fellows.status === 'loading'}
        onAgree={deedHandler(leave, { onStored: onChanged })}
      >
        {deactivates ? 'Delete group and code' : 'Remove myself as owner'}
      </AskingButton>
    )
  );
}

const nameOf = ({ username, email }: Person) => (
  <>
    - <b>{displayName(username)}</b> {email}
  </>
);

/**
 * Without mayChange the action is `false`, which React renders as nothing, so the text stands
 * alone.
 */
const Line = ({ text, action }: { text: ReactNode; action?: ReactNode }) => (
  <Box sx={{ ...ROW, justifyContent: 'space-between' }}>
    <Typography>{text}</Typography>
    {action}
  </Box>
);
