import FlagIcon from '@mui/icons-material/OutlinedFlagRounded';
import Box from '@mui/material/Box';
import Card from '@mui/material/Card';
import Typography from '@mui/material/Typography';
import { type ReactNode, useState } from 'react';
import { where } from '@/core/data/gateway/database';
import { OnceInView } from '@/core/widgets/page/OnceInView';
import { LoadFailure } from '@/core/widgets/status/LoadFailure';
import { HomeCard } from '@/features/frames/HomeCard';
import type { GoalHost } from '../actions/useGoalActions';
import { useGoalDialog } from '../dialog/useGoalDialog';
import { ReminderButton } from '../reminder/ReminderButton';
import type { Block, Options } from './arrangeGoals';
import { CategoryFilter } from './CategoryFilter';
import { FoldedGoals } from './FoldedGoals';
import { GoalCarousel } from './GoalCarousel';
import { useArrangement } from './useArrangement';
import { useGoals } from './useGoals';

/** Which goals a list is about; without one, all. */
type Subject = { contentId: string } | { module: string } | 'victories';

interface Props extends Omit<Options, 'budget'>, Pick<GoalHost, 'onMoment'> {
  of?: Subject;
  historyLimit?: number;
  /** How many open goals are shown at first; by default `historyLimit`. */
  visualLimit?: number;
  /** Large cards in a row, in place of swipe cards one under the other. */
  carousel?: boolean;
  hiddenBlocks?: Block[];
  hideReminder?: boolean;
  showEmptyMessage?: boolean;
  /** More goals are on their way. They find their places among the others, until the person acts on one. */
  isFilling?: boolean;
  /** A goal's dialog offers tips. */
  showTips?: boolean;
  /** Each block has a help button. */
  showHelp?: boolean;
  /** What follows the list. It waits for the goals, which would push it down. */
  children?: ReactNode;
}

const BLOCKS: [block: Block, heading: string, underFilter?: string][] = [
  ['important', 'Important Goals', 'Important'],
  ['ongoing', 'Ongoing Goals', 'Ongoing'],
  ['new', 'New Goals', 'New'],
  ['done', 'Victories'],
  ['failed', 'Failed'],
];

const EMPTY_HINT =
  'As you interact with Velmo, Sub-Goals will be created. You can ask questions, articulate your thoughts, or participate in the coaching chat so that new Goals can be developed.';

/** The signed-in person's goals in blocks by their status, live. */
export function GoalsList(props: Props) {
  // The list of another subject starts afresh.
  return <List key={JSON.stringify(props.of)} {...props} />;
}

function List(props: Props) {
  const {
    of,
    historyLimit = 30,
    visualLimit = historyLimit,
    hiddenBlocks = [],
    filterMode,
    showTips,
    onMoment,
  } = props;
  const details = useGoalDialog({ onMoment });
  const [hasActed, setActed] = useState(false);
  const noteAct = () => setActed(true);
  const { delivery, current, status, retry } = useGoals({
    size: historyLimit,
    filter: filterFor(of),
    isHeld: details.isOpen,
  });
  const { places, latestId, categories, category, choose } = useArrangement(
    delivery,
    { ...props, budget: visualLimit },
    !props.isFilling || hasActed,
  );

  function cardsOf(block: Block) {
    const groups = places
      .filter((place) => place.block === block)
      .map(({ ids }) => ids.flatMap((id) => current(id) ?? []));
    if (props.carousel) {
      const goals = groups.flatMap((group) => group.slice(0, 1)).slice(0, visualLimit);
      const staysWhenTracked = block === 'new' || block === 'ongoing';
      return (
        <GoalCarousel
          goals={goals}
          staysWhenTracked={staysWhenTracked}
          onMoment={onMoment}
          onOpen={details.open}
        />
      );
    }
    return groups.map((goals) => (
      <FoldedGoals
        key={goals[0]?.id}
        goals={goals}
        latestId={latestId}
        onMoment={onMoment}
        onOpen={(goal) => details.open(goal, { showTips })}
      />
    ));
  }

  function content() {
    if (status === 'failed') return <LoadFailure what="Your goals" onRetry={retry} />;
    if (status === 'loading')
      return (
        <Typography color="textSecondary" align="center">
          ...loading
        </Typography>
      );
    if (delivery.goals.length === 0) return props.showEmptyMessage && <EmptyHint />;

    const blocks = BLOCKS.filter(
      ([block]) => !hiddenBlocks.includes(block) && places.some((place) => place.block === block),
    );
    return (
      // A finger that scrolls is never let go of: the browser takes it over.
      <Box
        onPointerUpCapture={noteAct}
        onClickCapture={noteAct}
        sx={{ display: 'grid', gridTemplateColumns: 'minmax(0, 1fr)', gap: 2 }}
      >
        {category && categories.length > 1 && (
          <CategoryFilter categories={categories} value={category} onChange={choose} />
        )}
        {blocks.map(([block, heading, underFilter = heading], index) => (
          <HomeCard
            key={block}
            title={filterMode ? underFilter : heading}
            help={props.showHelp ? 'followup' : undefined}
          >
            <OnceInView atOnce={index === 0}>{cardsOf(block)}</OnceInView>
          </HomeCard>
        ))}
        {!props.hideReminder && <ReminderButton />}
      </Box>
    );
  }

  return (
    <>
      {content()}
      {details.dialog}
      {status !== 'loading' && props.children}
    </>
  );
}

function filterFor(subject: Subject | undefined) {
  if (!subject) return undefined;
  if (subject === 'victories') return where('done', '==', true);
  return 'module' in subject
    ? where('leadership_quality', 'array-contains', subject.module)
    : where('contentId', '==', subject.contentId);
}

function EmptyHint() {
  return (
    <Card sx={{ display: 'grid', justifyItems: 'center', gap: 1, padding: 3, textAlign: 'center' }}>
      <FlagIcon sx={{ fontSize: 48, color: 'accentText' }} />
      <Typography sx={{ maxWidth: 480 }}>{EMPTY_HINT}</Typography>
    </Card>
  );
}
