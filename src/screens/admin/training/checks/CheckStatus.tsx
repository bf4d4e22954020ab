import Typography from '@mui/material/Typography';
import type { CheckState } from './useListCheck';

export function CheckStatus({ state }: { state: CheckState }) {
  if (state.status === 'failed') {
    return (
      <Typography role="alert" variant="body2" color="error">
        The parser gave no answer for {state.failures} of the sentences, so the list gets no figure. Open it
        again to check once more.
      </Typography>
    );
  }
  return (
    state.status === 'running' && (
      <Typography role="status" variant="body2" color="textSecondary">
        Checking against the parser...
      </Typography>
    )
  );
}
