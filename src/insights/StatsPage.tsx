/*
 * Lays out the page from a column of plan cards, a header and a side card. The same tabs serve
 * both places: upright in the side card, and lying in the header on screens other than desktop.
 * The tabs hold no state, since the plan is the selected one for as long as this page is shown and
 * the other leads to another route.
 */
import InsightsIcon from '@mui/icons-material/InsightsRounded';
import Tab from '@mui/material/Tab';
import Tabs from '@mui/material/Tabs';
import { useEffect } from 'react';
import { useNavigate } from 'react-router';
import { HelpButton } from '@/accounts/tutorials/HelpButton';
import { isCoachee } from '@/core/data/session/roles';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import { logAnalyticsEvent } from '@/core/platform/analytics';
import { useScreen } from '@/core/platform/useScreen';
import { ROUTES } from '@/core/routes';
import { CardColumn } from '@/core/widgets/CardColumn';
import { HeaderCard } from '@/core/widgets/HeaderCard';
import { HeaderTitle } from '@/core/widgets/HeaderTitle';
import { SideCard } from '@/core/widgets/SideCard';
import { CompactBar } from '@/home/header/CompactBar';
import { PlanSummary } from '@/home/header/PlanSummary';
import { AiCoachSuggestionCard } from '@/home/path/AiCoachSuggestionCard';
import { CoachingPlanCard } from '@/home/path/CoachingPlanCard';
import { useEngagements } from '@/home/plan/useEngagements';

/**
 * Both the value and the label of the tab. `Tabs` finds the selected tab by this value, so the two
 * uses must match.
 */
const PLAN_TAB = 'Coaching Plan';
const XP_FOR_SUGGESTIONS = 5;

/** "Insights": the coaching plan with the progress made in it. */
export function StatsPage() {
  const user = useSessionUser();
  const engagements = useEngagements();
  // The empty list logs one view per mount, not one for each change of the user or the points.
  useEffect(() => logAnalyticsEvent('screen_view', 'PageStats'), []);

  // The suggestions need at least 5 points and a user who is no coachee. A record without a
  // counter counts as 0.
  return (
    <CardColumn side={<SideTabs />} header={<Header />}>
      <PlanSummary />
      <CoachingPlanCard engagements={engagements} />
      {(user.engagementCounter ?? 0) >= XP_FOR_SUGGESTIONS && !isCoachee(user) && <AiCoachSuggestionCard />}
    </CardColumn>
  );
}

function Header() {
  // Every screen but "desktop" gets the tabs here, once in the card itself and once inside the
  // compact bar.
  const isWide = useScreen().screen === 'desktop';
  return (
    <HeaderCard>
      <HeaderTitle Icon={InsightsIcon} title="Insights">
        <HelpButton family="insights" about="Insights" />
      </HeaderTitle>
      {!isWide && (
        <>
          <StatsTabs />
          <CompactBar title={PLAN_TAB} help="insights">
            <StatsTabs />
          </CompactBar>
        </>
      )}
    </HeaderCard>
  );
}

function SideTabs() {
  return (
    <SideCard Icon={InsightsIcon} title="My Insights" hint="How far you have come">
      <StatsTabs orientation="vertical" />
    </SideCard>
  );
}

/**
 * `orientation` also decides the margin: without it the tabs lie in the header and are drawn 11
 * pixels into the space below them.
 */
function StatsTabs({ orientation }: { orientation?: 'vertical' }) {
  const navigate = useNavigate();
  return (
    <Tabs
      value={PLAN_TAB}
      orientation={orientation}
      aria-label="Coaching Modules"
      sx={{ mb: orientation ? 0 : '-11px' }}
    >
      <Tab value="Home" label="Home" onClick={() => navigate(ROUTES.HOME)} />
      <Tab value={PLAN_TAB} label={PLAN_TAB} />
    </Tabs>
  );
}
