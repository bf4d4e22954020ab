import { isCoachee } from '@/core/data/session/roles';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import { experienceOf } from '@/core/data/user/counters';
import { useEngagements } from '@/features/xp/useEngagements';
import { PlanSummary } from './header/PlanSummary';
import { AiCoachSuggestionCard } from './path/AiCoachSuggestionCard';
import { CoachingPlanCard } from './path/CoachingPlanCard';

const XP_FOR_SUGGESTIONS = 5;

/** The cards of the coaching plan with the progress made in it, as the insights show them. */
export function PlanProgress() {
  const user = useSessionUser();
  return (
    <>
      <PlanSummary />
      <CoachingPlanCard engagements={useEngagements()} />
      {experienceOf(user) >= XP_FOR_SUGGESTIONS && !isCoachee(user) && <AiCoachSuggestionCard />}
    </>
  );
}
