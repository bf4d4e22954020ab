import { SideDialog } from '@/core/widgets/dialogs/SideDialog';
import { lazyComponent } from '@/core/widgets/lazyComponent';

const Form = lazyComponent(
  () => import('./notifications/NotificationSettingsForm'),
  'NotificationSettingsForm',
);

/** The reminder settings, for screens other than the profile. It closes once they are saved. */
export function NotificationSettingsDialog({ open, onClose }: { open: boolean; onClose(): void }) {
  return (
    <SideDialog title="Notification Settings" closeLabel="Cancel" open={open} onClose={onClose}>
      <Form onSaved={onClose} />
    </SideDialog>
  );
}
