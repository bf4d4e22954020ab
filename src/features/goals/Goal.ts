import type { WithId } from '@/core/data/gateway/database';
import type { FollowUpRecord } from '@/core/data/records/followUp';

export type Goal = WithId<FollowUpRecord>;

const TEXTS = [
  'intention',
  'intentClass',
  'message',
  'messageInit',
  'comment',
  'date',
  'leadership_category',
];

/** Coaches write goals too. A field of the wrong kind counts as missing, or one such goal would break the home screen. */
export function goalOf(record: FollowUpRecord, id: string): Goal {
  const fits = ([name, value]: [string, unknown]) => {
    if (name === 'activityArchive') return Array.isArray(value) && value.every(Boolean);
    if (name === 'value') return typeof value === 'number';
    return !TEXTS.includes(name) || typeof value === 'string';
  };
  return { ...Object.fromEntries(Object.entries(record).filter(fits)), id } as Goal;
}

const UP_TO_DATE_MS = 36 * 60 * 60 * 1000;

export const isOpen = (goal: Pick<Goal, 'hide' | 'failed' | 'done'>): boolean =>
  !goal.hide && !goal.failed && !goal.done;
export const isPressing = (goal: Goal): boolean => Boolean(goal.important || goal.urgent);

/** Made or followed up in the last 36 hours. */
export const isUpToDate = ({ createdAt }: Goal, now: Date): boolean =>
  now.getTime() - (createdAt?.seconds ?? 0) * 1000 < UP_TO_DATE_MS;

/** The goal's program, where it has one. */
export const pillarOf = ({ leadership_category: value }: Goal) =>
  value && value.length > 1 ? value : undefined;
