/*
 * The page where a coach looks at insights and manages teams and users, split into three tabs. The
 * page owns the chosen tab and hands it to every tab bar and to Panels, which loads the teams once
 * and passes them to each panel. On a desktop there is a side card with a second tab bar and a
 * support drawer; on narrower screens a compact bar repeats the tabs, and only the team insights
 * are offered.
 */
import Box from '@mui/material/Box';
import Button from '@mui/material/Button';
import Card from '@mui/material/Card';
import Typography from '@mui/material/Typography';
import { Activity, type ComponentType, useState } from 'react';
import { Link, useLocation } from 'react-router';
import { scrollToTop } from '@/core/platform/screen/scroller';
import { useIsDesktop } from '@/core/platform/screen/useScreen';
import { ROUTES } from '@/core/routes';
import { lazyComponent } from '@/core/widgets/lazyComponent';
import { HeaderCard } from '@/core/widgets/page/HeaderCard';
import { HeaderTitle } from '@/core/widgets/page/HeaderTitle';
import { PAGE_ICONS } from '@/core/widgets/page/pageIcons';
import { SideCard } from '@/core/widgets/page/SideCard';
import { LoadFailure } from '@/core/widgets/status/LoadFailure';
import { LoadingProgress } from '@/core/widgets/status/LoadingProgress';
import { CompactBar } from '@/features/frames/CompactBar';
import { SupportBrandDrawer } from '@/features/support/brand/SupportBrandDrawer';
import { PANEL_TABS, type PanelTab, PanelTabs } from '@/features/support/PanelTabs';
import { MyUsersPanel } from './insights/MyUsersPanel';
import { TeamInsights } from './insights/TeamInsights';
import { COLUMN } from './layout';
import { ManageUsers } from './members/ManageUsers';
import type { CoachTeams } from './teams/coachTeams';
import { ManageTeams } from './teams/ManageTeams';
import { useCoachTeams } from './teams/useCoachTeams';

/**
 * Loaded on demand, which here means when the tutorial is first opened.
 */
const TutorialPager = lazyComponent(() => import('@/features/tutorials/TutorialPager'), 'TutorialPager');

/**
 * Typed by PanelTab, so a new tab does not compile until it has a panel here.
 */
const PANELS: Record<PanelTab, ComponentType<{ teams: CoachTeams }>> = {
  'User Insights': MyUsersPanel,
  'Manage Teams': ManageTeams,
  'Manage Users': ManageUsers,
};

// The right edge is left to the round buttons of the drawer.
const WIDE = { display: 'grid', gridTemplateColumns: '2fr minmax(0, 10fr)', gap: 2, pl: 2, pr: 10, pt: 1 };

/** The coach's workplace. A link may name the tab to open in its state, as `value`. */
export function UsersPanelPage() {
  const isDesktop = useIsDesktop();
  // Router state can be missing or hold anything, so it is only compared with the known tab names
  // below.
  const wanted = useLocation().state?.value;
  // An unknown or missing name opens the first tab. The link counts only when the page is mounted;
  // afterwards the tab changes through `choose` alone.
  const [tab, setTab] = useState(PANEL_TABS.find((name) => name === wanted) ?? PANEL_TABS[0]);

  // Scrolls up first, since the new panel would otherwise appear at the scroll position of the old
  // one.
  function choose(chosen: PanelTab) {
    scrollToTop();
    setTab(chosen);
  }
  // Used in the header card and, on narrow screens, again in the compact bar. Both work on the
  // same state and cannot disagree.
  const tabs = <PanelTabs value={tab} onChange={choose} />;

  return (
    <Box sx={isDesktop ? WIDE : { maxWidth: 760, mx: 'auto' }}>
      {isDesktop && (
        <Box sx={{ position: 'sticky', top: 88, alignSelf: 'start' }}>
          <SideCard Icon={PAGE_ICONS.Users} title="Users Panel" hint="Manage users, clients & teams">
            <Button component={Link} to={ROUTES.HOME} variant="outlined" color="secondary" size="small">
              Home
            </Button>
            <PanelTabs vertical value={tab} onChange={choose} />
          </SideCard>
        </Box>
      )}
      <Box sx={{ ...COLUMN, gap: 2 }}>
        <HeaderCard>
          <HeaderTitle Icon={PAGE_ICONS.Users} title={isDesktop ? 'Users Panel' : tab}>
            {null}
          </HeaderTitle>
          {tabs}
          {!isDesktop && <CompactBar title={tab}>{tabs}</CompactBar>}
        </HeaderCard>
        <Box sx={{ ...COLUMN, gap: 2, px: isDesktop ? 0 : 1.5 }}>
          <Panels tab={tab} />
          <Tutorial />
        </Box>
      </Box>
      {isDesktop && <SupportBrandDrawer />}
    </Box>
  );
}

/** A panel is built when it is first shown, and keeps its selection while another is. */
function Panels({ tab }: { tab: PanelTab }) {
  const { data: teams, status, retry } = useCoachTeams();
  const isDesktop = useIsDesktop();
  // The tabs shown so far, in the order of their first visit. It only grows.
  const [visited, setVisited] = useState([tab]);
  // Setting state while rendering makes React render again at once, before the children are drawn.
  // The check is what ends this: opened on "Manage Teams" and switched to "User Insights", the
  // list becomes both names, and the next pass adds nothing.
  if (!visited.includes(tab)) setVisited([...visited, tab]);

  // The returns below come after all hooks, whose order must not depend on the status or the
  // width.
  if (status === 'failed') return <LoadFailure what="Your teams" onRetry={retry} />;
  if (status === 'loading') {
    return <LoadingProgress type="LinearProgress" loadingText="loading users" />;
  }
  // A narrow screen shows the team insights on every tab, with a note above them on the two
  // managing tabs. Narrowing a window takes the panels down and their selections with them;
  // widening it builds all visited ones anew.
  if (!isDesktop) {
    return (
      <>
        {tab !== 'User Insights' && (
          <Typography>
            Please open this panel in a wide window on a computer to manage your teams and users.
          </Typography>
        )}
        <TeamInsights teams={teams} />
      </>
    );
  }

  // Activity hides a panel without unmounting it, so its state and its page elements stay while
  // its effects are stopped. Tabs that were never opened are missing from the list and cost
  // nothing.
  return visited.map((name) => {
    const Panel = PANELS[name];
    return (
      <Activity key={name} mode={name === tab ? 'visible' : 'hidden'}>
        <Box role="tabpanel" aria-label={name} sx={COLUMN}>
          <Panel teams={teams} />
        </Box>
      </Activity>
    );
  });
}

/**
 * The pager exists only while the tutorial is open, so hiding it gives up the state it held.
 */
function Tutorial() {
  const [isShown, setShown] = useState(false);

  return (
    <>
      <Button
        variant="outlined"
        color="secondary"
        onClick={() => setShown(!isShown)}
        sx={{ justifySelf: 'start' }}
      >
        {isShown ? 'Hide' : 'Show'} Tutorial
      </Button>
      {isShown && (
        <Card variant="outlined" sx={{ padding: 2 }}>
          <TutorialPager badgeFamily="teams" showDesktop showStepper={false} />
        </Card>
      )}
    </>
  );
}
