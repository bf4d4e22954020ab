/*
 * Shows four modules as progress rings, with a text that suits the viewer and a way to change the
 * plan. `mission` decides which modules appear and how full they are; the component adds the
 * catalogue and picks the wording. Tapping a ring reports its points through the alert that the
 * card owns. Below the rings, people other than a coach get either congratulations or a link to
 * their plan.
 */
import Box from '@mui/material/Box';
import Button from '@mui/material/Button';
import ButtonBase from '@mui/material/ButtonBase';
import { useTheme } from '@mui/material/styles';
import Typography from '@mui/material/Typography';
import { useLocation, useNavigate } from 'react-router';
import { useCatalogue } from '@/core/data/catalogue/useCatalogue';
import type { Engagements } from '@/core/data/records/insight';
import type { UserRecord } from '@/core/data/records/user';
import { isCoachee } from '@/core/data/session/roles';
import { ROUTES } from '@/core/routes';
import { wellDoneImage } from '@/core/widgets/media';
import { useAlert } from '@/core/widgets/status/useAlert';
import { ProgressRingButton } from '@/core/widgets/tiles/ProgressRingButton';
import { HomeCard } from '@/features/frames/HomeCard';
import { scrollToPlan } from '../path/scrollToPlan';
import { mission, type Slot } from './mission';

/**
 * `challenge` and `plan` must match the phases that `mission` returns, since the phase is used as
 * the key.
 */
const TEXTS = {
  coach: {
    title: 'Coaching Plan Engagement',
    explanation: 'Following list shows the modules of the personal Coaching Plan versus engagement',
  },
  coachee: {
    title: 'Coaching Plan Engagement',
    explanation:
      'In cooperation with your coach, reflect on modules that are relevant to your personal Coaching Plan.',
  },
  plan: {
    title: 'Explore new Modules',
    explanation:
      "It's time to get out of your comfort zone and work on new Modules that will further enhance your skillset!",
  },
  challenge: {
    title: '30-Days Challenge',
    explanation:
      'Prove you are fit for the mission by showing your dedication, determination, and desire to grow into your true potential by reaching 200 XP for 4 modules.',
  },
};

interface Props {
  user: UserRecord;
  engagements: Engagements | undefined;
  /** The points that fill a ring once the challenge is won; at least 200. */
  benchmark?: number;
  /** A coach looks at the client `user`. */
  isCoach?: boolean;
  /** The family of the tutorials behind a help button. */
  help?: string;
}

/** Four modules as rings, and the mission to fill them. */
export function CoachingPlanEngagement({ help, ...standing }: Props) {
  // What is left after `help` is what `mission` needs besides the catalogue, so a new prop would
  // be passed on to it as well.
  const { user, isCoach } = standing;
  const { phase, slots, progress } = mission({ ...standing, catalogue: useCatalogue().leadershipQualities });
  // Having a coach outweighs the phase, and a coach looking on outweighs both.
  const ownTexts = TEXTS[isCoachee(user) ? 'coachee' : phase];
  const { title, explanation } = isCoach ? TEXTS.coach : ownTexts;
  const { tell, alert } = useAlert();

  // The percentage is the mean of the four rings. Rings at 75, 10, 0 and 0 give 21.25, shown as
  // 21%. At exactly zero the fixed line with 1% stands in.
  return (
    <HomeCard title={title} help={help}>
      <Typography>{explanation}</Typography>
      <Typography align="center" sx={{ fontWeight: 700 }}>
        {progress > 0
          ? `${Math.round(progress)}% of mission completed.`
          : '1% of personal Coaching Plan engaged.'}
      </Typography>
      <Box role="group" aria-label="Coaching Modules" sx={STRIP}>
        {slots.map((slot) => (
          <SlotRing key={slot.position} slot={slot} onTell={tell} />
        ))}
      </Box>
      {!isCoach && <WayOn isComplete={progress >= 100} />}
      {alert}
    </HomeCard>
  );
}

/**
 * `containerType` makes the strip the measure for the `cqi` in `RING_SIZE`. Without it the rings
 * would be sized by some outer container or the viewport.
 */
const STRIP = {
  display: 'flex',
  justifyContent: 'space-evenly',
  overflowX: 'auto',
  containerType: 'inline-size',
};
/** At most a quarter of the strip, less a ring's margins: a coach sees it in a narrow column. */
const RING_SIZE = 'clamp(56px, min(9vh, 25cqi - 8px), 96px)';

/**
 * A tap tells the name and points, which the ring itself doesn't print. The label for screen
 * readers holds both along with the caption. The outline is drawn inwards because the scrolling
 * strip would clip it at the edge.
 */
function SlotRing({ slot, onTell }: { slot: Slot; onTell(text: string): void }) {
  const { text, icon, color, points, percentage } = slot;
  const description = `${text} - ${points} XP`;
  // The word comes slightly before the ring is full, at 99 per cent.
  const caption = percentage >= 99 ? 'Advanced' : `${percentage}%`;
  return (
    <ButtonBase
      aria-label={`${description}, ${caption}`}
      title={text}
      onClick={() => onTell(description)}
      sx={{ borderRadius: 3, outlineOffset: -2 }}
    >
      <ProgressRingButton
        percentage={percentage}
        colorCircle={useTheme().palette.themeAlertGreen}
        image={icon}
        colorButton={color}
        height={RING_SIZE}
        text={caption}
      />
    </ButtonBase>
  );
}

/**
 * Completion here means the plan, not the challenge: `mission` moves on to the plan as soon as the
 * challenge reaches 100. A vacant slot counts as 0 in the mean, so four modules must be chosen and
 * filled.
 */
function WayOn({ isComplete }: { isComplete: boolean }) {
  const navigate = useNavigate();
  const isOnInsights = useLocation().pathname === ROUTES.STATS;

  // On the insights screen the plan is already on the page, so scrolling is enough. From elsewhere
  // the route state names the tab to open.
  function showPlan() {
    if (isOnInsights) scrollToPlan();
    else navigate(ROUTES.STATS, { state: { startTab: 'Coaching Plan' } });
  }

  return (
    <Box sx={{ display: 'grid', justifyItems: 'center', gap: 1, textAlign: 'center' }}>
      {isComplete ? (
        <>
          <img src={wellDoneImage} alt="" width={96} />
          <Typography>You completed 4 new modules! Time to add new challenging modules.</Typography>
          <Typography variant="h4" component="h3">
            Congratulations!
          </Typography>
          <Button onClick={showPlan}>{isOnInsights ? 'Add Module' : 'Show AI insights'}</Button>
        </>
      ) : (
        <>
          <Typography variant="body2" color="info">
            Coaching Plan progress • Add & modify
          </Typography>
          <Button onClick={showPlan}>Change Coaching Plan</Button>
        </>
      )}
    </Box>
  );
}
