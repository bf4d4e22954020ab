import type { Question } from '@/core/widgets/dialogs/QuestionDialog';

/** For whoever deletes somebody else's goal. */
export const GOAL_DELETION: Question = {
  question: 'Really delete the goal?',
  warning: 'The person loses it for good, with all that was noted on it.',
};
