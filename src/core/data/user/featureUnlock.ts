/*
 * Decides whether a feature is open to a person and words what is still missing. Reaching the XP
 * threshold of the feature's level is enough, and so are four chats.
 */
import type { UserRecord } from '../records/user';
import { chatsOf, experienceOf } from './counters';
import { XP_LEVELS } from './xpLevel';

/** The level whose threshold opens each feature. */
export const FEATURE_LEVELS = {
  quotes: 3,
  modules: 4,
  content: 5,
  social: 5,
  followUp: 6,
  discover: 7,
  journey: 8,
  journal: 9,
  extraContent: 10,
} as const;

const CHATS_THAT_OPEN_ALL = 4;

interface FeatureUnlockStatus {
  valid: boolean;
  /** The XP that the feature needs, and how many of them are still missing. */
  required: number;
  /**
   * It is 0 as soon as the feature is open, even if chats opened it and the XP fall short.
   */
  missing: number;
  text: string;
}

export function featureUnlock(
  user: Pick<UserRecord, 'engagementCounter' | 'dialogueCounter'>,
  feature: keyof typeof FEATURE_LEVELS,
): FeatureUnlockStatus {
  const required = XP_LEVELS[FEATURE_LEVELS[feature]];
  const missing = required - experienceOf(user);
  const chats = Math.max(0, chatsOf(user));
  if (missing <= 0 || chats >= CHATS_THAT_OPEN_ALL) {
    return { valid: true, required, missing: 0, text: 'You are ready to go!' };
  }

  // With 5 XP and one chat, "extraContent" (200 XP) asks for 195 more and 3 chats. Without chats
  // and 100 or more short, the full requirement is named.
  const need =
    missing < 100 || chats > 0
      ? `You need only ${missing} XP more, complete ${CHATS_THAT_OPEN_ALL - chats} more chats`
      : `You need to collect ${required} XP, complete ${CHATS_THAT_OPEN_ALL} chats`;
  return { valid: false, required, missing, text: `${need} to access this feature!` };
}
