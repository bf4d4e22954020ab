/*
 * Turns points and a target into the label and the percentage that a chip shows. The three
 * functions differ in where the target comes from and how it is written, and share `percentageOf`.
 */
import type { UserRecord } from '@/core/data/records/user';
import type { Badge } from '../badges/badgeLists';

export interface Figures {
  /** Empty while the points are unknown. */
  label: string;
  percentage: number;
}

export const UNKNOWN: Figures = { label: '', percentage: 0 };

/**
 * Rounding up makes the first point visible: 1 of 250 gives 1, not 0. The target must not be 0,
 * hence the `|| 100` in the callers.
 */
const percentageOf = (points: number, target: number) => Math.min(100, Math.ceil((points * 100) / target));
const inThousands = (target: number) => (target >= 1000 ? `${Math.round(target / 1000)}K` : target);

/** The total against the next badge, if there is one. */
export function totalFigures(points: number | undefined, next: Badge | undefined): Figures {
  if (points === undefined) return UNKNOWN;
  // With no badge ahead there is nothing to measure against, so the bar gets a fixed 5 percent.
  if (!next) return { label: `${points}`, percentage: 5 };
  const target = next.target || 100;
  return { label: `${points}/${inThousands(target)}`, percentage: percentageOf(points, target) };
}

export function programFigures(points: number, next: Badge): Figures {
  const target = next.target || 100;
  return { label: `${points}/${target}`, percentage: percentageOf(points, target) };
}

/** By how often a person wants to be reminded. Of two channels the rarer counts. */
const WEEKLY_XP_TARGETS = [
  ['weekly', 20],
  ['casually', 50],
  ['daily', 80],
] as const;
const USUAL_WEEKLY_TARGET = 50;

export function weeklyFigures(acts: readonly { points?: number }[], user: UserRecord): Figures {
  const reminders = [user.mobileNotifications, user.emailNotifications];
  // `find` follows the order of the table, so 'weekly' wins over 'daily' whichever channel has it.
  const target = WEEKLY_XP_TARGETS.find(([often]) => reminders.includes(often))?.[1] ?? USUAL_WEEKLY_TARGET;
  if (acts.length === 0) return { label: `0/${target}`, percentage: 0 };
  const sum = acts.reduce((total, { points }) => total + (Number(points) || 0), 0);
  return { label: `${sum}`, percentage: percentageOf(sum, target) };
}
