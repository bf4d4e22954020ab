/*
 * Lets a goal be rated on a slider and turns the rating into a change of status. The measurement
 * goes into the same write as the status, so neither is saved without the other.
 */
import { useGateway } from '@/core/data/gateway/GatewayContext';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import { countsAsFilled } from '@/core/data/storedText';
import { writeMeasurement } from '@/core/data/user/writeMeasurement';
import { statusOfRating } from '../actions/goalActions';
import type { GoalActions } from '../actions/useGoalActions';
import type { Goal } from '../Goal';
import { ratingOf } from '../rating/measurements';
import { SatisfactionSlider } from '../rating/SatisfactionSlider';

const QUESTION = 'What is the status?';

/** The dial of a goal: a rating sets its status too. */
export function GoalRating({ goal, actions }: { goal: Goal; actions: GoalActions }) {
  const gateway = useGateway();
  const { uid } = useSessionUser();
  const { messageId } = goal;
  // The first of the two that counts as filled wins; failing both, the message is taken as it is.
  const text = [goal.questionProgress, goal.comment].find(countsAsFilled) ?? goal.message;
  // `||` also catches an empty id. A goal without one in the category "health" is kept under
  // "random_health".
  const key = messageId || `random_${goal.leadership_category}`;

  function rate(value: number) {
    const rating = ratingOf(uid, { key, text, question: QUESTION }, value);
    actions.change(statusOfRating(value), {
      alongside: (writes) =>
        writeMeasurement(gateway, writes, { ...rating, category: 'followups', messageId }),
    });
  }

  // A done goal stands at 100, whatever value is stored.
  return (
    <SatisfactionSlider
      question={QUESTION}
      text={text}
      value={goal.done ? 100 : goal.value}
      labels={{ min: 'To Improve', max: 'Victorious', measure: 'Satisfaction Level' }}
      onRate={rate}
    />
  );
}
