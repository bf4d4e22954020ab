import type { Writes } from '@/core/data/gateway/database';
import { useGateway } from '@/core/data/gateway/GatewayContext';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import { unlessRefused } from '@/core/data/unlessRefused';
import type { Moment } from '@/features/xp/XPProgressBar';
import type { Goal } from '../Goal';
import { assignPillar, changeGoal, deleteGoal, stashGoal } from './changeGoal';
import type { GoalAction } from './goalActions';

/** "tracked": on or off track. "finished": done, stashed or deleted. "passed": looked at and left. */
export type Outcome = 'tracked' | 'finished' | 'passed';

/** What the place that shows a goal wants to hear of it. */
export interface GoalHost {
  onMoment?(moment: Moment): void;
  onOutcome?(outcome: Outcome): void;
}

interface ChangeOptions {
  /** Further writes that stand or fall with the change. */
  alongside?(writes: Writes): void;
  /** Follows a refusal. */
  undo?(): void;
}

/** All that the signed-in person can do with an own goal. */
export function useGoalActions(goal: Goal, { onMoment, onOutcome }: GoalHost) {
  const gateway = useGateway();
  const user = useSessionUser();

  function finish(write: Promise<void>) {
    unlessRefused(gateway, write, 'finishGoal');
    onOutcome?.('finished');
  }

  return {
    change(action: GoalAction, { alongside, undo }: ChangeOptions = {}) {
      unlessRefused(gateway, changeGoal(gateway, user, goal, action, alongside), 'changeGoal', { undo });
      if (action.type === 'onTrack' || action.type === 'offTrack') onOutcome?.('tracked');
      if (action.type === 'title') onMoment?.('intention');
      if (action.type === 'done') {
        onOutcome?.('finished');
        onMoment?.('accomplishment');
      }
    },
    stash: () => finish(stashGoal(gateway, goal)),
    remove: () => finish(deleteGoal(gateway, goal)),
    assign: (program: string) => unlessRefused(gateway, assignPillar(gateway, goal, program), 'assignPillar'),
  };
}

export type GoalActions = ReturnType<typeof useGoalActions>;
