import Box from '@mui/material/Box';
import Dialog, { type DialogProps } from '@mui/material/Dialog';
import DialogActions from '@mui/material/DialogActions';
import DialogContent from '@mui/material/DialogContent';
import DialogTitle from '@mui/material/DialogTitle';
import Typography from '@mui/material/Typography';
import { type ReactNode, type SyntheticEvent, useState } from 'react';
import { useCloseOnBack } from '@/core/platform/back/useCloseOnBack';
import { useAskBeforeUnload } from '@/core/platform/useAskBeforeUnload';
import { isSecondClick } from '../isSecondClick';
import { tintedTop } from './tintedTop';
import { WhileSaving } from './WhileSaving';

interface Props {
  open: boolean;
  onClose: () => void;
  title: ReactNode;
  /** Messages that stay in sight above the actions, however far the content scrolls. */
  status?: ReactNode;
  /** A colour along the top of the title. */
  tint?: string;
  actions?: ReactNode;
  /** Makes the dialog a form: Enter in a field and a button of type "submit" call this. */
  onSubmit?: () => void;
  /** What is in the dialog is being saved, and takes no input. */
  busy?: boolean;
  /** Whether it holds unsaved work. Only its buttons may drop that: others, such as Escape or a reload, say so or ask. */
  holdsWork?(): boolean;
  maxWidth?: DialogProps['maxWidth'];
  children?: ReactNode;
}

/** A pop-up for one question or one field. */
export function SmallDialog({
  open,
  onClose,
  title,
  tint,
  status,
  actions,
  onSubmit,
  busy,
  holdsWork,
  maxWidth = 'xs',
  children,
}: Props) {
  const [isWarned, setWarned] = useState(false);
  // While it is being saved, nothing is lost.
  const mayLose = () => !busy && Boolean(holdsWork?.());
  const slipAway = () => (mayLose() ? setWarned(true) : onClose());
  useCloseOnBack(open, slipAway);
  useAskBeforeUnload(open, mayLose);

  function submit(event: SyntheticEvent) {
    event.preventDefault();
    // React would hand the event on through the portal, to a form around this dialog.
    event.stopPropagation();
    onSubmit?.();
  }

  const parts = (
    <>
      <DialogTitle
        sx={tint ? { ...tintedTop(tint), backgroundColor: 'backPaper', color: 'paperText' } : undefined}
      >
        {title}
      </DialogTitle>
      <DialogContent>
        <WhileSaving busy={busy}>{children}</WhileSaving>
      </DialogContent>
      {(status || isWarned) && (
        <Box sx={{ paddingInline: 3 }}>
          {status}
          {isWarned && mayLose() && (
            <Typography role="alert" sx={{ color: 'errorText' }}>
              Your changes are not saved yet. "Cancel" closes without saving them.
            </Typography>
          )}
        </Box>
      )}
      {actions && <DialogActions>{actions}</DialogActions>}
    </>
  );
  return (
    <Dialog
      open={open}
      onClose={(event) => isSecondClick(event) || slipAway()}
      onInput={() => setWarned(false)}
      fullWidth
      maxWidth={maxWidth}
      slotProps={{ paper: { sx: { margin: 2, width: '100%' } } }}
    >
      {onSubmit ? (
        <form noValidate onSubmit={submit} style={{ display: 'contents' }}>
          {parts}
        </form>
      ) : (
        parts
      )}
    </Dialog>
  );
}
