import type { ActivityArchiveEntry } from '@/core/data/records/followUp';
import { asText } from '@/core/data/storedText';
import { GOAL_STATUS_VALUES } from '../actions/goalActions';

/** One day of a timeline. */
export interface TimelineItem {
  /** As "2025-03-05". */
  date: string;
  value?: number;
  message?: string;
  question?: string;
  comment?: string;
}

const STATUS_ORDER = ['offTrack', 'onTrack', 'done', 'failed'] as const;

/** The days of a goal's archive, newest first, each by its first entry. */
export function archiveItems(archive: ActivityArchiveEntry[]): TimelineItem[] {
  const days = new Map<string, TimelineItem>();
  for (const entry of archive) {
    const date = asText(entry.date).slice(0, 10);
    if (date.length <= 4 || days.has(date)) continue;
    const [message, question, comment] = [entry.message, entry.question, entry.comment].map(
      (text) => asText(text) || undefined,
    );
    const value = entry.value ?? GOAL_STATUS_VALUES[STATUS_ORDER.find((flag) => entry[flag]) ?? 'none'];
    days.set(date, { date, value, message, question, comment });
  }
  return [...days.values()].reverse();
}

/** Today always has a row, since that is where a note is added. */
export const withToday = (items: TimelineItem[], today: string): TimelineItem[] => [
  items.find(({ date }) => date === today) ?? { date: today },
  ...items.filter(({ date }) => date !== today),
];
