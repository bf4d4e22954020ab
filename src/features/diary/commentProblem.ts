import dayjs from 'dayjs';
import { now } from '@/core/platform/clock';

const SHORTEST_COMMENT = 3;

/** Why a comment for this day of the device's calendar ("2025-03-05") cannot be added, if it cannot. */
export function commentProblem(comment: string, day: string): string | undefined {
  if (comment.trim().length < SHORTEST_COMMENT) return 'Please add a comment';
  return dayjs(day).isAfter(now(), 'day') ? 'Please choose a date in the past' : undefined;
}
