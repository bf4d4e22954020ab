import StashIcon from '@mui/icons-material/Inventory2Outlined';
import MailIcon from '@mui/icons-material/MailOutlineRounded';
import Box from '@mui/material/Box';
import Button from '@mui/material/Button';
import Stack from '@mui/material/Stack';
import Typography from '@mui/material/Typography';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import { openExternal } from '@/core/platform/openExternal';
import { SmallDialog } from '@/core/widgets/dialogs/SmallDialog';
import { useAskBeforeClosing } from '@/core/widgets/dialogs/useAskBeforeClosing';
import { oncePerTap } from '@/core/widgets/oncePerTap';
import { HelpButton } from '@/features/tutorials/HelpButton';
import { titleOf } from '../actions/goalActions';
import type { Goal } from '../Goal';
import { ReminderForm } from '../reminder/ReminderForm';
import type { NextStep } from './PriorityMatrix';

interface Props {
  open: boolean;
  step: NextStep;
  goal: Goal;
  tint: string | undefined;
  onStash(): void;
  onClose(): void;
}

const button = { variant: 'outlined', color: 'secondary', sx: { alignSelf: 'end' } } as const;

/** The pop-up behind a priority: a reminder, a mail to whoever might take over, or stashing. */
export function NextStepDialog({ open, step, goal, tint, onStash, onClose }: Props) {
  const user = useSessionUser();
  const { close, watch } = useAskBeforeClosing(open, onClose);
  const isReminder = step === 'schedule' || step === 'doNow';
  const title = isReminder ? 'Add personal alert' : 'Manage Goals';

  function sendMail() {
    const receiver = encodeURIComponent(user.email || user.username || '').replace('%40', '@');
    const text = encodeURIComponent(titleOf(goal));
    openExternal(`mailto:${receiver}?subject=${text}&body=${text}`);
  }

  function stash() {
    onClose();
    onStash();
  }

  const actions = (
    <>
      <Box sx={{ flex: 1, paddingLeft: 1 }}>
        <HelpButton family="followup" about={title} />
      </Box>
      <Button variant="outlined" onClick={close}>
        Close
      </Button>
    </>
  );

  return (
    <SmallDialog open={open} onClose={close} title={title} tint={tint} actions={actions}>
      {isReminder &&
        watch(
          <ReminderForm
            userId={user.uid}
            user={user}
            senderName={user.username}
            preMessage={titleOf(goal)}
            preContext={step === 'doNow' ? 'Important and urgent moment' : 'Remember to work on your Moment'}
            urgent={step === 'doNow'}
            addCalendar
          />,
        )}
      {step === 'delegate' && (
        <Stack spacing={2} sx={{ textAlign: 'center' }}>
          <Typography>Non-important but urgent tasks can often be delegated.</Typography>
          <Typography color="info">
            Wouldn't it be great if you sent yourself and another person an email message as a reminder?
          </Typography>
          <Button {...button} startIcon={<MailIcon />} onClick={oncePerTap(sendMail)}>
            Send Email
          </Button>
        </Stack>
      )}
      {step === 'stash' && (
        <Stack spacing={2}>
          <Typography>
            In most cases, you can remove goals that are not urgent or important from your priority list.
          </Typography>
          <Typography color="info">
            When you click 'Stash', this goal will be hidden from your list.
          </Typography>
          <Button {...button} startIcon={<StashIcon />} onClick={oncePerTap(stash)}>
            Stash
          </Button>
          <Typography variant="body2" color="textSecondary">
            Don't worry, Velmo will bring this goal up again if necessary.
          </Typography>
        </Stack>
      )}
    </SmallDialog>
  );
}
