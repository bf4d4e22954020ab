import { useState } from 'react';
import { isCoachee } from '@/core/data/session/roles';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import { lazyDialog } from '@/core/widgets/dialogs/lazyDialog';

const VisionStatementDialog = lazyDialog(
  () => import('@/features/profile/VisionStatementDialog'),
  'VisionStatementDialog',
);

/** The dialog in which the vision is changed, and what opens it. A coachee gets no `change`: the coach sets it. */
export function useVisionDialog() {
  const [open, setOpen] = useState(false);
  return {
    change: isCoachee(useSessionUser()) ? undefined : () => setOpen(true),
    dialog: <VisionStatementDialog open={open} onClose={() => setOpen(false)} />,
  };
}
