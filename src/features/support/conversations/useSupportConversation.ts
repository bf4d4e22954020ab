import { useEffect } from 'react';
import { useGateway } from '@/core/data/gateway/GatewayContext';
import { inBackground } from '@/core/data/inBackground';
import { useQuery } from '@/core/data/live/useQuery';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import { markAsRead, messagesOf, newestConversation } from './supportConversation';

/** The person's newest support conversation, live. What is shown counts as read. */
export function useSupportConversation(groupId: string) {
  const gateway = useGateway();
  const user = useSessionUser();
  const found = useQuery(newestConversation(gateway, user, groupId));
  const [conversation] = found.data;
  const said = useQuery(conversation && messagesOf(gateway, conversation));

  const id = conversation?.id;
  useEffect(() => {
    if (id) inBackground(gateway, markAsRead(gateway, user, id), 'SupportChatBox');
  }, [gateway, user, id]);

  const { status, retry } = conversation ? said : found;
  const messages = said.data.flatMap((message) =>
    message.text?.length ? { ...message, uid: message.id } : [],
  );
  return { conversation, messages, status, retry };
}
