import ReminderIcon from '@mui/icons-material/AddAlarmRounded';
import PriorityIcon from '@mui/icons-material/GridViewRounded';
import StashIcon from '@mui/icons-material/Inventory2Outlined';
import Box from '@mui/material/Box';
import Button from '@mui/material/Button';
import { useOpened } from '@/core/widgets/dialogs/useOpened';
import { HomeCard } from '@/features/frames/HomeCard';
import type { GoalActions } from '../actions/useGoalActions';
import type { Goal } from '../Goal';
import { NextStepDialog } from './NextStepDialog';
import { type NextStep, PriorityMatrix } from './PriorityMatrix';

interface Props {
  goal: Goal;
  actions: GoalActions;
  tint: string | undefined;
  /** An important goal shows the matrix in any case. */
  expanded: boolean;
  onExpand(): void;
}

const FOOTER = 'Set Importance • Add Reminder';

export function PrioritySection({ goal, actions, tint, expanded, onExpand }: Props) {
  const { subject: step, show: take, dialog } = useOpened<NextStep>('stash');

  function move(to: { important: boolean; urgent: boolean }) {
    // Else the matrix would fold away under a goal that stops being important.
    onExpand();
    actions.change({ type: 'priority', ...to });
  }

  const shortcuts = [
    { label: 'Stash', Icon: StashIcon, run: () => take('stash') },
    { label: 'Set\u00a0Prio', Icon: PriorityIcon, run: onExpand },
    { label: 'Reminder', Icon: ReminderIcon, run: () => take('schedule') },
  ];

  return (
    <>
      {expanded || goal.important ? (
        <HomeCard title="Priority Matrix" footer={FOOTER}>
          <PriorityMatrix goal={goal} onMove={move} onNextStep={take} />
        </HomeCard>
      ) : (
        <HomeCard title="Priority Management" footer={FOOTER}>
          <Box sx={{ display: 'flex' }}>
            {shortcuts.map(({ label, Icon, run }) => (
              <Button
                key={label}
                variant="outlined"
                onClick={run}
                sx={{ flex: 1, flexDirection: 'column', gap: 0.5, color: 'accentText' }}
              >
                <Icon fontSize="large" />
                {label}
              </Button>
            ))}
          </Box>
        </HomeCard>
      )}
      <NextStepDialog {...dialog} step={step} goal={goal} tint={tint} onStash={actions.stash} />
    </>
  );
}
