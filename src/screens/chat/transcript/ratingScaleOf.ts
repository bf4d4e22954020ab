import type { RatingScale } from '@/features/conversation/ratingLabels';
import { type ChatMessage, hasClass } from './ChatMessage';

/** The scale on which a message asks for a rating, as the first question of every session does. */
export function ratingScaleOf(message: ChatMessage | undefined): RatingScale | undefined {
  if (!message?.isCoach) return undefined;
  if (hasClass(message, 'utter_ask_energy_level', 'utter_ask_satisfaction_level')) return 'mood';
  if (hasClass(message, 'utter_ask_progress')) return 'progress';
  return hasClass(message, 'utter_ask_assessment') ? 'assessment' : undefined;
}
