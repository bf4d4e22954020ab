import { useEffect, useRef } from 'react';
import { useLocation } from 'react-router';
import { isCoachee } from '@/core/data/session/roles';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import { experienceOf } from '@/core/data/user/counters';
import { BelowTheFold } from '@/core/widgets/page/BelowTheFold';
import { useInsight } from '@/features/xp/useInsight';
import { EngagementProgressOverview } from './engagement/EngagementProgressOverview';
import { PlanSummary } from './header/PlanSummary';
import { AiCoachSuggestionCard } from './path/AiCoachSuggestionCard';
import { CoachingPlanCard } from './path/CoachingPlanCard';
import { scrollToPlan } from './path/scrollToPlan';

const XP_FOR_SUGGESTIONS = 5;

/** The cards of the coaching plan with the progress made in it, as the insights show them. */
export function PlanProgress({ onAssess }: { onAssess(): void }) {
  const user = useSessionUser();
  const { data: insight, status } = useInsight(user.uid);
  return (
    <>
      <PlanSummary />
      <BelowTheFold>
        <EngagementProgressOverview user={user} insight={insight} onAssess={onAssess} />
        <CoachingPlanCard engagements={insight?.engagements} />
        {experienceOf(user) >= XP_FOR_SUGGESTIONS && !isCoachee(user) && <AiCoachSuggestionCard />}
        {status !== 'loading' && <WayToPlan />}
      </BelowTheFold>
    </>
  );
}

/** Who came to change the plan is led to its card, far down on a phone. Stands below it, to be drawn no earlier. */
function WayToPlan() {
  const isSought = useLocation().state?.startTab === 'Coaching Plan';
  const wasShown = useRef(false);
  useEffect(() => {
    if (isSought && !wasShown.current) scrollToPlan();
    wasShown.current = true;
  }, [isSought]);
  return null;
}
