import Button from '@mui/material/Button';
import Dialog from '@mui/material/Dialog';
import DialogActions from '@mui/material/DialogActions';
import DialogContent from '@mui/material/DialogContent';
import Typography from '@mui/material/Typography';
import { useEffect, useState } from 'react';
import { useStore } from 'zustand';
import { isSecondClick } from '@/core/widgets/isSecondClick';
import { LoadingProgress } from '@/core/widgets/status/LoadingProgress';
import { closeEntryDialog, entryProgress } from '../entry/entryProgress';
import { ProblemText } from './ProblemText';

/** Shows a sign-in or sign-up at work, or why it failed. Closing it stops only a wait for another window. */
export function EntryDialog() {
  const progress = useStore(entryProgress);
  // While it fades out, it keeps saying what it said.
  const [shown, setShown] = useState(progress);
  if (progress.isDialogOpen && progress !== shown) setShown(progress);
  const { activity, remark, problem } = shown;

  // "Back" leaves the page that the dialog speaks of.
  useEffect(() => {
    window.addEventListener('popstate', closeEntryDialog);
    return () => window.removeEventListener('popstate', closeEntryDialog);
  }, []);

  return (
    <Dialog
      open={progress.isDialogOpen}
      onClose={(event) => isSecondClick(event) || closeEntryDialog()}
      fullWidth
      maxWidth="xs"
      slotProps={{ paper: { 'aria-label': activity ?? 'That did not work' } }}
    >
      <DialogContent sx={{ textAlign: 'center' }}>
        {problem ? (
          <ProblemText problem={problem} />
        ) : (
          <LoadingProgress type="LoadingPageAnimated" loadingText={activity} />
        )}
        <Typography role="status">{remark}</Typography>
      </DialogContent>
      <DialogActions sx={{ justifyContent: 'center' }}>
        <Button variant="outlined" color="secondary" onClick={closeEntryDialog}>
          Close
        </Button>
      </DialogActions>
    </Dialog>
  );
}
