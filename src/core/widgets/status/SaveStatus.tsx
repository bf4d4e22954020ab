import Typography from '@mui/material/Typography';
import type { SaveState } from '@/core/data/useSave';
import { WAITING_TEXT } from '@/core/data/whenWaiting';

interface Props {
  state: SaveState;
  savingText?: string;
  /** Shown after a success; without it a success says nothing. */
  savedText?: string;
  /** Shown in place of the error's own message. */
  failedText?: string;
}

/** The line that tells how a write from `useSave` is doing. */
export function SaveStatus({ state, savingText, savedText, failedText }: Props) {
  if (state.status === 'failed') {
    return (
      <Typography role="alert" color="error" sx={{ marginTop: 1 }}>
        {failedText ?? state.message}
      </Typography>
    );
  }
  // Always there, since a screen reader announces only what changes within a region that it knows.
  return (
    <Typography
      role="status"
      color={state.status === 'saved' ? 'success' : 'textSecondary'}
      sx={{ '&:not(:empty)': { marginTop: 1 } }}
    >
      {state.status === 'saving' && savingText}
      {state.status === 'waiting' && WAITING_TEXT}
      {state.status === 'saved' && savedText}
    </Typography>
  );
}
