import { useState } from 'react';
import { useGateway } from '@/core/data/gateway/GatewayContext';
import { together } from '@/core/data/live/together';
import { useQuery } from '@/core/data/live/useQuery';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import { conversationsOf, type Inbox, pageSizeOf } from './inboxes';

/** An inbox's conversations, live: the archived ones of late, and of the open ones as many as the person asks for. */
export function useConversations(inbox: Inbox) {
  const gateway = useGateway();
  const { uid } = useSessionUser();
  const pageSize = pageSizeOf(inbox);
  const [most, setMost] = useState(pageSize);

  // One more than is shown tells whether there are others.
  const open = useQuery(conversationsOf(gateway, uid, inbox, 'created', most + 1));
  const archived = useQuery(conversationsOf(gateway, uid, inbox, 'session_ended', pageSize));

  // Those on screen stay while further ones are on their way.
  const [known, setKnown] = useState(open.data);
  if (open.status === 'ready' && open.data !== known) setKnown(open.data);
  const isGrowing = open.status === 'loading' && known.length > 0;

  return {
    ...together(isGrowing ? [archived] : [open, archived]),
    open: known.slice(0, most),
    archived: archived.data,
    showMore: known.length > most ? () => setMost(most + pageSize) : undefined,
  };
}
