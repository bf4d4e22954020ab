import { useEffect, useEffectEvent } from 'react';
import { useCatalogue } from '@/core/data/catalogue/useCatalogue';
import { useChat, useChatState } from '../screen/ChatContext';
import { searchTips } from './searchTips';
import { tipSearch } from './tipSearch';

/** Searches when the coach has replied, and again if the back end's reading of the answer calls for other tips. */
export function useTipsAfterReply(): void {
  const chat = useChat();
  const { leadershipQualities } = useCatalogue();
  const turn = useChatState(({ messages, user }) => {
    const [answer, reply] = messages.slice(-2);
    if (!reply?.isCoach || answer?.isCoach) return undefined;
    const wanted = tipSearch({ messages, user, catalogue: leadershipQualities, afterReply: true });
    return `${reply.uid} ${JSON.stringify(wanted)}`;
  });

  const search = useEffectEvent(() => searchTips(chat, leadershipQualities, true));
  useEffect(() => {
    if (turn) void search();
  }, [turn]);
}
