import type { UtteranceRecord } from '@/core/data/records/training';

/** The text of a line that stands for none: a released slot, or a placeholder that somebody is filling in. */
export const EMPTY_TEXT = 'Empty Question Template';
export const EMPTY_EXPLANATION = 'EXPLANATION OF QUESTION';

/** What a line says unless somebody narrows it. */
export const UNFILTERED = {
  session: ['default'],
  persona: ['default'],
  day: ['default'],
  day_time: ['default'],
  input_channels: ['velmo', 'firebase'],
  sentiment: 'default',
} satisfies Partial<UtteranceRecord>;
