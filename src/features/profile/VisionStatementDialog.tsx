import { SideDialog } from '@/core/widgets/dialogs/SideDialog';
import { lazyComponent } from '@/core/widgets/lazyComponent';

const VisionEditor = lazyComponent(() => import('./vision/VisionEditor'), 'VisionEditor');

/** Where the signed-in person writes the vision. Loads nothing while it is closed; closing drops an unsaved text. */
export function VisionStatementDialog(dialog: { open: boolean; onClose(): void }) {
  return (
    <SideDialog title="Vision Statement" {...dialog}>
      <VisionEditor />
    </SideDialog>
  );
}
