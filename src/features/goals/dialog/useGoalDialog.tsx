import { lazyDialog } from '@/core/widgets/dialogs/lazyDialog';
import { useOpened } from '@/core/widgets/dialogs/useOpened';
import type { GoalHost, Outcome } from '../actions/useGoalActions';
import type { Goal } from '../Goal';

const GoalDialog = lazyDialog(() => import('./GoalDialog'), 'GoalDialog');

interface Occasion extends Pick<GoalHost, 'onOutcome'> {
  showTips?: boolean;
}

/** The one details dialog of a list: draw `dialog`, and `open` a goal in it. */
export function useGoalDialog({ onMoment }: Pick<GoalHost, 'onMoment'> = {}) {
  const { subject: shown, show, dialog } = useOpened<Occasion & { goal: Goal }>();

  function hear(outcome: Outcome) {
    if (outcome !== 'tracked') dialog.onClose();
    shown?.onOutcome?.(outcome);
  }

  return {
    isOpen: dialog.open,
    open: (goal: Goal, occasion: Occasion) => show({ ...occasion, goal }),
    dialog: shown && (
      <GoalDialog
        key={shown.goal.id}
        {...dialog}
        opened={shown.goal}
        showTips={shown.showTips}
        onMoment={onMoment}
        onOutcome={hear}
      />
    ),
  };
}
