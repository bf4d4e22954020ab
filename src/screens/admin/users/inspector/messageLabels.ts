import { percent } from '@/screens/admin/training/checks/percent';
import type { Message } from '../readRecords';

/** What the parser has made of a message, and the module that it was about. */
export function messageLabels({ intentUser, intentCoach, intentClass = '', ...message }: Message) {
  const accuracy = intentUser?.accuracy || intentCoach?.accuracy;
  const module = message.intentQuality || message.leadership_quality?.[0];
  return {
    reading: accuracy ? `${percent(accuracy)}% ${intentClass}` : intentClass,
    module: module ? ` | ${module}` : '',
  };
}
