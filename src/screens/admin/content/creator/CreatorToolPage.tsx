/*
 * Gathers the coach's tools for brand, programs, articles, questions and AI training in one tabbed
 * screen. The user decides which tabs exist and which is open first; the page holds the open tab,
 * so the quick action can change it too. The panes come from a fixed table, are filtered by those
 * tabs and get their greeting added. The larger tools are loaded as separate modules.
 */
import Box from '@mui/material/Box';
import Button from '@mui/material/Button';
import Typography from '@mui/material/Typography';
import { useState } from 'react';
import { getCache } from '@/core/data/cache';
import { useCatalogue } from '@/core/data/catalogue/useCatalogue';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import { useIsDesktop } from '@/core/platform/screen/useScreen';
import { lazyComponent } from '@/core/widgets/lazyComponent';
import { PAGE_ICONS } from '@/core/widgets/page/pageIcons';
import { InfoAlert } from '@/core/widgets/status/InfoAlert';
import { LoadingProgress } from '@/core/widgets/status/LoadingProgress';
import { type Pane, TabbedScreen } from '@/features/frames/TabbedScreen';
import { SupportBrandDrawer } from '@/features/support/brand/SupportBrandDrawer';
import { NoRows } from '@/screens/admin/frames/list/StaffPage';
import {
  ARTICLES,
  BRAND,
  creatorTabs,
  getsWizard,
  PROGRAMS,
  QUESTIONS,
  startTab,
  TRAINING,
} from './creatorTabs';
import { Framed } from './Framed';

/**
 * One element serves as the placeholder for all the lazy tools below.
 */
const LOADING = <LoadingProgress />;
/**
 * The second argument is the name of the export to take from the module, so it must change
 * together with that export.
 */
const BrandPanel = lazyComponent(() => import('./BrandPanel'), 'BrandPanel', LOADING);
const ProgramModuleManager = lazyComponent(
  () => import('./programs/ProgramModuleManager'),
  'ProgramModuleManager',
  LOADING,
);
const ContentManager = lazyComponent(() => import('./contents/ContentManager'), 'ContentManager', LOADING);
const QuestionManager = lazyComponent(
  () => import('@/screens/admin/training/questions/QuestionManager'),
  'QuestionManager',
  LOADING,
);
const AddQuestionWizard = lazyComponent(
  () => import('@/screens/admin/training/wizard/AddQuestionWizard'),
  'AddQuestionWizard',
  LOADING,
);
const TutorialPager = lazyComponent(
  () => import('@/features/tutorials/TutorialPager'),
  'TutorialPager',
  LOADING,
);

/**
 * Shared by the brand and the article tab, whose greetings are still remembered separately, as
 * each is named after its tab.
 */
const CONTENT_HINT = 'You can modify and add your content here.';

// biome-ignore format: one line a tab
const PANES: (Pane & { hint?: string; hintName?: string })[] = [
  { value: BRAND, label: 'Brand & App', content: <BrandPanel />, hint: CONTENT_HINT },
  { value: PROGRAMS, content: <ProgramModuleManager />, hint: 'You can change the text of your module here.', hintName: `${PROGRAMS}intro` },
  { value: ARTICLES, content: <ContentManager />, hint: CONTENT_HINT },
  { value: QUESTIONS, content: <QuestionManager />, hint: 'You can add and modify your questions here.' },
  { value: TRAINING, label: 'AI Training', content: <Training /> },
];

/** Where a coach builds an edition of her own: brand, programs, articles and the bot's questions. */
export function CreatorToolPage() {
  const user = useSessionUser();
  const isDesktop = useIsDesktop();
  const { leadershipQualities } = useCatalogue();
  // The function form works out the first tab once, on mount. Later changes of the user do not
  // move her away from the tab she has open.
  const [tab, setTab] = useState<string>(() => startTab(user));
  // Worked out on each render, so that a new right brings its tab without a reload.
  const tabs = creatorTabs(user);
  // Has to stay below the hooks, which must run in the same number on each render. An empty module
  // list replaces the whole page with the message.
  if (leadershipQualities.length === 0) return <NoRows>We have a problem with your page access!</NoRows>;

  // The order of the tabs is that of PANES, whatever order creatorTabs gives. Hint and hintName
  // are taken out, so that TabbedScreen receives plain panes. A greeting is remembered under
  // hintName or else the tab's value; the training tab has no hint and gets none.
  const panes = PANES.filter(({ value }) => tabs.includes(value)).map(({ hint, hintName, ...pane }) => ({
    ...pane,
    content: (
      <>
        {pane.content}
        {hint && <Hint text={hint} name={hintName ?? pane.value} />}
      </>
    ),
  }));

  // A narrow screen has the open tab as its title, and neither the drawer nor the margin kept for
  // it.
  return (
    // The drawer's round buttons float over the right margin.
    <Box sx={isDesktop ? { maxWidth: 1280, marginInline: 'auto', paddingRight: 11 } : undefined}>
      <TabbedScreen
        Icon={PAGE_ICONS.Creator}
        title={isDesktop ? 'Creator Tool' : tab}
        side={{ title: 'Creator Tool', hint: 'Manage content, programs & brand' }}
        sideEnd={tabs.includes(TRAINING) && <QuickActions onTrain={() => setTab(TRAINING)} />}
        tabsLabel="Coach Content"
        noCompactBar
        panes={panes}
        value={tab}
        onChange={setTab}
        footer={<Tutorial />}
      />
      {isDesktop && <SupportBrandDrawer />}
    </Box>
  );
}

/**
 * A component of its own, so that the user is read when the tab is drawn; PANES is built once,
 * before anybody is known.
 */
function Training() {
  if (getsWizard(useSessionUser())) return <AddQuestionWizard />;
  return (
    <NoRows>
      You must either create 'Programs & Modules' or obtain administrative rights for existing ones.
    </NoRows>
  );
}

/** Greets a tab, unless the device remembers that it has just done so. */
function Hint({ text, name }: { text: string; name: string }) {
  const { uid } = useSessionUser();
  // Read once on mount, so the greeting does not reappear while the tab stays open. The key joins
  // name and user: for name Xintro and uid u1 it is infoalert_Xintrou1. Two users of one device
  // are thus greeted separately.
  const [isOpen, setIsOpen] = useState(() => getCache(`infoalert_${name}${uid}`).isCacheExpired);
  return (
    <InfoAlert
      alertText={text}
      alertName={name}
      userId={uid}
      alertOpenEvent={isOpen}
      closeHandler={() => setIsOpen(false)}
    />
  );
}

/**
 * Rendered just when the training tab is among the user's tabs, since its button opens that tab.
 */
function QuickActions({ onTrain }: { onTrain(): void }) {
  return (
    <>
      <Typography variant="h6" component="h2">
        Quick Actions
      </Typography>
      <Button variant="outlined" color="secondary" onClick={onTrain}>
        AI Training
      </Button>
    </>
  );
}

function Tutorial() {
  // Starts hidden, so the pager is not rendered until asked for. Hiding takes it out of the tree
  // again, and whatever state it held itself is lost.
  const [isShown, setIsShown] = useState(false);
  const isDesktop = useIsDesktop();
  return (
    <>
      <Button
        variant="outlined"
        color="secondary"
        onClick={() => setIsShown(!isShown)}
        sx={{ justifySelf: 'center', marginTop: 2 }}
      >
        {isShown ? 'Hide Tutorial' : 'Show Tutorial'}
      </Button>
      {isShown && (
        <Framed>
          <TutorialPager badgeFamily="teams" showDesktop={isDesktop} showStepper={false} />
        </Framed>
      )}
    </>
  );
}
