import { lazyDialog } from '@/core/widgets/dialogs/lazyDialog';
import { useOpened } from '@/core/widgets/dialogs/useOpened';
import { ALL_FAMILIES } from './badgeLists';

const MilestonesDialog = lazyDialog(() => import('./MilestonesDialog'), 'MilestonesDialog');

/** Draw `dialog`, and `show` opens the milestones of a family of badges. */
export function useMilestones() {
  const { subject, show, dialog } = useOpened(ALL_FAMILIES);
  return {
    show: (family = ALL_FAMILIES) => show(family),
    dialog: <MilestonesDialog {...dialog} family={subject} />,
  };
}
