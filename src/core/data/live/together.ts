import type { Live, Status } from './useLive';

type Read = Omit<Live<unknown>, 'data'>;

/** Several reads under one face: one "Try again" repeats all that have failed. */
export function together(reads: Read[]): Read {
  const withStatus = (wanted: Status) => reads.filter(({ status }) => status === wanted);
  return {
    status: (['failed', 'loading'] as const).find((status) => withStatus(status).length > 0) ?? 'ready',
    retry() {
      for (const read of withStatus('failed')) read.retry();
    },
  };
}
