/*
 * Builds the tabs of the insights screen from the person's counters and assessments. Three panes
 * are always there; the other two depend on points and chats. The chosen tab is kept here, while
 * useAssessments supplies both the handlers that the panes call and the dialogs drawn beside the
 * screen.
 */
import { useState } from 'react';
import { useLocation } from 'react-router';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import { chatsOf, experienceOf } from '@/core/data/user/counters';
import { useScreenView } from '@/core/platform/useScreenView';
import { PAGE_ICONS } from '@/core/widgets/page/pageIcons';
import { PersonalityResultCard } from '@/features/assessments/results/PersonalityResultCard';
import { SelfAssessmentTiles } from '@/features/assessments/SelfAssessmentTiles';
import { useAssessments } from '@/features/assessments/useAssessments';
import { type Pane, TabbedScreen } from '@/features/frames/TabbedScreen';
import { SessionTimeline } from '@/features/goals/sessions/SessionTimeline';
import { PlanProgress } from '@/features/plan/PlanProgress';
import { MilestonesPanel } from '@/features/xp/badges/MilestonesPanel';
import { EngagementStats } from './EngagementStats';
import { UnlockCard } from './UnlockCard';

const XP_FOR_ENGAGEMENT = 30;
/**
 * Chats decide whether the mood pane appears at all; points decide what it holds. With 4 chats and
 * 40 points the tab is there but shows the UnlockCard, and from 150 points it shows the timeline.
 */
const CHATS_FOR_MOODS = 4;
const XP_FOR_MOODS = 150;

/** "Insights": a person's plan, milestones and points. Some panes come only with experience. */
export function StatsPage() {
  useScreenView('PageStats');
  const user = useSessionUser();
  // A link can name the first tab in its location state, which is null on a plain visit. It is
  // read only on the first drawing; after that the person's choice counts. The name has to equal a
  // pane's value.
  const [tab, setTab] = useState<string>(useLocation().state?.startTab ?? 'Coaching Plan');
  const assessments = useAssessments(user);

  // A condition that fails leaves false in the list, which is filtered out before the panes are
  // handed on. The personality result likewise waits until an assessment date is stored.
  const panes: (Pane | false)[] = [
    { value: 'Coaching Plan', content: <PlanProgress onAssess={assessments.openThrivingSurvey} /> },
    {
      value: 'Assessments',
      content: (
        <>
          <SelfAssessmentTiles standsAlone user={user} onOpen={assessments.open} />
          {user.userAssessmentUpdatedAt && (
            <PersonalityResultCard user={user} of="OCEAN" onClick={assessments.openPersonalityTest} />
          )}
        </>
      ),
    },
    { value: 'Milestones', content: <MilestonesPanel /> },
    experienceOf(user) >= XP_FOR_ENGAGEMENT && {
      value: 'Engagement',
      label: 'Engagement Stats',
      content: <EngagementStats uid={user.uid} />,
    },
    chatsOf(user) >= CHATS_FOR_MOODS && {
      value: 'Mood Levels',
      content:
        experienceOf(user) >= XP_FOR_MOODS ? (
          <SessionTimeline userId={user.uid} user={user} />
        ) : (
          <UnlockCard what="Mood Levels" points={XP_FOR_MOODS} />
        ),
    },
  ];

  return (
    <>
      <TabbedScreen
        Icon={PAGE_ICONS.Insights}
        title="Insights"
        side={{ title: 'My Insights', hint: 'How far you have come' }}
        help="insights"
        tabsLabel="Coaching Modules"
        panes={panes.filter((pane) => pane !== false)}
        value={tab}
        onChange={setTab}
      />
      {assessments.dialogs}
    </>
  );
}
