import { useEffect, useEffectEvent, useState } from 'react';
import { isDenied } from '@/core/data/errors/codeOf';
import { getKnown, watch } from '@/core/data/gateway/database';
import { useGateway } from '@/core/data/gateway/GatewayContext';
import { inBackground } from '@/core/data/inBackground';
import { isDocumentId } from '@/core/data/isDocumentId';
import type { Person } from '@/core/data/records/user';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import { readPerson } from '@/core/data/user/readPerson';
import { type Conversation, markAsRead } from '@/features/support/conversations/supportConversation';
import { unreadOf } from '@/features/support/unread';

const MOST = 9;

interface Found {
  conversation: Conversation;
  /** Whose it is: an anonymous member's name is masked. Nobody once that member has left. */
  client?: Person;
}

/**
 * The conversations that the person's unread entries name, beyond those that are `listed`; none without that list.
 * They are read one by one, since a single refusal would fail a query for all.
 */
export function useUnreadConversations(listed: Conversation[] | undefined): Found[] {
  const gateway = useGateway();
  const user = useSessionUser();
  const [found, setFound] = useState(new Map<string, Found>());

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

  const show = useEffectEvent(async (conversation: Conversation) => {
    const { id, userId } = conversation;
    const client = found.get(id)?.client ?? (await getKnown(gateway.user(userId)).catch(() => undefined));
    setFound((before) =>
      new Map(before).set(id, { conversation, client: client && readPerson(userId, client) }),
    );
  });

  useEffect(() => {
    const stops = (wanted ? wanted.split('/') : []).map((id) =>
      watch(
        gateway.dialogue(id),
        (record, confirmed) => {
          if (record?.dialogueType === 'SUPPORT') void show({ ...record, id });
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
