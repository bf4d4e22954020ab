/*
 * Shows one goal in a side dialog, following its stored document live and falling back to the goal
 * it was opened with. The sections below get that goal and hand changes back through the actions
 * of `useGoalActions`. Text being typed and the opened sections are kept here as state, so they
 * survive while the parts that show them come and go. When a title or note is refused, an undo
 * travels back to the place where it was typed.
 */
import Button from '@mui/material/Button';
import Stack from '@mui/material/Stack';
import { useTheme } from '@mui/material/styles';
import Typography from '@mui/material/Typography';
import { useState } from 'react';
import { useGateway } from '@/core/data/gateway/GatewayContext';
import { useDocument } from '@/core/data/live/useDocument';
import { useLastSeen } from '@/core/data/live/useLastSeen';
import { SideDialog } from '@/core/widgets/dialogs/SideDialog';
import { OnceInView } from '@/core/widgets/page/OnceInView';
import { GoneNote } from '@/core/widgets/status/GoneNote';
import { ContentFeed } from '@/features/content/ContentFeed';
import { HomeCard } from '@/features/frames/HomeCard';
import { TutorialsDialog } from '@/features/tutorials/TutorialsDialog';
import { type GoalHost, useGoalActions } from '../actions/useGoalActions';
import { tintOf } from '../card/goalLook';
import { type Goal, goalOf, pillarOf } from '../Goal';
import { Timeline } from '../timeline/Timeline';
import { archiveItems } from '../timeline/timelineItems';
import { GoalRating } from './GoalRating';
import { GoalTitle } from './GoalTitle';
import { PillarChoice } from './PillarChoice';
import { PrioritySection } from './PrioritySection';

interface Props extends GoalHost {
  open: boolean;
  /** The goal as it was when the dialog opened. */
  opened: Goal;
  showTips?: boolean;
}

/** "My Goals": one goal with all that can be done about it. */
export function GoalDialog({ open, opened, showTips, ...host }: Props) {
  // The id comes from `opened` throughout, so the dialog follows the same document whatever the
  // stored fields say.
  const gateway = useGateway();
  // Not the list's copy: a rating can take the goal out of the list's query.
  const { data, status } = useDocument(gateway.journeyFollowUpAction(opened.id));
  const stored = useLastSeen(data, opened.id);
  const goal = stored ? goalOf(stored, opened.id) : opened;
  // Missing data means a deleted goal only when loading is over; otherwise the note would flash up
  // at each opening. The dialog stays usable, so that typed text is not lost.
  const isGone = status !== 'loading' && !data;
  // Whatever is done to a deleted goal is refused, and no success to celebrate.
  const actions = useGoalActions(goal, isGone ? {} : host);
  const tint = tintOf(goal, useTheme().palette);
  const [showsHelp, setShowsHelp] = useState(false);
  // Undefined means that nobody is editing, whereas an empty string is a field that has been
  // emptied and stays open.
  const [typedTitle, setTypedTitle] = useState<string>();
  // Set to true and never back: once expanded, the matrix stays so for as long as this component
  // is mounted. The same goes for the timeline.
  const [showsMatrix, setShowsMatrix] = useState(false);
  const [showsTimeline, setShowsTimeline] = useState(false);
  // A goal may lack these fields. The defaults let the length checks below work without further
  // guards.
  const { intention, intentClass = '', activityArchive = [] } = goal;

  // Closing reports "passed" through `host` itself, so it gets through even for a deleted goal,
  // whose actions have lost their host. The title's undo gives way to newer typing: if "Walk" is
  // refused while "Run" is being typed, "Run" stays, and only a closed field gets "Walk" back.
  // Rating, priority and timeline wait for an intention or an archive entry, and a done goal has
  // no priority to set. Tips need an `intentClass` of at least two characters; their key makes the
  // feed start afresh when the pillar changes.
  return (
    <SideDialog
      open={open}
      onClose={() => host.onOutcome?.('passed')}
      title="My Goals"
      tint={tint}
      onHelp={() => setShowsHelp(true)}
    >
      {open && isGone && <GoneNote>This goal has been deleted.</GoneNote>}
      <Stack spacing={2}>
        <PillarChoice goal={goal} onChoose={actions.assign} />
        <GoalTitle
          goal={goal}
          typed={typedTitle}
          onType={setTypedTitle}
          onChange={(text) =>
            actions.change({ type: 'title', text }, { undo: () => setTypedTitle((newer) => newer ?? text) })
          }
        />
        {(intention || activityArchive.length > 0) && (
          <>
            <GoalRating goal={goal} actions={actions} />
            {!goal.done && (
              <PrioritySection
                goal={goal}
                actions={actions}
                tint={tint}
                expanded={showsMatrix}
                onExpand={() => setShowsMatrix(true)}
              />
            )}
            {showsTimeline ? (
              <Timeline
                items={archiveItems(activityArchive)}
                draftName={goal.id}
                onNote={(text, undo) => actions.change({ type: 'note', text }, { undo })}
              />
            ) : (
              <HomeCard title="Timeline">
                <Button
                  variant="outlined"
                  color="secondary"
                  onClick={() => setShowsTimeline(true)}
                  sx={{ justifySelf: 'center' }}
                >
                  Show Timeline
                </Button>
              </HomeCard>
            )}
            {showTips && intentClass.length > 1 && (
              <OnceInView height="20vh">
                <ContentFeed
                  key={pillarOf(goal)}
                  filterIntent={intentClass}
                  filterCategory={pillarOf(goal)}
                  visualLimit={8}
                  hideLimitPrompt
                  raised
                />
              </OnceInView>
            )}
          </>
        )}
        <Typography aria-hidden variant="h3" component="p" align="center">
          {' . . .'}
        </Typography>
      </Stack>
      <TutorialsDialog open={showsHelp} badgeFamily="followup" onClose={() => setShowsHelp(false)} />
    </SideDialog>
  );
}
