import type { UserRecord } from '@/core/data/records/user';
import { chatsOf } from '@/core/data/user/counters';
import type { Screen } from '@/core/platform/screen/useScreen';

/** Until the fifth chat the cards explain themselves. */
export const isNewcomer = (user: UserRecord): boolean => chatsOf(user) < 5;

/** Which of the cards that come and go with a person's first chats are shown. */
export function homeCards(user: UserRecord, screen: Screen) {
  const chats = chatsOf(user);
  const showChallenges = Boolean(user.features?.showChallenges);
  return screen === 'desktop'
    ? {
        agenda: showChallenges && isNewcomer(user),
        vision: chats >= 1,
        challenges: showChallenges,
        engagement: false,
        achievements: chats >= 2,
        tutorials: isNewcomer(user),
      }
    : {
        agenda: showChallenges && chats <= 2,
        vision: true,
        challenges: showChallenges && chats >= 6,
        engagement: showChallenges && chats >= 4,
        achievements: chats >= 3,
        tutorials: false,
      };
}
