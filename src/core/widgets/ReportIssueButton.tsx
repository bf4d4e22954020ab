import OutlinedFlagIcon from '@mui/icons-material/OutlinedFlag';
import Box from '@mui/material/Box';
import Button from '@mui/material/Button';
import IconButton from '@mui/material/IconButton';
import TextField from '@mui/material/TextField';
import Tooltip from '@mui/material/Tooltip';
import Typography from '@mui/material/Typography';
import { useState } from 'react';
import { logError } from '@/core/data/errors/logError';
import { useGateway } from '@/core/data/gateway/GatewayContext';
import { useSave } from '@/core/data/useSave';
import { SmallDialog } from './dialogs/SmallDialog';
import { InfoAlert } from './status/InfoAlert';
import { SaveStatus } from './status/SaveStatus';

interface Props {
  /** What kind of thing is reported. */
  issue?: string;
  /** Which one. */
  item?: string;
  /** Whatever else helps staff to find it. */
  dict?: object;
  title?: string;
  /** "absolute" lays the button over what follows, so that it takes no height. */
  position?: 'absolute';
  /** At the very end of its row, where it otherwise leaves room for another button. */
  isFlush?: boolean;
}

export function ReportIssueButton({ issue, item, dict = {}, title, position, isFlush }: Props) {
  const gateway = useGateway();
  const { state, busy, save, reset } = useSave();
  const [isOpen, setOpen] = useState(false);
  const [comment, setComment] = useState('');

  async function submit() {
    const isSent = await save(async () => {
      const isStored = await logError(
        gateway,
        issue || 'unknown',
        item || 'unknown',
        comment,
        JSON.stringify(dict),
      );
      if (!isStored) throw new Error('Your report could not be sent. Please try again.');
    });
    if (isSent) setOpen(false);
  }

  return (
    // The button sits in cards that open on a click, and React hands the dialog's clicks up to them as well.
    <Box
      onClick={(event) => event.stopPropagation()}
      sx={{
        position: 'relative',
        zIndex: 1,
        width: 'fit-content',
        margin: isFlush ? '0 0 0 auto' : '0 40px 0 auto',
        height: position && 0,
      }}
    >
      <Tooltip title="Report Issue">
        <IconButton size="small" onClick={() => setOpen(true)} sx={{ color: 'mutedText' }}>
          <OutlinedFlagIcon fontSize="small" />
        </IconButton>
      </Tooltip>
      <SmallDialog
        open={isOpen}
        onClose={() => setOpen(false)}
        onSubmit={submit}
        title={title || 'Report Issue'}
        maxWidth="sm"
        actions={
          <>
            <Button variant="outlined" onClick={() => setOpen(false)}>
              Cancel
            </Button>
            <Button type="submit" loading={busy}>
              Submit
            </Button>
          </>
        }
      >
        <Typography gutterBottom>Please let us know if something is wrong by clicking on submit.</Typography>
        <TextField
          value={comment}
          onChange={(event) => setComment(event.target.value)}
          placeholder="Please describe the issue..."
          slotProps={{ htmlInput: { 'aria-label': 'Description of the issue' } }}
          multiline
          minRows={3}
          fullWidth
          autoFocus
        />
        <SaveStatus state={state} />
      </SmallDialog>
      <InfoAlert
        alertText="Thank you for reporting this issue!"
        alertOpenEvent={state.status === 'saved'}
        closeHandler={reset}
        openOnClick
      />
    </Box>
  );
}
