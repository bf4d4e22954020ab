/*
 * Turns the person's recent acts and the state of the day's sessions into a list of challenges and
 * shows how many are solved. A live query delivers the acts, `sessionStatus` the timing, and
 * `dailyChallenges` joins both into entries that carry their own texts, route and `isDone`. The
 * card itself only counts and draws them, so the rules for when a task is done belong to
 * `dailyChallenges`. Open tiles lead to their route, finished ones just report.
 */
import DoneIcon from '@mui/icons-material/CheckCircleRounded';
import AlertsIcon from '@mui/icons-material/NotificationsActiveRounded';
import Box from '@mui/material/Box';
import Button from '@mui/material/Button';
import { useTheme } from '@mui/material/styles';
import Typography from '@mui/material/Typography';
import { Link, useNavigate } from 'react-router';
import { query, where } from '@/core/data/gateway/database';
import { useGateway } from '@/core/data/gateway/GatewayContext';
import { useQuery } from '@/core/data/live/useQuery';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import { useNow } from '@/core/platform/useNow';
import { ROUTES } from '@/core/routes';
import { PAGE_ICONS } from '@/core/widgets/page/pageIcons';
import { ImageTile } from '@/core/widgets/tiles/ImageTile';
import { sessionStatus } from '@/features/diary/sessionStatus';
import { HomeCard } from '@/features/frames/HomeCard';
import { isNewcomer } from '../homeCards';
import { TileGrid } from '../TileGrid';
import { type Challenge, dailyChallenges, earliestAct } from './challenges';
import { useBot } from './useBot';

/** The day as up to four small tasks. */
export function DailyChallengesCard() {
  const gateway = useGateway();
  const user = useSessionUser();
  const time = useNow();
  // Loads the person's own acts from the earliest moment that can still count for the day.
  // Equality on one field with a range on another needs a composite index in Firestore, so a
  // change of these fields calls for a matching index.
  const { data: acts } = useQuery(
    query(
      gateway.insightsEngagement(),
      where('userId', '==', user.uid),
      where('createdAt', '>=', earliestAct(time)),
    ),
  );
  // Used twice, for the challenges and for the words of `AllDone`, so both speak of the same part
  // of the day.
  const timing = sessionStatus(user);
  const challenges = dailyChallenges(user, timing, acts, time);
  const solved = challenges.filter(({ isDone }) => isDone).length;
  // Compared with the length of the list, not with a fixed four, because the day may have fewer
  // challenges. An empty list would count as all done, as 0 equals 0.
  const isAllDone = solved === challenges.length;

  // The praise takes precedence over the newcomer's hint, so the two never stand together. Tiles
  // are keyed by `type`, which requires that a type occurs at most once in the list.
  return (
    <HomeCard title="Daily Challenges" help="mission" footer="Self-improvement tasks • Gain XP">
      {isAllDone && <AllDone isMorning={timing.primingInTimeRange} />}
      {!isAllDone && isNewcomer(user) && (
        <Typography variant="body2" color="info" align="center">
          Self-improvement missions • Soft-skill practice
        </Typography>
      )}
      <Typography>
        <b>
          {solved} / {challenges.length}
        </b>{' '}
        challenges completed.
      </Typography>
      <TileGrid>
        {challenges.map((challenge) => (
          <ChallengeTile key={challenge.type} {...challenge} />
        ))}
      </TileGrid>
    </HomeCard>
  );
}

/**
 * In the morning's time range the praise covers only the morning and points to the evening;
 * outside it, the whole day counts as finished. The button hands `showNotifications` to the
 * profile page as router state, which leaves the address itself unchanged.
 */
function AllDone({ isMorning }: { isMorning: boolean }) {
  return (
    <Box sx={{ display: 'flex', alignItems: 'center', justifyContent: 'space-between', gap: 2 }}>
      <Typography color="success">
        {isMorning
          ? 'You finished all morning mindset challenges.'
          : 'You finished all challenges for today.'}
        <br />
        <b>{isMorning ? 'We will continue tonight!' : 'We will continue tomorrow!'}</b>
      </Typography>
      <Button
        component={Link}
        to={ROUTES.PROFILE}
        state={{ showNotifications: true }}
        endIcon={<AlertsIcon />}
        sx={{ flex: 'none' }}
      >
        Alerts
      </Button>
    </Box>
  );
}

/**
 * Takes a challenge's fields as props, spread by the card, so a field renamed in `Challenge` has
 * to change here too.
 */
function ChallengeTile({ type, title, openText, doneText, action, route, isDone }: Challenge) {
  const navigate = useNavigate();
  const { palette } = useTheme();
  // The whole table is built on each render and then indexed. That way `useBot` runs for every
  // type, as the rules of hooks demand; calling it for chats alone would break them once a tile's
  // type changed.
  const Icon = {
    chat: useBot().Icon,
    content: PAGE_ICONS.Modules,
    followUp: PAGE_ICONS.Goals,
    social: PAGE_ICONS.Discuss,
  }[type];

  // A finished tile gets neither `onClick` nor `clickText`, so a solved task cannot be started
  // again from here. The open one stays on white with the icon of its type.
  return isDone ? (
    <ImageTile
      title={title}
      subtitle={doneText}
      avatarImage={<DoneIcon sx={{ p: 1.5, color: 'white' }} />}
      backgroundColor={palette.themeAlertGreen}
    />
  ) : (
    <ImageTile
      title={title}
      subtitle={openText}
      avatarImage={<Icon sx={{ p: 1.5, color: 'accentText' }} />}
      backgroundColor="white"
      clickText={action}
      onClick={() => navigate(route)}
    />
  );
}
