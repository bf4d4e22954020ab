/*
 * Turns the number of chats, a feature flag and a few fields of the record into one boolean per
 * card, with separate rules for desktop and for other screens. It is a pure function of its
 * arguments.
 */
import type { UserRecord } from '@/core/data/records/user';
import { chatsOf } from '@/core/data/user/counters';
import type { Screen } from '@/core/platform/screen/useScreen';

/** Until the fifth chat the cards explain themselves. */
export const isNewcomer = (user: UserRecord): boolean => chatsOf(user) < 5;

/**
 * A missing or empty entry doesn't count; one filled entry among the four is enough.
 */
const hasMetContent = (user: UserRecord) =>
  [user.contentBookmarked, user.contentLiked, user.contentRecommendations, user.contentLastNotification].some(
    (ids) => ids?.length,
  );

/** Which of the cards that come and go with a person's first chats are shown. */
export function homeCards(user: UserRecord, screen: Screen) {
  const chats = chatsOf(user);
  const showChallenges = Boolean(user.features?.showChallenges);
  // Turns false at the fifth chat even if the person never took the assessment.
  const isUnassessed = isNewcomer(user) && !user.userAssessmentUpdatedAt;
  // On desktop self-assessment and agenda exclude each other: the first result swaps them. On
  // mobile they can stand together, as after two chats without a result.
  return screen === 'desktop'
    ? {
        selfAssessment: showChallenges && isUnassessed,
        agenda: showChallenges && isNewcomer(user) && !isUnassessed,
        vision: chats >= 1,
        challenges: showChallenges,
        engagement: false,
        highlights: hasMetContent(user),
        achievements: chats >= 2,
        tutorials: isNewcomer(user),
      }
    : {
        selfAssessment: isUnassessed && user.dialogueCounter !== undefined,
        agenda: showChallenges && chats <= 2,
        vision: true,
        challenges: showChallenges && chats >= 6,
        engagement: showChallenges && chats >= 4,
        highlights: true,
        achievements: chats >= 3,
        tutorials: false,
      };
}
