/*
 * Loads questionnaires through a live query for the given user and turns what it found into the
 * offered ones.
 */
import { useGateway } from '@/core/data/gateway/GatewayContext';
import type { Live } from '@/core/data/live/useLive';
import { useQuery } from '@/core/data/live/useQuery';
import type { UserRecord } from '@/core/data/records/user';
import {
  type OfferedQuestionnaires,
  offeredQuestionnaires,
  questionnairesQuery,
} from './offeredQuestionnaires';

/** The questionnaires of a person, who may be a coach's client. */
export function useQuestionnaires(user: UserRecord): Live<OfferedQuestionnaires> {
  const found = useQuery(questionnairesQuery(useGateway(), user));
  // The new data stands after the spread, so it replaces the raw records while the query's other
  // fields pass through.
  return { ...found, data: offeredQuestionnaires(found.data, user) };
}
