import Box from '@mui/material/Box';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import { pointsTowards, TOTAL_CHAIN } from '@/core/data/user/badgeChains';
import { lazyComponent } from '@/core/widgets/lazyComponent';
import { earnedBadges, openBadge } from './badges/badgeLists';
import { useBadges } from './badges/useBadges';
import { useMilestones } from './badges/useMilestones';
import { programFigures, totalFigures } from './bar/chipFigures';
import { durationOf } from './bar/createRewardPlayer';
import { FlyingStar } from './bar/FlyingStar';
import { totalOf } from './bar/rewards';
import { type Requests, useRewards } from './bar/useRewards';
import { XPChip } from './bar/XPChip';
import { useInsight } from './useInsight';

export type { Moment } from './bar/rewards';

const RewardOverlay = lazyComponent(() => import('./bar/RewardOverlay'), 'RewardOverlay');

interface Props extends Requests {
  /** No chip: only badges and moments show. */
  hide?: boolean;
  /** Whether a gain plays a star when it brings neither badge nor moment. */
  animateEveryPoint?: boolean;
  /** Whether the person's latest words can make a gain a moment. */
  animateMoments?: boolean;
  /** In place of opening the milestones. */
  onClick?(): void;
}

/** The person's points against the next badge, live, and the rewards that they bring. */
export function XPProgressBar(props: Props) {
  const { hide, animateEveryPoint = true, animateMoments = true, onClick, ...requests } = props;
  const { uid } = useSessionUser();
  const insight = useInsight(uid);
  const badges = useBadges().data;
  const milestones = useMilestones();
  const { playing, chain, skip } = useRewards(uid, { animateEveryPoint, animateMoments }, requests);

  const points = insight.status === 'ready' ? totalOf(insight.data) : undefined;
  const total = totalFigures(points, openBadge(badges, TOTAL_CHAIN));
  // After a program's badge the bar shows the way to that program's next one, until more points come.
  const next = chain && chain !== TOTAL_CHAIN ? openBadge(badges, chain) : undefined;
  const program = next && programFigures(pointsTowards(next, insight.data?.engagements), next);

  return (
    <>
      {!hide && (
        <Box sx={{ position: 'relative', flex: 'none' }}>
          <XPChip
            text={`XP: ${total.label}`}
            tooltip={program ? `${next.title}: ${program.label}` : `Total Points: ${total.label}`}
            percentage={(program ?? total).percentage}
            picture={(next ?? earnedBadges(badges).latestTotal)?.iconUrl}
            isPictureHidden={Boolean(playing)}
            onClick={onClick ?? (() => milestones.show())}
          />
          {playing?.kind === 'points' && (
            <FlyingStar key={playing.run} points={playing.points} duration={durationOf(playing)} />
          )}
        </Box>
      )}
      {playing && playing.kind !== 'points' && (
        <RewardOverlay key={playing.run} reward={playing} onClose={skip} />
      )}
      {milestones.dialog}
    </>
  );
}
