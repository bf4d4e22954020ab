import { useEffect, useEffectEvent } from 'react';
import { useCatalogue } from '@/core/data/catalogue/useCatalogue';
import { useChat, useChatState } from '../screen/ChatContext';
import { searchTips } from './searchTips';

/** Searches when the coach has replied, and again when the back end has told what the answer was about. */
export function useTipsAfterReply(): void {
  const chat = useChat();
  const { leadershipQualities } = useCatalogue();
  const turn = useChatState(({ messages }) => {
    const [answer, reply] = messages.slice(-2);
    return reply?.isCoach && !answer?.isCoach ? `${reply.uid} ${answer?.intentClass}` : undefined;
  });

  const search = useEffectEvent(() => searchTips(chat, leadershipQualities, true));
  useEffect(() => {
    if (turn) void search();
  }, [turn]);
}
