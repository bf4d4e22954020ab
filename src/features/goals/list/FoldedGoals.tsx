/*
 * Shows the first goal of a group and hides the others behind a button that unfolds them. The
 * order of `goals` matters: the first is drawn as the head, and those after it as members. A
 * single goal gets no button.
 */
import Button from '@mui/material/Button';
import { useState } from 'react';
import type { GoalHost } from '../actions/useGoalActions';
import { SwipeCard } from '../card/SwipeCard';
import type { Goal } from '../Goal';

interface Props extends Pick<GoalHost, 'onMoment'> {
  /** The head of an intent group, then its further members. */
  goals: Goal[];
  latestId: string | undefined;
  onOpen(goal: Goal): void;
}

export function FoldedGoals({ goals, latestId, onMoment, onOpen }: Props) {
  // Lives as long as the component does. `GoalsList` uses the id of the head as the key, so a
  // group that gets another head starts folded again.
  const [showsAll, setShowsAll] = useState(false);
  return (
    <>
      {(showsAll ? goals : goals.slice(0, 1)).map((goal, index) => (
        <SwipeCard
          key={goal.id}
          goal={goal}
          isMember={index > 0}
          isLatest={goal.id === latestId}
          onMoment={onMoment}
          onOpen={() => onOpen(goal)}
        />
      ))}
      {goals.length > 1 && (
        <Button
          variant="outlined"
          size="small"
          aria-expanded={showsAll}
          onClick={() => setShowsAll(!showsAll)}
          sx={{ justifySelf: 'end', marginBlock: -1, color: 'accentText' }}
        >
          {showsAll ? 'Show less' : 'Show more'}
        </Button>
      )}
    </>
  );
}
