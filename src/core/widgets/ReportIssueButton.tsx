import OutlinedFlagIcon from '@mui/icons-material/OutlinedFlag';
import Box from '@mui/material/Box';
import IconButton from '@mui/material/IconButton';
import TextField from '@mui/material/TextField';
import Tooltip from '@mui/material/Tooltip';
import Typography from '@mui/material/Typography';
import { useState } from 'react';
import { logError } from '@/core/data/errors/logError';
import { useGateway } from '@/core/data/gateway/GatewayContext';
import { EditDialog } from './dialogs/EditDialog';
import { InfoAlert } from './status/InfoAlert';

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
  const [isOpen, setOpen] = useState(false);
  const [isSent, setSent] = useState(false);
  const [comment, setComment] = useState('');

  async function send() {
    const isStored = await logError(
      gateway,
      issue || 'unknown',
      item || 'unknown',
      comment,
      JSON.stringify(dict),
    );
    if (!isStored) throw new Error('Your report could not be sent. Please try again.');
    setSent(true);
    setComment('');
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
      <EditDialog
        open={isOpen}
        title={title || 'Report Issue'}
        maxWidth="sm"
        saveLabel="Submit"
        onSave={send}
        onClose={() => setOpen(false)}
      >
        <Typography>Please let us know if something is wrong by clicking on submit.</Typography>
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
      </EditDialog>
      <InfoAlert
        alertText="Thank you for reporting this issue!"
        alertOpenEvent={isSent}
        closeHandler={() => setSent(false)}
        openOnClick
      />
    </Box>
  );
}
