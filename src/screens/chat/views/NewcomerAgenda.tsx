import { chatsOf } from '@/core/data/user/counters';
import { AGENDA_CHATS } from '@/features/plan/day/agenda';
import { CoachingAgendaCard } from '@/features/plan/day/CoachingAgendaCard';
import { useChatState } from '../screen/ChatContext';

/** The agenda of the first chats, for as long as one of them is still to come. */
export function NewcomerAgenda({ help }: { help?: string }) {
  const isShown = useChatState(({ user }) => user.features?.showChallenges && chatsOf(user) < AGENDA_CHATS);
  return isShown ? <CoachingAgendaCard help={help} /> : null;
}
