/*
 * Shows the whole journey in a side dialog: the vision, its rating, up to three lists of goals and
 * the vision's timeline. The caller passes in the sorted goals and the function that draws their
 * cards, so the goal cards belong to the caller's state. Until the goals have loaded, a progress
 * display takes the place of all of it. The only state kept here is whether the help dialog is
 * open.
 */
import Stack from '@mui/material/Stack';
import Typography from '@mui/material/Typography';
import { type ReactNode, useState } from 'react';
import type { Live } from '@/core/data/live/useLive';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import { useScreenView } from '@/core/platform/useScreenView';
import { SideDialog } from '@/core/widgets/dialogs/SideDialog';
import { LoadFailure } from '@/core/widgets/status/LoadFailure';
import { LoadingProgress } from '@/core/widgets/status/LoadingProgress';
import { HomeCard } from '@/features/frames/HomeCard';
import type { Goal } from '@/features/goals/Goal';
import { SubjectRating } from '@/features/goals/rating/SubjectRating';
import { SubjectTimeline } from '@/features/goals/timeline/SubjectTimeline';
import { VisionTile } from '@/features/plan/vision/VisionTile';
import { TutorialsDialog } from '@/features/tutorials/TutorialsDialog';
import type { Journey } from './sortJourney';

interface Props {
  open: boolean;
  title: string;
  /**
   * The sorted goals together with their loading status and the way to try again.
   */
  journey: Live<Journey>;
  /**
   * Draws the cards for one list. The second argument is false for victories and true for the
   * other lists.
   */
  cardsOf(goals: Goal[], showTips: boolean): ReactNode;
  onClose(): void;
}

/**
 * The rating and the timeline share this key, so both concern the same subject although their
 * texts differ.
 */
const VISION = 'achievementGoal';
/**
 * Each name is a key of Journey, and the order here is the order on the screen. Without "as const"
 * the names would widen to string and could no longer index the journey's data.
 */
const LISTS = [
  { name: 'important', heading: 'Important Goals', hint: 'Track the status of important sub-goals.' },
  { name: 'recent', heading: 'Recent Goals', hint: 'Track the status of your latest sub-goals.' },
  { name: 'victories', heading: 'Victories', hint: 'Recently accomplished important sub-goals.' },
] as const;

/** The vision with its rating and its timeline, and the goals that lead there. */
export function JourneyDialog({ open, title, journey, cardsOf, onClose }: Props) {
  const { achievementGoal } = useSessionUser();
  const [showsHelp, setShowsHelp] = useState(false);
  useScreenView('PageJourney');
  // A failure replaces nothing: the notice stands above whatever lists the data still holds, and
  // the vision, rating and timeline stay usable. Empty lists are left out together with their
  // headings.
  return (
    <SideDialog open={open} onClose={onClose} title={title} onHelp={() => setShowsHelp(true)}>
      {journey.status === 'loading' ? (
        <LoadingProgress type="LoadingPageAnimated" loadingText="loading intentions..." />
      ) : (
        <Stack spacing={2}>
          <VisionTile />
          <SubjectRating
            subject={{ key: VISION, text: achievementGoal, question: 'Is your vision becoming a reality?' }}
            hideText
          />
          {journey.status === 'failed' && <LoadFailure what="Your goals" onRetry={journey.retry} />}
          {LISTS.filter(({ name }) => journey.data[name].length > 0).map(({ name, heading, hint }) => (
            <HomeCard key={name} title={heading}>
              <Typography variant="body2" color="textSecondary" sx={{ marginTop: -1 }}>
                {hint}
              </Typography>
              {cardsOf(journey.data[name], name !== 'victories')}
            </HomeCard>
          ))}
          <SubjectTimeline subject={{ key: VISION, text: 'Journey and Vision Diary' }} />
        </Stack>
      )}
      <TutorialsDialog open={showsHelp} badgeFamily="followup" onClose={() => setShowsHelp(false)} />
    </SideDialog>
  );
}
