/*
 * Shows the engagement part of the person's own plan only while showChallenges is on and the chat
 * count lies from AGENDA_CHATS to 30, both included.
 */
import { chatsOf } from '@/core/data/user/counters';
import { AGENDA_CHATS } from '@/features/plan/day/agenda';
import { OwnPlanEngagement } from '@/features/plan/engagement/OwnPlanEngagement';
import { useChatState } from '../screen/ChatContext';

const LAST_CHAT = 30;

/** Takes over from the agenda of the first chats. */
export function Challenge() {
  const isShown = useChatState(
    ({ user }) =>
      user.features?.showChallenges && chatsOf(user) >= AGENDA_CHATS && chatsOf(user) <= LAST_CHAT,
  );
  return isShown ? <OwnPlanEngagement /> : null;
}
