import { useEffect, useEffectEvent, useMemo, useState } from 'react';
import { useStore } from 'zustand';
import { useGateway } from '@/core/data/gateway/GatewayContext';
import { followDocument } from '@/core/data/live/useDocument';
import type { InsightRecord } from '@/core/data/records/insight';
import { TOTAL_CHAIN } from '@/core/data/user/badgeChains';
import { type Badge, earnedBadges, openBadge } from '../badges/badgeLists';
import { completeBadge } from '../badges/completeBadge';
import { createRewardPlayer } from './createRewardPlayer';
import type { Moment, Occasions } from './rewards';

/** What a host asks to be played, besides what the statistics call for. */
export interface Requests {
  /** Lost when it comes while something plays, or came before the bar was there. */
  moment?: Moment;
  /** One point. It waits while something plays. */
  plusOne?: boolean;
  /** The request has been taken: the host withdraws `moment` and `plusOne`, so that they can come again. */
  onMomentDone?(): void;
}

export function useRewards(uid: string, occasions: Omit<Occasions, 'lastIntent'>, requests: Requests) {
  const gateway = useGateway();
  const player = useMemo(
    () => createRewardPlayer(({ id }) => completeBadge(gateway, uid, id)),
    [gateway, uid],
  );
  const { playing, chain } = useStore(player.store);

  const see = useEffectEvent((insight: InsightRecord = {}) => player.see(insight, occasions));
  useEffect(() => {
    // The device's copy may be days old, and the server's would then look like a gain.
    const stop = followDocument(gateway.insight(uid), (insight, confirmed) => confirmed && see(insight));
    return () => {
      stop();
      player.stop();
    };
  }, [gateway, uid, player]);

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
  const checkChain = useEffectEvent(() => logBrokenChain(occasions.badges));
  useEffect(() => {
    if (isLastPoint) checkChain();
  }, [isLastPoint]);

  return { playing, chain, skip: player.skip };
}

/** Only a hint for whoever looks after the back end: an earned badge stays, whatever follows it. */
function logBrokenChain(badges: readonly Badge[]) {
  const { latestTotal } = earnedBadges(badges);
  if (latestTotal && openBadge(badges, TOTAL_CHAIN)?.parent !== latestTotal.id) {
    console.info(`No open badge follows ${latestTotal.id}`);
  }
}
