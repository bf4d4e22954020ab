import OnIcon from '@mui/icons-material/NotificationsActiveOutlined';
import OffIcon from '@mui/icons-material/NotificationsOffOutlined';
import Button from '@mui/material/Button';
import { useState } from 'react';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import { isPushEnabled } from '@/core/platform/push/isPushEnabled';
import { lazyDialog } from '@/core/widgets/dialogs/lazyDialog';

const NotificationSettingsDialog = lazyDialog(
  () => import('@/features/profile/NotificationSettingsDialog'),
  'NotificationSettingsDialog',
);

/** Opens the settings of the daily reminders. */
export function ReminderButton() {
  const isOn = isPushEnabled(useSessionUser());
  const [open, setOpen] = useState(false);
  return (
    <>
      <Button
        variant="outlined"
        color="secondary"
        startIcon={isOn ? <OnIcon /> : <OffIcon sx={{ color: 'errorText' }} />}
        onClick={() => setOpen(true)}
        sx={{ justifySelf: 'center' }}
      >
        {isOn ? 'Change Reminders' : 'Set Reminders'}
      </Button>
      <NotificationSettingsDialog open={open} onClose={() => setOpen(false)} />
    </>
  );
}
