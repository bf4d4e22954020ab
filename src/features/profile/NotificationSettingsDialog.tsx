/*
 * Puts the reminder form, loaded lazily, into a side dialog. The form keeps the settings and does
 * the saving; the dialog only hears the status of the save, from which it takes the label of its
 * close button and the moment to close.
 */
import { useState } from 'react';
import type { SaveState } from '@/core/data/useSave';
import { SideDialog } from '@/core/widgets/dialogs/SideDialog';
import { lazyComponent } from '@/core/widgets/lazyComponent';

const Form = lazyComponent(
  () => import('./notifications/NotificationSettingsForm'),
  'NotificationSettingsForm',
);

/** The reminder settings, for screens other than the profile. It closes once they are saved. */
export function NotificationSettingsDialog({ open, onClose }: { open: boolean; onClose(): void }) {
  const [isSaving, setSaving] = useState(false);

  function follow(status: SaveState['status']) {
    // A save that is still waiting counts as under way, just like one that is running.
    setSaving(status === 'saving' || status === 'waiting');
    // The form also reports its status once when it appears, so this closes the dialog only if
    // that status is already 'saved'.
    if (status === 'saved') onClose();
  }

  return (
    <SideDialog
      title="Notification Settings"
      closeLabel={isSaving ? 'Close' : 'Cancel'}
      open={open}
      onClose={onClose}
    >
      <Form onStatus={follow} />
    </SideDialog>
  );
}
