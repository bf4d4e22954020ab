import type { SessionKind } from '@/core/data/records/dialogue';
import type { GoalAction } from '@/features/goals/actions/goalActions';

/** Days count back from today. */
export type PastChat = [
  daysAgo: number,
  kind: SessionKind,
  module: string,
  mood: 1 | 2 | 3 | 4 | 5,
  /** What is on the person's mind, what would help or has helped, and the resolution, which becomes a goal. */
  answers: [mindset: string, activity: string, resolution?: string],
];

export type GoalStep = [daysAgo: number, action: GoalAction | { type: 'failed' }];

/** What a demo person has said and done before today, oldest first. */
export interface Past {
  chats: PastChat[];
  /** Commitments to the first action of a tip, by the tip's title. */
  commitments?: [daysAgo: number, tip: string][];
  /** What became of goals, by their title. */
  goals?: Record<string, GoalStep[]>;
  /** Of the vision ("achievementGoal") or a module. */
  ratings?: [daysAgo: number, key: string, value: number, note?: string][];
}
