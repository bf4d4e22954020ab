/*
 * Loads the active tutorials for the user's programs and lets the user walk through them by tab,
 * stepper, swipe or page list. The outer component deals with loading, failure and an empty
 * result, and mounts the inner one only once there is a topic to start on. From then on the inner
 * component holds the current topic and step, and all ways of moving end in its `show`.
 */
import Box from '@mui/material/Box';
import Divider from '@mui/material/Divider';
import Tab from '@mui/material/Tab';
import Tabs from '@mui/material/Tabs';
import Typography from '@mui/material/Typography';
import { useState } from 'react';
import { orderBy, query, where } from '@/core/data/gateway/database';
import { useGateway } from '@/core/data/gateway/GatewayContext';
import { useQueryOnce } from '@/core/data/live/useQueryOnce';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import { useScreenView } from '@/core/platform/useScreenView';
import { LoadFailure } from '@/core/widgets/status/LoadFailure';
import { LoadingProgress } from '@/core/widgets/status/LoadingProgress';
import { PagedView } from './pages/PagedView';
import { StepperBar } from './pages/StepperBar';
import { withName } from './pages/withName';
import { TutorialPageList } from './TutorialPageList';
import { TutorialPageView } from './TutorialPageView';
import { type TutorialTopic, tutorialProgramKeys, tutorialTopics } from './tutorialTopics';

interface Props {
  /** The family of the topic to start on, such as "teams" or "chat". */
  badgeFamily?: string;
  /**
   * Shown unless this is explicitly false.
   */
  showStepper?: boolean;
  /** Puts the list of pages beside the page instead of under it. */
  showDesktop?: boolean;
  /** A page's button is leading to another screen. */
  onLeave?: () => void;
  /**
   * Called at every move, whether to another page or to another topic.
   */
  onPageChange?: () => void;
}

const ONE_COLUMN = { display: 'grid', gridTemplateColumns: 'minmax(0, 1fr)', gap: 2 };
/**
 * Overrides only the columns, so the gap stays the same in both layouts.
 */
const TWO_COLUMNS = { ...ONE_COLUMN, gridTemplateColumns: '30% minmax(0, 1fr)' };

/** The tutorials that suit the person's editions, one topic at a time. */
export function TutorialPager({ badgeFamily, ...look }: Props) {
  const user = useSessionUser();
  // Read once and not live, so pages don't change under the reader. `engagementCounter` sets the
  // order in which the records arrive.
  const { data, status, retry } = useQueryOnce(
    query(
      useGateway().onboardingContents(),
      where('category', '==', 'tutorial'),
      where('active', '==', true),
      where('programs', 'array-contains-any', tutorialProgramKeys(user)),
      orderBy('engagementCounter'),
    ),
  );
  // Stands before the early returns, since React needs the same hooks in each render.
  useScreenView('PageTutorial');

  if (status === 'loading') return <Loading />;
  if (status === 'failed') return <LoadFailure what="The tutorials" onRetry={retry} />;
  // `first` can be a topic outside `tabs`, which is why the code below copes with a topic that has
  // no tab.
  const { tabs, first } = tutorialTopics(data, badgeFamily, user);
  if (!first) return <Typography align="center">There are no tutorials yet.</Typography>;
  return <Topics tabs={tabs} first={first} name={user.username ?? ''} {...look} />;
}

function Loading() {
  return (
    <div>
      <Typography variant="h2" component="h3" align="center" gutterBottom>
        Tutorials
      </Typography>
      <Divider />
      <LoadingProgress loadingText="loading" />
    </div>
  );
}

interface TopicsProps extends Omit<Props, 'badgeFamily'> {
  tabs: TutorialTopic[];
  first: TutorialTopic;
  name: string;
}

function Topics({ tabs, first, name, showStepper = true, showDesktop, onLeave, onPageChange }: TopicsProps) {
  // Topic and step change together in one state, so a step can't point into the pages of another
  // topic. `first` counts only at mounting; a later value doesn't move the reader.
  const [{ topic, step }, setPlace] = useState({ topic: first, step: 0 });
  // Is -1 for a topic without a tab, and `Tabs` then gets `false`, which selects none. "Next" on
  // the last page looks up `tab + 1`: with three tabs, index 2 asks for `tabs[3]`, finds nothing
  // and falls back to `tabs[0]`; index -1 leads to `tabs[0]` directly.
  const tab = tabs.findIndex(({ key }) => key === topic.key);
  const isLast = step === topic.pages.length - 1;

  // Without a second argument, or with `undefined` as when there are no tabs, the current topic
  // stays.
  function show(step: number, shown = topic) {
    setPlace({ topic: shown, step });
    onPageChange?.();
  }

  // After the last tab the first follows; without any tab the topic starts over.
  const next = () => (isLast ? show(0, tabs[tab + 1] ?? tabs[0]) : show(step + 1));
  // Built once and placed either beside the page or under it, depending on `showDesktop`.
  const pageList = <TutorialPageList topic={topic} step={step} name={name} onChoose={show} />;

  return (
    <Box sx={ONE_COLUMN}>
      {tabs.length > 0 && (
        <div>
          {topic.hasTab && (
            <Typography variant="h2" component="h3" align="center" gutterBottom>
              {withName(topic.key, name)}
            </Typography>
          )}
          <Tabs
            aria-label="Learning Content"
            variant="scrollable"
            // Left to come when needed, the arrows would push the tabs aside just after they are drawn.
            scrollButtons
            allowScrollButtonsMobile
            value={tab >= 0 && tab}
            onChange={(_, index: number) => show(0, tabs[index])}
          >
            {tabs.map(({ key }) => (
              <Tab key={key} label={withName(key, name)} />
            ))}
          </Tabs>
        </div>
      )}
      {showStepper && (
        <StepperBar
          steps={topic.pages.length}
          step={step}
          onBack={step > 0 ? () => show(step - 1) : undefined}
          forward={{ label: 'Next', onClick: next, strong: !isLast }}
        />
      )}
      <Box sx={showDesktop ? TWO_COLUMNS : ONE_COLUMN}>
        {showDesktop && pageList}
        <PagedView key={topic.key} pages={topic.pages} step={step} onSwipe={show}>
          {(page, index) => (
            <TutorialPageView page={page} name={name} isInSight={index === step} onLeave={onLeave} />
          )}
        </PagedView>
        {!showDesktop && topic.pages.length > 1 && (
          <>
            <Divider />
            {pageList}
          </>
        )}
      </Box>
    </Box>
  );
}
