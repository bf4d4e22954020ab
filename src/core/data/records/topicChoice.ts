import type { Timestamp } from './Timestamp';

/** users/{uid}/topics/{id}: one change of the plan or of the vision. The app only ever adds these. */
export interface TopicChoiceRecord {
  createdAt: Timestamp;
  origin: 'suggestion' | 'catalogue' | 'goalchangedialogue';
  currentLeadershipQuality?: string;
  currentCategory?: string;
  /** From the catalogue: the module that was chosen. */
  todaysLeadershipQuality?: string;
  /** The person's editions after the change. */
  programs?: string[];
  achievementGoal?: string;
}
