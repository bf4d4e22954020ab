import { useEffect, useEffectEvent, useMemo, useState } from 'react';
import { useStore } from 'zustand';
import type { FirebaseGateway } from '@/core/data/gateway/createGateway';
import { documentIn, update } from '@/core/data/gateway/database';
import { useGateway } from '@/core/data/gateway/GatewayContext';
import { inBackground } from '@/core/data/inBackground';
import type { InsightRecord } from '@/core/data/records/insight';
import { TOTAL_CHAIN } from '@/core/data/user/badgeChains';
import { type Badge, earnedBadges, openBadge } from '../badges/badgeLists';
import { useBadges } from '../badges/useBadges';
import { useInsight } from '../useInsight';
import { createRewardPlayer, type Overdue } from './createRewardPlayer';
import type { Moment, Wishes } from './rewards';

/** What a host asks to be played, besides what the statistics call for. */
export interface Requests {
  /** Lost when it comes while something plays, or came before the bar was there. */
  moment?: Moment;
  /** One point. It waits while something plays. */
  plusOne?: boolean;
  /** The request has been taken: the host withdraws `moment` and `plusOne`, so that they can come again. */
  onMomentDone?(): void;
}

/** By person. */
const overdueBadges = new Map<string, Overdue>();

function overdueOf(uid: string): Overdue {
  const overdue = overdueBadges.get(uid) ?? new Map();
  overdueBadges.set(uid, overdue);
  return overdue;
}

export function useRewards(uid: string, wishes: Wishes, requests: Requests) {
  const gateway = useGateway();
  const player = useMemo(
    () => createRewardPlayer(({ id }) => completeBadge(gateway, uid, id), overdueOf(uid)),
    [gateway, uid],
  );
  const { playing, chain } = useStore(player.store);

  // The device's copy may be days old, and the server's would then look like a gain.
  const insight = useInsight(uid, { waitsForServer: true });
  const badges = useBadges({ waitsForServer: true });
  const isConfirmed = insight.status === 'ready' && badges.status === 'ready';
  const see = useEffectEvent((statistics: InsightRecord = {}, own: readonly Badge[]) =>
    player.see(statistics, { badges: own, ...wishes }),
  );
  useEffect(() => {
    if (isConfirmed) see(insight.data, badges.data);
  }, [isConfirmed, insight.data, badges.data]);
  useEffect(() => player.stop, [player]);

  const { moment, plusOne } = requests;
  const request = moment ?? (plusOne && !playing ? 'plusOne' : undefined);
  // With the rewards switched off nobody takes a moment, and it must not burst out when they are switched on.
  const [leftOver, setLeftOver] = useState(moment);
  const take = useEffectEvent((taken: Moment | 'plusOne') => {
    if (taken === 'plusOne') player.play({ kind: 'points', points: 1 });
    else if (taken !== leftOver) player.play({ kind: 'moment', moment: taken });
    setLeftOver(undefined);
    requests.onMomentDone?.();
  });
  useEffect(() => {
    if (request) take(request);
  }, [request]);

  const isLastPoint = playing?.kind === 'points' && playing.points === 1;
  const checkChain = useEffectEvent(() => logBrokenChain(badges.data));
  useEffect(() => {
    if (isLastPoint) checkChain();
  }, [isLastPoint]);

  return { playing, chain, skip: player.skip };
}

/** The back end answers by opening the next badge of the chain. */
function completeBadge(gateway: FirebaseGateway, uid: string, badgeId: string) {
  const badge = documentIn(gateway.userCollection(uid, 'badges'), badgeId);
  inBackground(gateway, update(badge, { completed: true }), 'completeBadge');
}

/** Only a hint for whoever looks after the back end: an earned badge stays, whatever follows it. */
function logBrokenChain(badges: readonly Badge[]) {
  const { latestTotal } = earnedBadges(badges);
  if (latestTotal && openBadge(badges, TOTAL_CHAIN)?.parent !== latestTotal.id) {
    console.info(`No open badge follows ${latestTotal.id}`);
  }
}
