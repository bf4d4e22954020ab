/*
 * Shows the vision on the home screen with up to three goals below it and a button that opens the
 * full journey. Goals come from useGoals, are sorted by sortJourney, and feed both the preview
 * here and the lists in JourneyDialog. Both draw their cards through the same cardsOf, so a goal
 * opened in either place lands in the one goal dialog kept here. Vision holds its own change
 * dialog and shares no state with the goals.
 */
import JourneyIcon from '@mui/icons-material/RouteRounded';
import FollowedUpIcon from '@mui/icons-material/TaskAltRounded';
import Box from '@mui/material/Box';
import Button from '@mui/material/Button';
import ButtonBase from '@mui/material/ButtonBase';
import { alpha, type Theme } from '@mui/material/styles';
import Typography from '@mui/material/Typography';
import { useState } from 'react';
import { Link } from 'react-router';
import { lookupValueField } from '@/core/data/catalogue/lookups';
import { useCatalogue } from '@/core/data/catalogue/useCatalogue';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import { cssUrl, isAddress } from '@/core/data/storedText';
import { now } from '@/core/platform/clock';
import { ROUTES } from '@/core/routes';
import { lazyDialog } from '@/core/widgets/dialogs/lazyDialog';
import { settinggoal } from '@/core/widgets/media';
import { LoadFailure } from '@/core/widgets/status/LoadFailure';
import { shorten } from '@/core/widgets/text/shorten';
import { ActionCaption } from '@/core/widgets/tiles/ActionCaption';
import { HomeCard } from '@/features/frames/HomeCard';
import { SwipeCard } from '@/features/goals/card/SwipeCard';
import { useGoalDialog } from '@/features/goals/dialog/useGoalDialog';
import type { Goal } from '@/features/goals/Goal';
import { useGoals } from '@/features/goals/list/useGoals';
import { ReminderButton } from '@/features/goals/reminder/ReminderButton';
import { useVisionDialog } from '@/features/plan/vision/useVisionDialog';
import { sortJourney } from './sortJourney';

/**
 * The dialog's code is imported on its own, apart from the home screen's.
 */
const JourneyDialog = lazyDialog(() => import('./JourneyDialog'), 'JourneyDialog');

const LONGEST = 80;
/**
 * How many goals are asked for, finished ones included.
 */
const HISTORY = 20;
/**
 * The budget for sortJourney. Victories do not count towards it: if the newest eight goals hold
 * two victories and six open ones, sorting stops there and the remaining twelve are passed over.
 */
const OPEN_GOALS = 6;

/** The person's vision on the home screen, with a few goals and the way to the whole journey. */
export function VisionJourneyCard({ title = 'Vision and Journey' }: { title?: string }) {
  const [showsJourney, setShowsJourney] = useState(false);
  // Has to come before useGoals, which is told whether a goal is open.
  const details = useGoalDialog();
  const { delivery, current, status, retry } = useGoals({ size: HISTORY, isHeld: details.isOpen });
  // Sorted anew on each drawing with the present time, since whether a goal counts as followed up
  // depends on the clock.
  const journey = sortJourney(delivery.goals, OPEN_GOALS, now());

  // The sorted lists decide which goals appear and in what order, but each card gets the goal that
  // current returns for its id. Where that is null or undefined, the empty array makes flatMap
  // drop the card.
  const cardsOf = (goals: Goal[], showTips: boolean) =>
    goals
      .flatMap(({ id }) => current(id) ?? [])
      .map((goal) => <SwipeCard key={goal.id} goal={goal} onOpen={() => details.open(goal, { showTips })} />);

  // The button's icon turns into a tick once no open goal waits to be followed up. The preview may
  // be empty although goals exist, because sortJourney leaves out pressing goals that still wait;
  // the reminder and the link to all goals then disappear with it.
  return (
    <HomeCard title={title}>
      <Vision />
      <Button
        endIcon={journey.isFollowedUp ? <FollowedUpIcon /> : <JourneyIcon />}
        onClick={() => setShowsJourney(true)}
        sx={{ justifySelf: 'center' }}
      >
        Show&nbsp;Journey&nbsp;
      </Button>
      <Typography variant="body2" color="info" align="center">
        North-star goal • Journal • Goal-Tracking
      </Typography>
      {status === 'failed' && <LoadFailure what="Your goals" inline onRetry={retry} />}
      {journey.preview.length > 0 && (
        <>
          {cardsOf(journey.preview, true)}
          <Box sx={{ display: 'flex', flexWrap: 'wrap', justifyContent: 'space-between' }}>
            <ReminderButton />
            <Button
              variant="outlined"
              component={Link}
              to={ROUTES.JOURNAL}
              sx={{ paddingInline: 1, color: 'accentText' }}
            >
              See All &gt;
            </Button>
          </Box>
        </>
      )}
      <JourneyDialog
        open={showsJourney}
        title={title}
        journey={{ data: journey, status, retry }}
        cardsOf={cardsOf}
        onClose={() => setShowsJourney(false)}
      />
      {details.dialog}
    </HomeCard>
  );
}

/**
 * The vision tile and its dialog. The tile is a button only if useVisionDialog gives a change
 * handler; otherwise it is a div without the caption.
 */
function Vision() {
  const { achievementGoal = '', achievementSelf, currentCategory } = useSessionUser();
  const programPicture = lookupValueField(useCatalogue().leadershipCategories, currentCategory, 'url');
  const { change, dialog } = useVisionDialog();
  // Both conditions are needed: an icon of the person's own and a catalogue value that is an
  // address. Otherwise the picture stays undefined and tile paints the gradient.
  const picture = achievementSelf?.icon && isAddress(programPicture) ? programPicture : undefined;

  return (
    <>
      <Box component={change ? ButtonBase : 'div'} onClick={change} sx={(theme) => tile(theme, picture)}>
        <img src={achievementSelf?.icon || settinggoal} alt="" width={56} height={56} />
        <Typography component="span" variant="h3" sx={{ fontSize: '1.2rem' }}>
          {shorten(achievementGoal, LONGEST)}
        </Typography>{' '}
        {change && <ActionCaption sx={corner}>Change</ActionCaption>}
      </Box>
      {dialog}
    </>
  );
}

function tile({ palette, borderRadius }: Theme, picture?: string) {
  // The page's ground is laid over the picture, so that the words can be read on any picture.
  const edge = alpha(palette.backPrimary, 0.8);
  // The words stand in the middle, so a picture is covered more densely there: 0.94 against 0.8 at
  // the edges. Without a picture both are 0.8.
  const middle = picture ? alpha(palette.backPrimary, 0.94) : edge;
  // The two positions hold the middle colour steady from 30% to 70%; the fades lie outside that
  // span.
  const veil = `linear-gradient(to right, ${edge}, ${middle} 30% 70%, ${edge})`;
  const behind = picture
    ? `${cssUrl(picture)} center / cover`
    : `linear-gradient(110deg, ${palette.themeGold}, ${palette.secondary.light})`;
  // The veil is listed first because the first background layer is painted on top. The padding for
  // 'button&' applies only when the tile is a button, the one case with a caption. At a root text
  // size of 16px the right side gets 48 + 48 = 96px, and at 24px it gets 72 + 48 = 120px.
  return {
    position: 'relative',
    display: 'flex',
    alignItems: 'center',
    justifyContent: 'start',
    gap: 2,
    minHeight: 104,
    padding: '20px 16px',
    // Room for the caption in its corner, which grows with the person's text size.
    'button&': { padding: { xs: 'calc(1.125rem + 20px) 16px 20px', sm: '24px calc(3rem + 48px) 24px 16px' } },
    borderRadius: `${borderRadius}px`,
    textAlign: 'left',
    color: palette.pageText,
    background: `${veil}, ${behind}`,
    '& img': { flex: 'none', objectFit: 'contain' },
  } as const;
}

/**
 * Measured from the tile, which is relative so that the caption stays in its corner.
 */
const corner = { position: 'absolute', top: 10, right: 10 } as const;
