import dayjs from 'dayjs';
import { useState } from 'react';
import { query, where } from '@/core/data/gateway/database';
import { useGateway } from '@/core/data/gateway/GatewayContext';
import { useQuery } from '@/core/data/live/useQuery';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import { now } from '@/core/platform/clock';
import { LoadFailure } from '@/core/widgets/status/LoadFailure';
import { UNKNOWN, weeklyFigures } from './chipFigures';
import { XPChip } from './XPChip';

/** The points of the last seven days against the weekly target. */
export function WeeklyBar({ onClick }: { onClick(): void }) {
  const user = useSessionUser();
  // On the hour, so that coming back to the screen asks the same query and finds it answered.
  const [since] = useState(() => dayjs(now()).subtract(7, 'day').startOf('hour').toDate());
  const { data, status, retry } = useQuery(
    query(
      useGateway().insightsEngagement(),
      where('userId', '==', user.uid),
      where('createdAt', '>=', since),
    ),
  );
  if (status === 'failed') return <LoadFailure what="The points of this week" inline onRetry={retry} />;
  const { label, percentage } = status === 'ready' ? weeklyFigures(data, user) : UNKNOWN;

  return (
    <XPChip
      large
      text={`New XP: ${label}`}
      tooltip={`Total Points: ${label}`}
      percentage={percentage}
      onClick={onClick}
    />
  );
}
