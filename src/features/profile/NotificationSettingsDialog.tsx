import { useState } from 'react';
import { SideDialog } from '@/core/widgets/dialogs/SideDialog';
import { lazyComponent } from '@/core/widgets/lazyComponent';

const Form = lazyComponent(
  () => import('./notifications/NotificationSettingsForm'),
  'NotificationSettingsForm',
);

/** The reminder settings, for screens other than the profile. It closes once they are saved. */
export function NotificationSettingsDialog({ open, onClose }: { open: boolean; onClose(): void }) {
  const [isSaving, setSaving] = useState(false);
  return (
    <SideDialog
      title="Notification Settings"
      closeLabel={isSaving ? 'Close' : 'Cancel'}
      open={open}
      onClose={onClose}
    >
      <Form onSaving={setSaving} onSaved={onClose} />
    </SideDialog>
  );
}
