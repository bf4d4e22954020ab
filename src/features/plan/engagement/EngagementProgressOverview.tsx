/*
 * Lays out progress for one person or for a whole team, sharing the engagement and mindset cards
 * between the two. For a person, the chart shows pillars or plan modules depending on their
 * programs, and the rings and mindset follow once a main module is known. For a team, the summed
 * statistics supply both the program and the chart, without rings. Figures flow from the insight
 * record through the bar calculations into `BarsPanel`, while the dialogs are opened from state
 * held here.
 */
import Box from '@mui/material/Box';
import Card from '@mui/material/Card';
import Typography from '@mui/material/Typography';
import { type ReactNode, useState } from 'react';
import type { ProgramEntry } from '@/core/data/catalogue/entries';
import { PUBLIC_EDITION } from '@/core/data/catalogue/publicEdition';
import { useCatalogue } from '@/core/data/catalogue/useCatalogue';
import { useGateway } from '@/core/data/gateway/GatewayContext';
import { useDocument } from '@/core/data/live/useDocument';
import type { InsightRecord } from '@/core/data/records/insight';
import type { Person } from '@/core/data/records/user';
import { PERMA_V } from '@/core/data/traits';
import { experienceOf } from '@/core/data/user/counters';
import { lazyDialog } from '@/core/widgets/dialogs/lazyDialog';
import { HomeCard } from '@/features/frames/HomeCard';
import { AverageMindsetGauge } from '@/features/results/AverageMindsetGauge';
import { TopResponsesCard } from '@/features/results/TopResponsesCard';
import { TutorialsDialog } from '@/features/tutorials/TutorialsDialog';
import { MODULE_BENCHMARK } from '@/features/xp/completion';
import { useQualityPath } from '../model/useQualityPath';
import { BarsPanel } from './BarsPanel';
import { CoachingPlanEngagement } from './CoachingPlanEngagement';
import { moduleBars, pillarBars, progressLevel } from './progressBars';

/**
 * Loaded separately from this screen; a tap on the chart of modules opens it.
 */
const TopicsGoalsDialog = lazyDialog(() => import('../topics/TopicsGoalsDialog'), 'TopicsGoalsDialog');

interface Props {
  user: Person;
  insight: InsightRecord | undefined;
  /** A coach looks at the client `user`. */
  isCoach?: boolean;
  /** A tap on the chart of the pillars. */
  onAssess?(): void;
}

/** A person's progress as three cards: the bars, the rings of the plan, and the mindset of the last month. */
export function EngagementProgressOverview({ user, insight, isCoach, onAssess }: Props) {
  // Without a main quality there are no rings and no mindset, and the first card leaves out its
  // chart and footer.
  const { mainCategory, mainQuality, modules } = useQualityPath(user);
  const [topicsOpen, setTopicsOpen] = useState(false);
  // The scores are passed on as a list in the order of `PERMA_V`, and `pillarBars` reads them by
  // position in `PILLAR_VALUES`. The two orders must agree, or scores land on the wrong pillars. A
  // missing score becomes 0, which makes the bar depend on points alone.
  const scores = useDocument(useGateway().personalityTrait(user.uid)).data?.userAssessment;
  const engagements = insight?.engagements;
  // Undefined when the person has no programs, which leads to the chart of modules.
  const hasPillars = user.programs?.includes(PUBLIC_EDITION);

  return (
    <>
      <Engagement program={mainCategory} hasFigures={Boolean(mainQuality)} isCoach={isCoach}>
        {hasPillars ? (
          <Pillars
            points={experienceOf(user)}
            engagements={engagements}
            ownProgram={user.currentCategory}
            permaFactors={PERMA_V.map((key) => scores?.[key] ?? 0)}
            onClick={onAssess}
          />
        ) : (
          <BarsPanel
            title="Coaching Plan Modules"
            caption="Overview Module Interaction"
            {...moduleBars(user, modules, engagements)}
            onClick={() => setTopicsOpen(true)}
          />
        )}
      </Engagement>
      {mainQuality && (
        <>
          <CoachingPlanEngagement
            user={user}
            engagements={engagements}
            benchmark={MODULE_BENCHMARK}
            isCoach={isCoach}
          />
          <Mindset insight={insight} isCoach={isCoach} />
        </>
      )}
      <TopicsGoalsDialog
        open={topicsOpen}
        user={user}
        isCoach={isCoach}
        onClose={() => setTopicsOpen(false)}
      />
    </>
  );
}

/** The same for a team, from the sum of its members' statistics. It has no plan, and so no rings. */
export function TeamProgressOverview({ insight, members }: { insight: InsightRecord; members: number }) {
  const { engagements } = insight;
  // A total of 0 counts as no figures, just like a missing one. The program is then withheld too,
  // so the card shrinks to its title, "Progress".
  const hasFigures = Boolean(engagements?.total);
  // The team's program is the category ranked first; `priority` takes its place when there is no
  // ranking.
  const strongest = engagements?.['1stRank']?.leadership_category?.value ?? 'priority';
  const program = useCatalogue().leadershipCategories.find(({ value }) => value === strongest);

  return (
    <>
      <Engagement program={hasFigures ? program : undefined} hasFigures={hasFigures} isCoach>
        <Pillars engagements={engagements} members={members} />
      </Engagement>
      {hasFigures && <Mindset insight={insight} isCoach />}
    </>
  );
}

interface EngagementProps {
  program: ProgramEntry | undefined;
  hasFigures: boolean;
  isCoach?: boolean;
  /** The chart. */
  children: ReactNode;
}

/**
 * The program and the figures count separately. With a program alone the card shows its
 * explanation but no chart; without one it has neither. Help is left out for coaches.
 */
function Engagement({ program, hasFigures, isCoach, children }: EngagementProps) {
  return (
    <HomeCard
      title={program ? 'Engagement' : 'Progress'}
      help={program && !isCoach ? 'mission' : undefined}
      footer={hasFigures ? 'Engagement score • Trending mindset' : undefined}
    >
      {program && <Typography>{program.explanationShort}</Typography>}
      {program && hasFigures && children}
    </HomeCard>
  );
}

/**
 * Derived from the parameter of `pillarBars`, so a new figure there can be passed through here.
 * `programs` and `maximum` are left out because `Pillars` fills them in.
 */
type PillarsProps = Omit<Parameters<typeof pillarBars>[0], 'programs' | 'maximum'> & {
  points?: number;
  onClick?(): void;
};

/**
 * The level sets the scale, and the same maximum must go to the bars and to the chart. 500 points
 * give level 2 and a maximum of 400. A team passes no points and gets level 3 with 800.
 */
function Pillars({ points, onClick, ...figures }: PillarsProps) {
  const { label, maximum } = progressLevel(points);
  return (
    <BarsPanel
      title={`Optimal Human Thriving ${label}`}
      caption="Assess Growth Pillars"
      bars={pillarBars({ ...figures, maximum, programs: useCatalogue().leadershipCategories })}
      maximum={maximum}
      onClick={onClick}
    />
  );
}

function Mindset({ insight, isCoach }: Pick<Props, 'insight' | 'isCoach'>) {
  const [helpOpen, setHelpOpen] = useState(false);
  const sentiments = insight?.sentiments?.latest;
  // Must stay below `useState`, as hooks have to run in the same order on each render.
  if (!sentiments) return null;
  // Without `onHelp` nothing opens the dialog, so it stays closed for a coach.
  const shared = { sentiments, onHelp: isCoach ? undefined : () => setHelpOpen(true) };

  return (
    <Card sx={{ padding: 2.5 }}>
      <Box sx={{ display: 'flex', flexWrap: 'wrap', gap: 3 }}>
        <AverageMindsetGauge title="Average Mindset" {...shared} />
        <TopResponsesCard title="Monthly Trending Topics" {...shared} />
      </Box>
      <TutorialsDialog open={helpOpen} badgeFamily="insights" onClose={() => setHelpOpen(false)} />
    </Card>
  );
}
