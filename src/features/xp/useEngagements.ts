import type { Engagements } from '@/core/data/records/insight';
import { useInsight } from './useInsight';

/** A person's points; nothing until they have arrived. */
export const useEngagements = (uid: string): Engagements | undefined => useInsight(uid).data?.engagements;
