import InsightsIcon from '@mui/icons-material/InsightsRounded';
import { useState } from 'react';
import { useLocation } from 'react-router';
import { useScreenView } from '@/core/platform/useScreenView';
import { PlanProgress } from '@/features/plan/PlanProgress';
import { type Pane, TabbedScreen } from '@/features/tutorials/TabbedScreen';

/** "Insights": the coaching plan with the progress made in it. */
export function StatsPage() {
  useScreenView('PageStats');
  const [tab, setTab] = useState<string>(useLocation().state?.startTab ?? 'Coaching Plan');

  const panes: Pane[] = [{ value: 'Coaching Plan', content: <PlanProgress /> }];

  return (
    <TabbedScreen
      Icon={InsightsIcon}
      title="Insights"
      side={{ title: 'My Insights', hint: 'How far you have come' }}
      help="insights"
      tabsLabel="Coaching Modules"
      panes={panes}
      value={tab}
      onChange={setTab}
    />
  );
}
