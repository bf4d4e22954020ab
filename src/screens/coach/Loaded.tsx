import Typography from '@mui/material/Typography';
import type { ReactNode } from 'react';
import type { Live } from '@/core/data/live/useLive';
import { LoadFailure } from '@/core/widgets/status/LoadFailure';

interface Props {
  live: Omit<Live<unknown>, 'data'>;
  /** Starts the sentence of a failure: "The goals". */
  what: string;
  loadingText?: string;
  children: ReactNode;
}

/** Its children once something is read; until then a line that says so, or why not. */
export function Loaded({ live, what, loadingText = 'loading', children }: Props) {
  if (live.status === 'failed') return <LoadFailure inline what={what} onRetry={live.retry} />;
  if (live.status === 'ready') return children;
  return (
    <Typography role="status" color="textSecondary">
      {loadingText}
    </Typography>
  );
}
