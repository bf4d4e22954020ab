import { useSessionUser } from '@/core/data/session/useSessionUser';
import { useEngagements } from '@/features/xp/useEngagements';
import { CoachingPlanEngagement } from './CoachingPlanEngagement';

/** The panel for the signed-in person, on a screen that has no other use for the statistics. */
export function OwnPlanEngagement({ benchmark }: { benchmark?: number }) {
  const user = useSessionUser();
  const engagements = useEngagements(user.uid);
  return (
    <CoachingPlanEngagement user={user} engagements={engagements} benchmark={benchmark} help="mission" />
  );
}
