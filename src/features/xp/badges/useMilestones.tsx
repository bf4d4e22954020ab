import { useState } from 'react';
import { lazyDialog } from '@/core/widgets/dialogs/lazyDialog';
import { ALL_FAMILIES } from './badgeLists';

const MilestonesDialog = lazyDialog(() => import('./MilestonesDialog'), 'MilestonesDialog');

/** Draw `dialog`, and `show` opens the milestones of a family of badges. */
export function useMilestones() {
  const [{ family, open }, setShown] = useState({ family: ALL_FAMILIES, open: false });
  return {
    show: (family = ALL_FAMILIES) => setShown({ family, open: true }),
    dialog: (
      <MilestonesDialog open={open} family={family} onClose={() => setShown({ family, open: false })} />
    ),
  };
}
