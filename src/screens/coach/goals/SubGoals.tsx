/*
 * Shows the goals of a client as a numbered list and lets a coach add, move, mark, archive or
 * delete them. A live query brings the newest goals, `shownGoals` picks those to draw, and each
 * card gets its neighbour above for moving up. The cards keep no state of their own: a button
 * writes to the database through `deedHandler`, and the change comes back through the query. The
 * prompt for the next chat is a field of the client's own record, so its editor needs the
 * `EditedRecord` around this component.
 */
import AddIcon from '@mui/icons-material/AddCircle';
import UpIcon from '@mui/icons-material/ArrowUpward';
import Box from '@mui/material/Box';
import Button from '@mui/material/Button';
import Card from '@mui/material/Card';
import IconButton from '@mui/material/IconButton';
import Typography from '@mui/material/Typography';
import { useState } from 'react';
import { remove } from '@/core/data/gateway/database';
import { useGateway } from '@/core/data/gateway/GatewayContext';
import { useQuery } from '@/core/data/live/useQuery';
import type { Person, UserRecord } from '@/core/data/records/user';
import { asText } from '@/core/data/storedText';
import { AskingButton } from '@/core/widgets/dialogs/AskingButton';
import { Loaded } from '@/core/widgets/status/Loaded';
import { TextSettingEditor } from '@/features/editors/texts/TextSettingEditor';
import { GOAL_DELETION } from '@/features/goals/actions/goalDeletion';
import type { Goal } from '@/features/goals/Goal';
import { deedHandler } from '../deedHandler';
import { ROW } from '../layout';
import { Fact, Help, Strong } from '../texts';
import {
  archiveGoal,
  makeCallToAction,
  markImportant,
  markUrgent,
  moveAbove,
  recentGoals,
  shownGoals,
} from './coachGoals';
import { NewGoalDialog } from './NewGoalDialog';

const ADD = 'Create a new Sub-Goal / Call To Action';

export function SubGoals({ user }: { user: Person }) {
  const recent = useQuery(recentGoals(useGateway(), user.uid));
  // Picked from the query's result without sorting again, so the first goal is the one with the
  // latest `createdAt`, and places are counted from there.
  const goals = shownGoals(recent.data);
  // Passed on as `open` while the dialog stays mounted, which is what keeps its unsaved texts
  // between two openings.
  const [isAdding, setAdding] = useState(false);

  return (
    <>
      <Strong>Available Goals</Strong>
      <Box sx={{ display: 'flex', alignItems: 'center', justifyContent: 'space-between' }}>
        <Typography>{ADD}</Typography>
        <IconButton
          aria-label={ADD}
          onClick={() => setAdding(true)}
          sx={{ color: 'errorText', padding: 0.5 }}
        >
          <AddIcon fontSize="large" />
        </IconButton>
      </Box>
      <TextSettingEditor<UserRecord>
        title="Next 'Call to Action' prompt within AI Chat"
        params={['ctaText']}
        labels={['Call to Action']}
      />
      <Loaded inline live={recent} what="The goals">
        {goals.length === 0 && <Help>No follow ups</Help>}
        {goals.map((goal, index) => (
          <GoalCard key={goal.id} goal={goal} place={index + 1} above={goals[index - 1]} />
        ))}
      </Loaded>
      <NewGoalDialog user={user} open={isAdding} onClose={() => setAdding(false)} />
    </>
  );
}

/**
 * `as const` keeps the literal types, which the button's props ask for; plain strings would not
 * fit them.
 */
const SMALL = { size: 'small', variant: 'outlined' } as const;

/**
 * `above` is undefined for the first card alone. Its last button then has no place to move to and
 * makes the goal the client's call to action instead: the third card reads "to 2.", the first "to
 * CTA/Goals".
 */
function GoalCard({ goal, place, above }: { goal: Goal; place: number; above: Goal | undefined }) {
  const gateway = useGateway();
  // The flags do not exclude each other. A goal that is on track and done reads "On Track
  // Accomplished", and one without a flag leaves the status empty.
  const status = [goal.onTrack && 'On Track', goal.offTrack && 'Off Track', goal.done && 'Accomplished'];

  // Deleting removes the record and so asks first, while archiving only hides it. Important and
  // Urgent turn into plain words once set, so neither mark can be taken back here. The handlers
  // are made anew at each render, which does no harm to their guard against double runs: that is
  // kept by button element, outside of the component.
  return (
    <Card component="section" aria-label={`Goal ${place}`} sx={{ display: 'grid', gap: 0.5, padding: 2 }}>
      <Fact label={`${place}. Sub-Goal / Intention:`}>
        <Box component="span" sx={{ color: 'supportText' }}>
          {asText(goal.question)}
        </Box>
      </Fact>
      <Strong>{asText(goal.intention)}</Strong>
      <Fact label="Last comment:">
        <Box component="span" sx={{ color: 'subtitleText' }}>
          "{asText(goal.message)}"
        </Box>
      </Fact>
      <Fact label="Current status:">
        <b>{status.filter(Boolean).join(' ')}</b>
      </Fact>
      <Box sx={{ ...ROW, gap: 0.5, marginInline: -1, '& > p': { paddingInline: 1 } }}>
        <AskingButton
          {...SMALL}
          color="error"
          {...GOAL_DELETION}
          onAgree={deedHandler(() => remove(gateway.journeyFollowUpAction(goal.id)))}
        >
          Delete
        </AskingButton>
        <Button {...SMALL} color="error" onClick={deedHandler(() => archiveGoal(gateway, goal))}>
          Archive
        </Button>
        {goal.important ? (
          <Help>important</Help>
        ) : (
          <Button {...SMALL} onClick={deedHandler(() => markImportant(gateway, goal))}>
            Important
          </Button>
        )}
        {goal.urgent ? (
          <Help>urgent</Help>
        ) : (
          <Button {...SMALL} onClick={deedHandler(() => markUrgent(gateway, goal))}>
            Urgent
          </Button>
        )}
        <Button
          size="small"
          color="inherit"
          startIcon={<UpIcon />}
          onClick={deedHandler(() =>
            above ? moveAbove(gateway, goal, above) : makeCallToAction(gateway, goal),
          )}
        >
          to {above ? `${place - 1}.` : 'CTA/Goals'}
        </Button>
      </Box>
    </Card>
  );
}
