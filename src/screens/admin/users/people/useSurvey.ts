import { useEffect, useState } from 'react';
import { useGateway } from '@/core/data/gateway/GatewayContext';
import type { Status } from '@/core/data/live/useLive';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import { type Survey, surveyUsers } from './surveyUsers';
import { NO_FILTERS, type UserFilters } from './userFilters';

/** The survey grows while the status is "loading", and keeps what it has when a later page fails. */
export function useSurvey() {
  const gateway = useGateway();
  const { programs } = useSessionUser();
  const [request, setRequest] = useState({ filters: NO_FILTERS, editions: programs });
  const [result, setResult] = useState<{ of: typeof request; survey?: Survey; status: Status }>();

  useEffect(() => {
    let isWanted = true;
    let survey: Survey | undefined;
    const show = (status: Status) => isWanted && setResult({ of: request, survey, status });

    async function load() {
      for await (survey of surveyUsers(gateway, request.filters, request.editions)) {
        if (!isWanted) return;
        show('loading');
      }
      show('ready');
    }
    load().catch((error) => {
      console.error(error);
      show('failed');
    });
    return () => {
      isWanted = false;
    };
  }, [gateway, request]);

  const current = result?.of === request ? result : undefined;
  return {
    filters: request.filters,
    survey: current?.survey,
    status: current?.status ?? 'loading',
    /** Starts from the first page again, and drops the load that is running. */
    reload: (change: Partial<UserFilters> = {}) =>
      setRequest({ filters: { ...request.filters, ...change }, editions: programs }),
  };
}
