import type { ReactNode } from 'react';
import type { Live } from '@/core/data/live/useLive';
import { LoadFailure } from '@/core/widgets/status/LoadFailure';
import { StaffLoading } from '@/screens/admin/frames/list/StaffPage';

interface Props {
  of: Pick<Live<unknown>, 'status' | 'retry'>;
  /** Starts the sentence of a failure. */
  what?: string;
  loading?: ReactNode;
  children: ReactNode;
}

/** Shows its children once what they are made of has been read. */
export function LinesFace({
  of: { status, retry },
  what = 'The lines',
  loading = <StaffLoading />,
  children,
}: Props) {
  if (status === 'failed') return <LoadFailure what={what} onRetry={retry} />;
  return status === 'loading' ? loading : children;
}
