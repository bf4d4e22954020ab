import type { Query, WithId } from '@/core/data/gateway/database';
import type { Live } from '@/core/data/live/useLive';
import { useQuery } from '@/core/data/live/useQuery';

/**
 * The rows of a staff list. The device often holds a few of them from other screens; the rest would arrive late, and
 * move them under the pointer.
 */
export const useStaffRows = <T>(query: Query<T> | undefined): Live<WithId<T>[]> =>
  useQuery(query, { waitsForServer: true });
