import InsightsIcon from '@mui/icons-material/InsightsRounded';
import Tab from '@mui/material/Tab';
import Tabs from '@mui/material/Tabs';
import { useNavigate } from 'react-router';
import { useIsDesktop } from '@/core/platform/screen/useScreen';
import { useScreenView } from '@/core/platform/useScreenView';
import { ROUTES } from '@/core/routes';
import { CardColumn } from '@/core/widgets/page/CardColumn';
import { HeaderCard } from '@/core/widgets/page/HeaderCard';
import { HeaderTitle } from '@/core/widgets/page/HeaderTitle';
import { SideCard } from '@/core/widgets/page/SideCard';
import { PlanProgress } from '@/features/plan/PlanProgress';
import { CompactBar } from '@/features/tutorials/CompactBar';
import { HelpButton } from '@/features/tutorials/HelpButton';

const PLAN_TAB = 'Coaching Plan';

/** "Insights": the coaching plan with the progress made in it. */
export function StatsPage() {
  useScreenView('PageStats');

  return (
    <CardColumn side={<SideTabs />} header={<Header />}>
      <PlanProgress />
    </CardColumn>
  );
}

function Header() {
  const isDesktop = useIsDesktop();
  return (
    <HeaderCard>
      <HeaderTitle Icon={InsightsIcon} title="Insights">
        <HelpButton family="insights" about="Insights" />
      </HeaderTitle>
      {!isDesktop && (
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
