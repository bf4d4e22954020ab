import { useState } from 'react';
import { Carousel } from '@/core/widgets/carousel/Carousel';
import type { GoalHost, Outcome } from '../actions/useGoalActions';
import { MainCard } from '../card/MainCard';
import type { Goal } from '../Goal';

interface Props extends Pick<GoalHost, 'onMoment'> {
  goals: Goal[];
  /** Marking a goal on or off track does not move on to the next. */
  staysWhenTracked: boolean;
  onOpen(goal: Goal, host: Pick<GoalHost, 'onOutcome'>): void;
}

/** Goals to work through, one after the other. After the last comes the first. */
export function GoalCarousel({ goals, staysWhenTracked, onMoment, onOpen }: Props) {
  const [index, setIndex] = useState(0);

  const moveOnFrom = (position: number) => (outcome: Outcome) => {
    const stays = outcome === 'finished' || (outcome === 'tracked' && staysWhenTracked);
    setIndex(position === goals.length - 1 ? 0 : position + (stays ? 0 : 1));
  };

  return (
    <Carousel label="Goals" phoneWidth="min(80vw, 90%)" index={index} onIndexChange={setIndex}>
      {goals.map((goal, position) => (
        <MainCard
          key={goal.id}
          goal={goal}
          onMoment={onMoment}
          onOutcome={moveOnFrom(position)}
          onOpen={() => onOpen(goal, { onOutcome: moveOnFrom(position) })}
        />
      ))}
    </Carousel>
  );
}
