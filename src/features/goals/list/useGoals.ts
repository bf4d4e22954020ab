import { useState } from 'react';
import {
  limit,
  orderBy,
  type Query,
  query,
  queryEqual,
  watchGroup,
  where,
} from '@/core/data/gateway/database';
import { useGateway } from '@/core/data/gateway/GatewayContext';
import { lingering } from '@/core/data/live/lingering';
import { useLive } from '@/core/data/live/useLive';
import type { FollowUpRecord } from '@/core/data/records/followUp';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import { type Goal, goalOf } from '../Goal';

export interface Delivery {
  goals: Goal[];
  /** False while the goals are only the device's copy, which may be old. */
  confirmed: boolean;
}

/** Stashed goals and twins are among those read, so a list reads more than it shows. */
const READ_PER_SHOWN = 3;
const NOTHING: Delivery = { goals: [], confirmed: false };

const deliveries = lingering<Query<FollowUpRecord>, Delivery>((source, next, fail) => {
  let last = NOTHING;
  return watchGroup(
    source,
    (record, { id }) => goalOf(record, id),
    (goals, isFromServer) => {
      const confirmed = isFromServer || last.confirmed;
      if (goals !== last.goals || confirmed !== last.confirmed) last = { goals, confirmed };
      next(last, confirmed);
    },
    fail,
  );
}, queryEqual);

interface Wish {
  size: number;
  filter?: ReturnType<typeof where>;
  /** While a goal's dialog is open, the list behind it must not move. */
  isHeld: boolean;
}

/** The signed-in person's newest goals. `delivery` stands still while it is held; `current` never does. */
export function useGoals({ size, filter, isHeld }: Wish) {
  const gateway = useGateway();
  const { uid } = useSessionUser();
  const { data, status, retry } = useLive(
    query(
      gateway.journeyFollowUps(),
      where('userId', '==', uid),
      ...(filter ? [filter] : []),
      orderBy('createdAt', 'desc'),
      limit(READ_PER_SHOWN * size),
    ),
    { ...deliveries, none: NOTHING, isEmpty: ({ goals }) => goals.length === 0 },
  );
  const [held, setHeld] = useState<Delivery>();
  if (isHeld !== Boolean(held)) setHeld(isHeld ? data : undefined);
  const delivery = (isHeld && held) || data;

  const current = (id: string) => [...data.goals, ...delivery.goals].find((goal) => goal.id === id);
  return { delivery, current, status, retry };
}
