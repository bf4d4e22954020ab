/*
 * Lays out the cards of the home screen below the chat. homeCards decides from the user and the
 * kind of screen which optional cards appear, while phone or not also changes their order and adds
 * the account card. One useAssessments result serves the self-assessment card, the tiles and the
 * dialogs, so a test opened from either place appears in the same dialogs. The tiles' ref lets the
 * coaching plan scroll down to them.
 */
import Card from '@mui/material/Card';
import { useRef } from 'react';
import { useNavigate } from 'react-router';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import { scrollBehavior } from '@/core/platform/screen/motion';
import { useScreen } from '@/core/platform/screen/useScreen';
import { ROUTES } from '@/core/routes';
import { InstallAppPanel } from '@/core/widgets/InstallAppPanel';
import { lazyComponent } from '@/core/widgets/lazyComponent';
import { BelowTheFold } from '@/core/widgets/page/BelowTheFold';
import { PAGE_ICONS } from '@/core/widgets/page/pageIcons';
import { LoadingProgress } from '@/core/widgets/status/LoadingProgress';
import { ImageTile } from '@/core/widgets/tiles/ImageTile';
import { SelfAssessmentTiles } from '@/features/assessments/SelfAssessmentTiles';
import { useAssessments } from '@/features/assessments/useAssessments';
import { useQuestionnaires } from '@/features/assessments/useQuestionnaires';
import { HomeCard } from '@/features/frames/HomeCard';
import { CoachingAgendaCard } from '@/features/plan/day/CoachingAgendaCard';
import { DailyChallengesCard } from '@/features/plan/day/DailyChallengesCard';
import { SelfAssessmentCard } from '@/features/plan/day/SelfAssessmentCard';
import { OwnPlanEngagement } from '@/features/plan/engagement/OwnPlanEngagement';
import { homeCards, isNewcomer } from '@/features/plan/homeCards';
import { CoachingPlanCard } from '@/features/plan/path/CoachingPlanCard';
import { AchievementsCard } from '@/features/xp/AchievementsCard';
import { MODULE_BENCHMARK } from '@/features/xp/completion';
import { XPProgressBar } from '@/features/xp/XPProgressBar';
import { VisionJourneyCard } from './journey/VisionJourneyCard';
import { NewsCard } from './news/NewsCard';

/**
 * The import sits in a function, so the pager's code is not requested until that function is
 * called.
 */
const TutorialPager = lazyComponent(
  () => import('@/features/tutorials/TutorialPager'),
  'TutorialPager',
  <LoadingProgress loadingText="loading" />,
);

const HighlightsCard = lazyComponent(() => import('@/features/content/HighlightsCard'), 'HighlightsCard');

/**
 * Compared with the width itself and not the kind of screen: 449 puts the coaching plan in card
 * mode, 450 does not.
 */
const NARROW_PHONE = 450;

/** Everything on the home screen below the door to the chat. */
export function FurtherCards() {
  const user = useSessionUser();
  const { screen, screenWidth } = useScreen();
  const isPhone = screen === 'mobile';
  const shown = homeCards(user, screen);
  const assessments = useAssessments(user);
  const questionnaires = useQuestionnaires(user);
  // Loading counts as having tests, so the plan's test action is there from the start and goes
  // away only if no tiles turn up.
  const offersTests = questionnaires.status === 'loading' || questionnaires.data.tiles.length > 0;
  const tiles = useRef<HTMLDivElement>(null);
  // Does nothing while the tiles are not mounted. The scroll behaviour is asked for at the moment
  // of the click, not on render.
  const scrollToTiles = () => tiles.current?.scrollIntoView({ block: 'center', behavior: scrollBehavior() });

  // The highlights stand before the assessment tiles on larger screens and after them on a phone,
  // hence the two opposite conditions. The achievements carry the id "Stats" except on a phone,
  // where it is left to the engagement block. The dialogs come after the part below the fold,
  // since cards both above and inside it open them.
  return (
    <>
      {shown.selfAssessment && (
        <SelfAssessmentCard
          user={user}
          onPersonalityTest={assessments.openPersonalityTest}
          onThrivingSurvey={assessments.openThrivingSurvey}
        />
      )}
      {shown.agenda && <CoachingAgendaCard help="mission" />}
      {shown.vision && (
        <VisionJourneyCard title={isPhone && isNewcomer(user) ? 'Vision & Goals' : undefined} />
      )}
      {shown.challenges && <DailyChallengesCard />}
      {shown.engagement && (
        <div id="Stats">
          <OwnPlanEngagement benchmark={MODULE_BENCHMARK} />
        </div>
      )}
      <BelowTheFold>
        <CoachingPlanCard
          cardMode={screenWidth < NARROW_PHONE}
          onTest={offersTests ? scrollToTiles : undefined}
        />
        {!isPhone && shown.highlights && <HighlightsCard />}
        <SelfAssessmentTiles ref={tiles} user={user} onOpen={assessments.open} />
        {isPhone && shown.highlights && <HighlightsCard />}
        {shown.achievements && (
          <div id={isPhone ? undefined : 'Stats'}>
            <AchievementsCard />
          </div>
        )}
        {isPhone && <AccountCard />}
        <NewsCard />
        {shown.tutorials && (
          <Card component="section" aria-label="Tutorials" sx={{ minHeight: 480, p: 2.5 }}>
            <TutorialPager showDesktop showStepper={false} />
          </Card>
        )}
        <InstallAppPanel />
      </BelowTheFold>
      {assessments.dialogs}
      {isPhone && <XPProgressBar hide animateEveryPoint={false} />}
    </>
  );
}

/**
 * Rendered on phones only; the tile leads to the profile route.
 */
function AccountCard() {
  const navigate = useNavigate();
  return (
    <HomeCard title="Account">
      <ImageTile
        title="Profile Settings"
        subtitle="Modify name, notifications, modules or email address."
        avatarImage={<PAGE_ICONS.Settings sx={{ p: 1, color: 'primary.dark' }} />}
        backgroundColor="white"
        clickText="Change"
        onClick={() => navigate(ROUTES.PROFILE)}
      />
    </HomeCard>
  );
}
