import { type Goal, isPressing, isUpToDate } from '@/features/goals/Goal';

export interface Journey {
  /** Those that were followed up come first. */
  important: Goal[];
  recent: Goal[];
  victories: Goal[];
  /** What the home screen shows. */
  preview: Goal[];
  /** No open goal waits to be followed up. */
  isFollowedUp: boolean;
}

const GOAL_CLASS = /activit|reason|intention|goal|challenge/;
const PREVIEWED = 3;

/** Sorts goals, given newest first, until `budget` open ones have been met. */
export function sortJourney(goals: Goal[], budget: number, now: Date): Journey {
  const journey: Journey = {
    important: [],
    recent: [],
    victories: [],
    preview: [],
    isFollowedUp: goals.length > 0,
  };
  const { important, recent, victories, preview } = journey;

  for (const goal of goals) {
    if (important.length + recent.length >= budget) break;
    if (!GOAL_CLASS.test(goal.intentClass ?? '') || goal.hide) continue;
    if (goal.done) victories.push(goal);
    if (goal.done || goal.failed) continue;

    const isFollowedUp = isPressing(goal) && isUpToDate(goal, now) && Boolean(goal.onTrack || goal.offTrack);
    if (isFollowedUp) important.unshift(goal);
    else (isPressing(goal) ? important : recent).push(goal);
    if ((isFollowedUp || !isPressing(goal)) && preview.length < PREVIEWED) preview.push(goal);
    journey.isFollowedUp &&= isFollowedUp;
  }
  return { ...journey, victories: victories.slice(0, budget) };
}
