import { useState } from 'react';
import { lazyDialog } from '@/core/widgets/dialogs/lazyDialog';
import type { GoalHost, Outcome } from '../actions/useGoalActions';
import type { Goal } from '../Goal';

const GoalDialog = lazyDialog(() => import('./GoalDialog'), 'GoalDialog');

interface Occasion extends Pick<GoalHost, 'onOutcome'> {
  showTips?: boolean;
}

/** The one details dialog of a list: draw `dialog`, and `open` a goal in it. */
export function useGoalDialog({ onMoment }: Pick<GoalHost, 'onMoment'> = {}) {
  // The goal stays while the dialog slides away.
  const [shown, setShown] = useState<Occasion & { goal: Goal; isOpen: boolean }>();

  function hear(outcome: Outcome) {
    if (outcome !== 'tracked') setShown((last) => last && { ...last, isOpen: false });
    shown?.onOutcome?.(outcome);
  }

  return {
    isOpen: shown?.isOpen ?? false,
    open: (goal: Goal, occasion: Occasion) => setShown({ ...occasion, goal, isOpen: true }),
    dialog: shown && (
      <GoalDialog
        key={shown.goal.id}
        open={shown.isOpen}
        opened={shown.goal}
        showTips={shown.showTips}
        onMoment={onMoment}
        onOutcome={hear}
      />
    ),
  };
}
