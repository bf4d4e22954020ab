import { useEffect, useEffectEvent, useState } from 'react';
import { isDenied } from '@/core/data/errors/codeOf';
import { watch } from '@/core/data/gateway/database';
import { useGateway } from '@/core/data/gateway/GatewayContext';
import { inBackground } from '@/core/data/inBackground';
import { isDocumentId } from '@/core/data/isDocumentId';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import { type Conversation, markAsRead } from '@/features/support/conversations/supportConversation';
import { unreadOf } from '@/features/support/unread';

const MOST = 9;

/**
 * The conversations that the person's unread entries name, beyond those that are `listed`; none without that list.
 * They are read one by one, since a single refusal would fail a query for all.
 */
export function useUnreadConversations(listed: Conversation[] | undefined): Conversation[] {
  const gateway = useGateway();
  const user = useSessionUser();
  const [found, setFound] = useState(new Map<string, Conversation>());

  const named = new Set(unreadOf(user, { type: 'SUPPORT' }).map(({ dialogueId }) => dialogueId));
  const ids = [...named]
    .filter(isDocumentId)
    .filter((id) => listed?.every((conversation) => conversation.id !== id))
    .slice(0, MOST);
  // As a text, so that an equal list is no change.
  const wanted = ids.join('/');

  // Nothing else could clear the entry of a conversation that cannot be opened.
  const drop = useEffectEvent((id: string) =>
    inBackground(gateway, markAsRead(gateway, user, id), 'markAsRead'),
  );

  useEffect(() => {
    const stops = (wanted ? wanted.split('/') : []).map((id) =>
      watch(
        gateway.dialogue(id),
        (record, confirmed) => {
          if (record?.dialogueType === 'SUPPORT')
            setFound((before) => new Map(before).set(id, { ...record, id }));
          else if (confirmed) drop(id);
        },
        (error) => (isDenied(error) ? drop(id) : console.error(error)),
      ),
    );
    return () => {
      for (const stop of stops) stop();
    };
  }, [gateway, wanted]);

  return ids.flatMap((id) => found.get(id) ?? []);
}
