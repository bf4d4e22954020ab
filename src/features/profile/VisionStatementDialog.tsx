import { SideDialog } from '@/core/widgets/dialogs/SideDialog';
import { lazyComponent } from '@/core/widgets/lazyComponent';

const VisionEditor = lazyComponent(() => import('./vision/VisionEditor'), 'VisionEditor');

/** Where the signed-in person writes the vision. Loads nothing while it is closed. */
export const VisionStatementDialog = ({ open, onClose }: { open: boolean; onClose(): void }) => (
  <SideDialog title="Vision Statement" open={open} onClose={onClose}>
    <VisionEditor />
  </SideDialog>
);
