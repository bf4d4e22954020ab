import type { Query, WithId } from '@/core/data/gateway/database';
import type { Live } from '@/core/data/live/useLive';
import { useQuery } from '@/core/data/live/useQuery';

/**
 * The rows of a staff list. The device often holds a few of them from other screens; the rest would arrive late, and
 * move them under the pointer. Plain columns show whatever a field holds; one that reckons with it needs `read`.
 */
export const useStaffRows = <T>(
  query: Query<T> | undefined,
  read?: (row: WithId<T>) => WithId<T>,
): Live<WithId<T>[]> => useQuery(query, { waitsForServer: true, read });
