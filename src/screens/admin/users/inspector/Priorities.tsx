/*
 * Lists the newest goals of one person and lets staff delete them or mark them as important or
 * urgent. The list queries the goals and passes each through `readGoal`; a row then writes
 * straight to the record of its goal. Every write goes through the same wrapper for repeated taps
 * and refusals.
 */
import Box from '@mui/material/Box';
import Button from '@mui/material/Button';
import Typography from '@mui/material/Typography';
import { limit, orderBy, query, remove, update, where } from '@/core/data/gateway/database';
import { useGateway } from '@/core/data/gateway/GatewayContext';
import { useQuery } from '@/core/data/live/useQuery';
import { unlessRefused } from '@/core/data/unlessRefused';
import { AskingButton } from '@/core/widgets/dialogs/AskingButton';
import { oncePerTap } from '@/core/widgets/oncePerTap';
import { LoadFailure } from '@/core/widgets/status/LoadFailure';
import { LoadingProgress } from '@/core/widgets/status/LoadingProgress';
import { GOAL_DELETION } from '@/features/goals/actions/goalDeletion';
import { type Goal, readGoal } from '@/features/goals/Goal';

/**
 * Goals beyond the newest twenty are not listed.
 */
const NEWEST = 20;
const SMALL = { size: 'small', variant: 'outlined' } as const;
/**
 * The order here is the order on the screen. A goal that is important and done reads "Important
 * Done"; the two spaces survive because the line is set to `pre-wrap`.
 */
const FLAGS = [
  ['important', 'Important'],
  ['urgent', 'Urgent'],
  ['onTrack', 'On Track'],
  ['offTrack', 'Off Track'],
  ['done', 'Done'],
] as const;

/** A person's newest goals. Staff change the record alone: no points, no diary, no entry in its archive. */
export function Priorities({ userId }: { userId: string }) {
  const goals = useGateway().journeyFollowUps();
  // The descending order has to go with the limit: it makes the twenty that are kept the newest
  // ones.
  const { data, status, retry } = useQuery(
    query(goals, where('userId', '==', userId), orderBy('createdAt', 'desc'), limit(NEWEST)),
  );
  // Loading and failure are handled before the length is looked at, so "No follow ups" appears
  // only for a query that has succeeded.
  if (status === 'loading') return <LoadingProgress />;
  if (status === 'failed') return <LoadFailure what="The follow ups" onRetry={retry} />;
  if (data.length === 0) return <Typography color="textSecondary">No follow ups</Typography>;

  return (
    <Box component="ul" aria-label="Follow ups" sx={{ margin: 0, padding: 0, listStyle: 'none' }}>
      {data.map((goal) => (
        <Priority key={goal.id} goal={readGoal(goal)} />
      ))}
    </Box>
  );
}

function Priority({ goal }: { goal: Goal }) {
  const gateway = useGateway();
  // One reference serves all three buttons of the row.
  const record = gateway.journeyFollowUpAction(goal.id);
  // Builds a click handler. The deed is passed as a function because a bare promise would start
  // its write while the row is being drawn.
  const write = (deed: () => Promise<void>) => oncePerTap(() => unlessRefused(gateway, deed(), 'Priorities'));

  // Deleting waits for a confirmation, while the other two write at once. They only ever set their
  // flag to true, so pressing again does not clear it.
  return (
    <Box
      component="li"
      sx={{ paddingBlock: 1.5, borderTop: 1, borderColor: 'hairline', overflowWrap: 'anywhere' }}
    >
      <Typography sx={{ fontWeight: 700 }}>{goal.intention}</Typography>
      <Typography variant="body2" sx={{ fontWeight: 700 }}>
        {goal.message}
      </Typography>
      <Typography variant="body2" color="textSecondary">
        {goal.question}
      </Typography>
      <Typography variant="body2" sx={{ color: 'accentText', fontWeight: 700, whiteSpace: 'pre-wrap' }}>
        {FLAGS.flatMap(([flag, word]) => (goal[flag] ? word : [])).join('  ')}
      </Typography>
      <Box sx={{ display: 'flex', gap: 1, marginTop: 1 }}>
        <AskingButton {...SMALL} color="error" {...GOAL_DELETION} onAgree={write(() => remove(record))}>
          Delete
        </AskingButton>
        <Button {...SMALL} color="secondary" onClick={write(() => update(record, { important: true }))}>
          Important
        </Button>
        <Button {...SMALL} color="secondary" onClick={write(() => update(record, { urgent: true }))}>
          Urgent
        </Button>
      </Box>
    </Box>
  );
}
