/*
 * Shows an organisation's teams as blocks that open into a carousel of client cards. The chosen
 * organisation decides the clients, which are grouped by team code, and at most one code is active
 * at a time. Each block remembers its own card position, while the active code and the client
 * dialogs belong to the panel. A card's buttons open those dialogs through the `open` function
 * passed down to it.
 */
import PreviousIcon from '@mui/icons-material/ChevronLeft';
import NextIcon from '@mui/icons-material/ChevronRight';
import ChatsIcon from '@mui/icons-material/Forum';
import TeamIcon from '@mui/icons-material/Groups';
import RemindersIcon from '@mui/icons-material/Notifications';
import ModulesIcon from '@mui/icons-material/Route';
import Box from '@mui/material/Box';
import ButtonBase from '@mui/material/ButtonBase';
import Divider from '@mui/material/Divider';
import IconButton from '@mui/material/IconButton';
import Typography from '@mui/material/Typography';
import { useState } from 'react';
import { titleFor } from '@/core/data/catalogue/lookups';
import { useCatalogue } from '@/core/data/catalogue/useCatalogue';
import type { Person } from '@/core/data/records/user';
import { isCoach, isTeamMember } from '@/core/data/session/roles';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import { useIsMobile } from '@/core/platform/screen/isMobile';
import { Carousel } from '@/core/widgets/carousel/Carousel';
import { OnceInView } from '@/core/widgets/page/OnceInView';
import { Loaded } from '@/core/widgets/status/Loaded';
import { clientName } from '@/features/support/teams/clientName';
import { CoachBanner, GoalFacts, LastEngagementTile, SessionFacts, StatusCard } from '../clients/ClientFacts';
import { ClientHeading } from '../clients/ClientHeading';
import { clientsByTeam } from '../clients/clientLists';
import { type OpenClientDialog, useClientDialogs } from '../clients/useClientDialogs';
import { useClients } from '../clients/useClients';
import { COLUMN } from '../layout';
import { UNREADABLE } from '../plan/planOptions';
import { type CoachTeams, codesOf } from '../teams/coachTeams';
import { OrganisationChips } from '../teams/OrganisationChips';
import { useOrganisation } from '../teams/useOrganisation';
import { Fact, Heading, Help, Strong, Warning } from '../texts';
import { CardAction } from './CardAction';

/** The users panel on a phone: an organisation's teams, each a row of cards to swipe through. */
export function TeamInsights({ teams }: { teams: CoachTeams }) {
  const [organisation, chooseOrganisation] = useOrganisation(teams);
  const clients = useClients(organisation);
  // Grouped anew on each render from the live clients, so members joining or leaving a team show
  // up at once.
  const byTeam = clientsByTeam(clients.data, codesOf(organisation?.teams), useSessionUser());
  // Holding a single code is what closes one block when another opens. None is open at first, and
  // a code that the current organisation lacks opens nothing.
  const [active, setActive] = useState<string>();
  // `isOpen` turns off swiping in the carousels below while a dialog is up. The dialogs are drawn
  // once for the panel and not in each card.
  const { open, isOpen, dialog } = useClientDialogs(clients);

  return (
    <Box sx={COLUMN}>
      <Strong>Select an organization:</Strong>
      <OrganisationChips
        organisations={teams.organisations}
        chosen={organisation}
        onChoose={chooseOrganisation}
      />
      <Strong>Select a group:</Strong>
      <Heading>Team Insights:</Heading>
      <Loaded inline live={clients} what="The teams" loading="Loading teams!">
        {byTeam.size === 0 && (
          <Help>No users assigned yet in any team{organisation && ` of ${organisation.name}`}!</Help>
        )}
        {[...byTeam].map(([code, members]) => (
          <TeamBlock
            key={code}
            code={code}
            members={members}
            isActive={code === active}
            swipeable={!isOpen}
            onActivate={() => setActive(code)}
            onOpen={open}
          />
        ))}
      </Loaded>
      {dialog}
    </Box>
  );
}

interface BlockProps {
  code: string;
  members: Person[];
  isActive: boolean;
  swipeable: boolean;
  /**
   * Opens this block and never closes it: pressing the head of an open block leaves it open.
   */
  onActivate(): void;
  onOpen: OpenClientDialog;
}

/**
 * A long team code without spaces may break anywhere, so it cannot push the arrows out of the row.
 */
const BLOCK_HEAD = {
  flex: 1,
  justifyContent: 'start',
  gap: 1.5,
  paddingBlock: 1,
  textAlign: 'left',
  overflowWrap: 'anywhere',
};

function TeamBlock({ code, members, isActive, swipeable, onActivate, onOpen }: BlockProps) {
  // On a mobile screen the arrows are left out and swiping moves through the cards.
  const hasArrows = !useIsMobile();
  // Kept here and not in the carousel, which is unmounted when the block closes. Reopening the
  // block therefore returns to the same card.
  const [chosen, setStep] = useState(0);
  // The team may shrink while the panel is open. With the fifth card chosen (4) and three members
  // left, this gives 2, the last card. The chosen number itself stays, so the position comes back
  // if the members do.
  const step = Math.min(chosen, members.length - 1);

  // The arrows are there on a closed block too, so moving also opens it. Pressing next on a closed
  // block at its first card opens it at the second.
  function go(to: number) {
    onActivate();
    setStep(to);
  }

  // Previous is missing at the first card and next at the last, so `go` is not asked for a step
  // outside the list. With three members the steps run from 0 to 2, and a team of one has no
  // arrows. A member without a username gets a warning in place of a card, which keeps the number
  // of slides equal to the number of members.
  return (
    <div>
      <Box sx={{ display: 'flex', alignItems: 'center' }}>
        <ButtonBase aria-expanded={isActive} onClick={onActivate} sx={BLOCK_HEAD}>
          <TeamIcon />
          <span>
            <Typography component="span" sx={{ display: 'block', fontWeight: 700 }}>
              Client group: {code} ({members.length})
            </Typography>
            <Typography component="span" variant="body2" sx={{ color: 'accentText' }}>
              {!isActive && 'Click to show more'}
            </Typography>
          </span>
        </ButtonBase>
        {hasArrows && step > 0 && (
          <IconButton aria-label="previous" onClick={() => go(step - 1)}>
            <PreviousIcon />
          </IconButton>
        )}
        {hasArrows && step < members.length - 1 && (
          <IconButton aria-label="next" onClick={() => go(step + 1)}>
            <NextIcon />
          </IconButton>
        )}
      </Box>
      {isActive && (
        <Carousel
          label={`Clients of ${code}`}
          phoneWidth="80vw"
          desktopWidth="400px"
          index={step}
          onIndexChange={setStep}
          swipeable={swipeable}
          hideDots
        >
          {members.map((member) => (
            <OnceInView key={member.uid}>
              {member.username ? (
                <PhoneCard user={member} onOpen={onOpen} />
              ) : (
                <Warning>Failed to load client data</Warning>
              )}
            </OnceInView>
          ))}
        </Carousel>
      )}
    </div>
  );
}

function PhoneCard({ user, onOpen }: { user: Person; onOpen: OpenClientDialog }) {
  const { leadershipCategories: programs, leadershipQualities: modules } = useCatalogue();
  // Serves both lists of the catalogue. An unset value is returned as it is, without a lookup, so
  // the fact has a label and no title.
  const titleIn = (list: typeof programs | typeof modules, value: string | undefined) =>
    value && titleFor(list, value, UNREADABLE);

  // The two module facts look up different fields of the client in the same list. Reminders are
  // disabled for someone who is not a team member, while modules and chats can be opened for
  // anyone with a card. Each button passes the user along, because one set of dialogs serves all
  // cards.
  return (
    <StatusCard user={user} label={clientName(user)}>
      <Box sx={{ display: 'flex', gap: 1.5 }}>
        <LastEngagementTile user={user} />
        <ClientHeading user={user}>
          <Fact label="Timezone:">{user.timezone}</Fact>
        </ClientHeading>
      </Box>
      {isCoach(user) && <CoachBanner user={user}>COACH ACCOUNT</CoachBanner>}
      <Divider />
      <SessionFacts user={user} />
      <Divider />
      <GoalFacts user={user} actionLabel="Current Call to Action:" />
      <div>
        <Fact label="Program:">{titleIn(programs, user.currentCategory)}</Fact>
        <Fact label="Main Module:">{titleIn(modules, user.currentLeadershipQuality)}</Fact>
        <Fact label="Next 2nd Module:">{titleIn(modules, user.todaysLeadershipQuality)}</Fact>
      </div>
      <Divider />
      <Box sx={{ display: 'flex' }}>
        <CardAction Icon={ModulesIcon} onClick={() => onOpen('modules', user)}>
          Modules
        </CardAction>
        <CardAction Icon={RemindersIcon} disabled={!isTeamMember(user)} onClick={() => onOpen('goals', user)}>
          Reminders
        </CardAction>
        <CardAction Icon={ChatsIcon} onClick={() => onOpen('chats', user)}>
          Chats
        </CardAction>
      </Box>
    </StatusCard>
  );
}
