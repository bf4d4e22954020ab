import Typography from '@mui/material/Typography';
import type { ReactNode } from 'react';
import type { Live } from '@/core/data/live/useLive';
import { LoadFailure } from './LoadFailure';

interface Props {
  live: Omit<Live<unknown>, 'data'>;
  /** Starts the sentence of a failure: "The goals". */
  what: string;
  /** A failure takes one line, for a list within a card. */
  inline?: boolean;
  /** What stands there meanwhile. A text is drawn as one quiet line. */
  loading?: ReactNode;
  children: ReactNode;
}

/** Its children once what they are made of has been read; until then the loading face, or the failed one. */
export function Loaded({ live, what, inline, loading = 'loading', children }: Props) {
  if (live.status === 'failed') return <LoadFailure inline={inline} what={what} onRetry={live.retry} />;
  if (live.status === 'ready') return children;
  if (typeof loading !== 'string') return loading;
  return (
    <Typography role="status" color="textSecondary">
      {loading}
    </Typography>
  );
}
