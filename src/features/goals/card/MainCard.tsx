/*
 * Draws a goal as a card whose head opens the details and whose foot holds one way to end the goal
 * beside its tracking. What the foot offers follows from the goal's flags, its archive and whether
 * it is up to date at the moment of drawing. The buttons with words write through
 * `useGoalActions`, which tells the host the outcome at once, without waiting for the write to be
 * answered. The icon of a tracked goal writes nothing and speaks to the host directly.
 */
import DetailsIcon from '@mui/icons-material/ChevronRightRounded';
import Box from '@mui/material/Box';
import Button from '@mui/material/Button';
import ButtonBase from '@mui/material/ButtonBase';
import Card from '@mui/material/Card';
import IconButton from '@mui/material/IconButton';
import { useTheme } from '@mui/material/styles';
import Typography from '@mui/material/Typography';
import { now } from '@/core/platform/clock';
import { dayOfText } from '@/core/platform/dates';
import { tintedTop } from '@/core/widgets/dialogs/tintedTop';
import { oncePerTap } from '@/core/widgets/oncePerTap';
import { shorten } from '@/core/widgets/text/shorten';
import { ItemAvatar } from '@/core/widgets/tiles/ItemAvatar';
import { LONGEST_TITLE, titleOf } from '../actions/goalActions';
import { type GoalHost, useGoalActions } from '../actions/useGoalActions';
import { DayTile } from '../DayTile';
import { type Goal, isUpToDate } from '../Goal';
import { goalChip, hasStatus, STATUS_LOOKS, tintOf } from './goalLook';

interface Props extends GoalHost {
  goal: Goal;
  onOpen(): void;
}

/** A goal as a card with a button for each thing that is due. */
export function MainCard({ goal, onOpen, ...host }: Props) {
  const { palette } = useTheme();
  const actions = useGoalActions(goal, host);
  const upToDate = isUpToDate(goal, now());
  const chip = goalChip(goal);
  // Should both flags be set, on track wins, as it does in `progressOf`.
  const tracked = goal.onTrack ? STATUS_LOOKS.onTrack : goal.offTrack ? STATUS_LOOKS.offTrack : undefined;

  function ending() {
    // Without a status and without archive entries there is no history to keep, so the goal can be
    // deleted outright. A single entry or flag is enough to rule this out.
    if (!hasStatus(goal) && !goal.activityArchive?.length)
      return <Action label="Delete" run={actions.remove} />;
    if (upToDate) return <Action label="Stash" run={actions.stash} />;
    // Reached with a history but no recent follow-up: the goal can be closed as done, which also
    // gives the host its "accomplishment" moment.
    return <Action label="Done" run={() => actions.change({ type: 'done' })} />;
  }

  function tracking() {
    if (goal.done)
      return <STATUS_LOOKS.done.Icon titleAccess="Done" sx={{ fontSize: 40, color: 'themeGold' }} />;
    // Both conditions count. A goal on track that is no longer up to date falls through to the two
    // buttons and is asked about again. So does an up-to-date one that bears neither flag.
    if (tracked && upToDate) {
      return (
        <IconButton
          aria-label={`${tracked.label}: next goal`}
          size="small"
          onClick={oncePerTap(() => host.onOutcome?.('passed'))}
        >
          <tracked.Icon sx={{ fontSize: 32, color: tracked.color }} />
        </IconButton>
      );
    }
    // Either button reports "tracked" to the host, while the icon above reports "passed".
    return (
      <>
        <Action label="Off Track" color="errorText" run={() => actions.change({ type: 'offTrack' })} />
        <Action label="On Track" color="errorText" run={() => actions.change({ type: 'onTrack' })} />
      </>
    );
  }

  return (
    <Card role="group" aria-label={titleOf(goal)} sx={card} style={tintedTop(tintOf(goal, palette), '12%')}>
      <ButtonBase onClick={oncePerTap(onOpen)} sx={{ gap: 1, padding: '16px 8px 4px 12px', font: 'inherit' }}>
        <DayTile day={dayOfText(goal.date) ?? now()} />
        <ItemAvatar image={<chip.Icon />} backgroundColor={palette[chip.color]} squareSize={20} />{' '}
        {chip.label}{' '}
        <Box
          component="span"
          sx={{ display: 'flex', alignItems: 'center', marginLeft: 'auto', color: 'accentText' }}
        >
          Details <DetailsIcon />
        </Box>
      </ButtonBase>
      <Typography sx={{ flex: 1, padding: 1.5, fontWeight: 700 }}>
        {shorten(titleOf(goal), LONGEST_TITLE, LONGEST_TITLE)}
      </Typography>
      <Box
        sx={{
          display: 'flex',
          alignItems: 'center',
          justifyContent: 'space-between',
          minHeight: 52,
          paddingInline: 1,
        }}
      >
        {ending()}
        {tracking()}
      </Box>
    </Card>
  );
}

/** Counts once for a double tap, whose second half would hit the goal that moves in. */
function Action({ label, color = 'accentText', run }: { label: string; color?: string; run(): void }) {
  return (
    <Button
      variant="outlined"
      size="small"
      onClick={oncePerTap(run)}
      sx={{ minWidth: 0, paddingInline: 1, whiteSpace: 'nowrap', color }}
    >
      {label}
    </Button>
  );
}

/**
 * The full height works together with the title's `flex: 1`: a short title still takes up the
 * spare room, and the buttons stay at the bottom edge.
 */
const card = {
  display: 'flex',
  flexDirection: 'column',
  height: '100%',
  border: 1,
  borderColor: 'hairline',
} as const;
