/*
 * Puts together what a coach sees of one client: identity, results, contents to review,
 * statistics, activity, goals and current plan. Most of it is read from the `user` record that is
 * passed in; the statistics are loaded here by uid and have a loading state of their own, so the
 * rest need not wait for them. The card opens no dialog itself: its buttons hand a dialog's name
 * and the client to `onOpen`. `Identity` and `CurrentPlan` only draw and write nothing.
 */
import MailIcon from '@mui/icons-material/Email';
import GoalsIcon from '@mui/icons-material/Flag';
import NudgesIcon from '@mui/icons-material/Notifications';
import PlanIcon from '@mui/icons-material/Route';
import SettingsIcon from '@mui/icons-material/Settings';
import Box from '@mui/material/Box';
import Button from '@mui/material/Button';
import Divider from '@mui/material/Divider';
import IconButton from '@mui/material/IconButton';
import Typography from '@mui/material/Typography';
import { Fragment } from 'react';
import { useCatalogue } from '@/core/data/catalogue/useCatalogue';
import type { Person } from '@/core/data/records/user';
import { hasRole, isCoach, isTeamMember } from '@/core/data/session/roles';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import { now } from '@/core/platform/clock';
import { openExternal } from '@/core/platform/openExternal';
import { Contained } from '@/core/widgets/status/Contained';
import { Loaded } from '@/core/widgets/status/Loaded';
import { ItemAvatarChip } from '@/core/widgets/tiles/ItemAvatarChip';
import { EngagementProgressOverview } from '@/features/plan/engagement/EngagementProgressOverview';
import { clientName, fullName, isAnonymous } from '@/features/support/teams/clientName';
import { useInsight } from '@/features/xp/useInsight';
import { activityOf, dateOrBlank } from '../clients/activity';
import { CoachBanner, GoalFacts, LastEngagementTile, SessionFacts, StatusCard } from '../clients/ClientFacts';
import { ActivityIcon, ClientAvatar } from '../clients/marks';
import type { OpenClientDialog } from '../clients/useClientDialogs';
import { ROW } from '../layout';
import { isManager } from '../teams/coachTeams';
import { Fact, Heading, Help } from '../texts';
import { CardAction } from './CardAction';
import { ClientAssessments } from './ClientAssessments';
import { type Responses, ReviewableContents } from './ReviewableContents';

/**
 * `onOpen` is the `open` of `useClientDialogs`, or fits its type, so a button can only name a
 * dialog that exists there.
 */
interface Props {
  user: Person;
  responses: Responses;
  onOpen: OpenClientDialog;
}

/**
 * `as const` keeps the literal types that the button's props ask for. The buttons sit at the end
 * of their row, below the facts they belong to.
 */
const SECOND_BUTTON = {
  variant: 'outlined',
  color: 'secondary',
  size: 'small',
  sx: { justifySelf: 'end' },
} as const;

/** All that a coach reads about one client at a glance. */
export function ClientCard({ user, responses, onOpen }: Props) {
  // The name depends on who is looking: a manager sees the full name, other coaches what
  // `clientName` gives. It is worked out once, so that the card's label, the heading and the mail
  // button agree.
  const name = isManager(useSessionUser()) ? fullName(user) : clientName(user);
  const insight = useInsight(user.uid);
  // Returns a handler rather than opening at once: `opens('plan')` runs during the render, and the
  // function it gives back runs on the click.
  const opens = (dialog: Parameters<OpenClientDialog>[0]) => () => onOpen(dialog, user);

  // The uid as key mounts the whole card afresh for another client, so nothing opened or loaded
  // within it carries over. The assessments and the statistics are each wrapped in `Contained`,
  // apart from the rest of the card. A client without a last engagement is marked red directly,
  // and `activityOf` is not asked.
  return (
    <StatusCard key={user.uid} user={user} label={name}>
      <Identity user={user} name={name} />
      <Box sx={{ display: 'flex' }}>
        <CardAction Icon={PlanIcon} onClick={opens('plan')}>
          Plan
        </CardAction>
        <CardAction Icon={NudgesIcon} onClick={opens('reminders')}>
          Nudges
        </CardAction>
        <CardAction Icon={GoalsIcon} onClick={opens('followups')}>
          Goals
        </CardAction>
        <CardAction Icon={SettingsIcon} onClick={opens('settings')}>
          Settings
        </CardAction>
      </Box>
      <Divider />
      <Contained>
        <ClientAssessments user={user} />
      </Contained>
      <ReviewableContents user={user} responses={responses} />
      <Loaded inline live={insight} what="The statistics">
        <Contained>
          <EngagementProgressOverview user={user} insight={insight.data} isCoach />
        </Contained>
      </Loaded>
      <Divider />
      <Box sx={{ ...ROW, gap: 2 }}>
        <LastEngagementTile user={user} />
        {/* Stricter than the lists: it takes a second chat. */}
        <ActivityIcon user={user} activity={user.lastEngagement ? activityOf(user, now(), 2) : 'red'} />
        <div>
          <Fact label="Last Engagement:">{dateOrBlank(user.lastEngagement)}</Fact>
          <Fact label="AI Chats:">{user.dialogueCounter ?? 0}</Fact>
          <Fact label="Experience Points (XP):">{user.engagementCounter ?? 0}</Fact>
        </div>
      </Box>
      <SessionFacts user={user} />
      <Button {...SECOND_BUTTON} disabled={!isTeamMember(user)} onClick={opens('reminders')}>
        Nudges
      </Button>
      <Divider />
      <GoalFacts user={user} actionLabel="Current Call To Action:" />
      <Button {...SECOND_BUTTON} onClick={opens('followups')}>
        Coachee
      </Button>
      <Divider />
      <CurrentPlan user={user} />
      <Button {...SECOND_BUTTON} onClick={opens('plan')}>
        Plan
      </Button>
    </StatusCard>
  );
}

function Identity({ user, name }: { user: Person; name: string }) {
  // The default matters for the mail link: `encodeURIComponent` would turn a missing address into
  // the word "undefined". Encoding also changes the @ sign, which is why the first `%40` is turned
  // back.
  const { email = '', profile } = user;
  // Keeps what can be written as one word or number. Nested objects and lists are left out, and so
  // is null, whose `typeof` is 'object' too: `{ age: 40, tags: [], city: null }` leaves only the
  // age. False and 0 stay.
  const facts = Object.entries(profile ?? {}).filter(([, value]) => typeof value !== 'object');
  // Encoded, so that an address cannot bring further receivers or a text of its own.
  const writeMail = () => openExternal(`mailto:${encodeURIComponent(email).replace('%40', '@')}`);

  // An account without roles is shown as anonymous too, and then neither the address nor the mail
  // button is drawn. The banner looks for the admin role only within `isCoach`, so its second text
  // stands for every other coach.
  return (
    <>
      <Box sx={{ ...ROW, justifyContent: 'space-between', alignItems: 'start' }}>
        <ClientAvatar user={user} size={56} />
        <Fact label="Timezone:">{user.timezone}</Fact>
      </Box>
      <div>
        <Heading>{name}</Heading>
        {isAnonymous(user) || !user.roles ? (
          <Help>Anonymous account</Help>
        ) : (
          <Typography variant="body2">
            {email}{' '}
            <IconButton size="small" aria-label={`Write an email to ${name}`} onClick={writeMail}>
              <MailIcon fontSize="small" />
            </IconButton>
          </Typography>
        )}
        <Typography variant="body2">
          {facts.map(([key, value]) => (
            <Fragment key={key}>
              {key}:&nbsp;<b>{String(value)}</b> &nbsp;|&nbsp;
            </Fragment>
          ))}
        </Typography>
      </div>
      {isCoach(user) && (
        <CoachBanner user={user}>
          {hasRole(user, 'COACHADMIN') ? 'COACH ADMIN ACCOUNT' : 'COACH/CONSULTANT ACCOUNT'}
        </CoachBanner>
      )}
    </>
  );
}

function CurrentPlan({ user }: { user: Person }) {
  // Two dictionaries of the catalogue. A chip needs the one its item belongs to, since the user's
  // record holds only keys.
  const { leadershipCategories: programs, leadershipQualities: modules } = useCatalogue();
  // A fragment, so that the label and the value are two cells of the grid below. The `div` is
  // drawn even without an item: if it were left out, the next label would slip into the column of
  // the values.
  const line = (label: string, dict: typeof programs | typeof modules, item: string | undefined) => (
    <>
      <Help>{label}</Help>
      <div>{item && <ItemAvatarChip dict={dict} item={item} squareSize={20} />}</div>
    </>
  );

  // The first two lines show even when nothing is chosen, as a label with an empty value. The
  // second module has a line only when there is one. `minmax(0, 1fr)` lets the value column shrink
  // below the width of a long chip.
  return (
    <Box
      sx={{
        display: 'grid',
        gridTemplateColumns: 'auto minmax(0, 1fr)',
        alignItems: 'baseline',
        columnGap: 2,
      }}
    >
      {line('Current Program:', programs, user.currentCategory)}
      {line('Current 1st Module:', modules, user.currentLeadershipQuality)}
      {user.todaysLeadershipQuality && line('Current 2nd Module:', modules, user.todaysLeadershipQuality)}
    </Box>
  );
}
