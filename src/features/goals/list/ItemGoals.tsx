import { GoalsList } from './GoalsList';

/** The goals that the person has taken from one content item. */
export function ItemGoals({ contentId }: { contentId: string }) {
  return <GoalsList of={{ contentId }} carousel />;
}
