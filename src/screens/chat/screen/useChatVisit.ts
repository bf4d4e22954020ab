import { useEffect, useEffectEvent, useState } from 'react';
import { useLocation } from 'react-router';
import { useGateway } from '@/core/data/gateway/GatewayContext';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import { chatsOf } from '@/core/data/user/counters';
import { askPushPermission } from '@/core/platform/push/setupPush';
import { detectTimezone } from '@/core/platform/timezone';
import { useNow } from '@/core/platform/useNow';
import { useScreenView } from '@/core/platform/useScreenView';
import { isOutdated } from '../opening/isOutdated';
import { openChat } from '../opening/openChat';
import type { Chat } from '../session/Chat';

/**
 * The chat that is due, open for as long as the screen is shown. When another is due, it makes way before it has begun, or
 * once the person asks for more after its end.
 */
export function useChatVisit(): Chat | undefined {
  const gateway = useGateway();
  const user = useSessionUser();
  const { state: routeState } = useLocation();
  const [chat, setChat] = useState<Chat>();
  const [givenUp, setGivenUp] = useState<string>();

  useNow();
  const state = chat?.getState();
  if (state && isOutdated(state) && state.dialogue?.id !== givenUp) setGivenUp(state.dialogue?.id);

  useScreenView('PageRoutine');
  const open = useEffectEvent((isFirst: boolean) => {
    detectTimezone(gateway, user);
    if (chatsOf(user) < 2) askPushPermission(gateway, user);
    return openChat(gateway, user, isFirst && routeState?.guidedChat === true);
  });

  useEffect(() => {
    const opened = open(!givenUp);
    setChat(opened);
    opened.lifetime.hold('givesWay', () =>
      opened.subscribe(({ dialogue, givesWay }) => givesWay && setGivenUp(dialogue?.id)),
    );
    return opened.lifetime.end;
  }, [givenUp]);

  useEffect(() => {
    chat?.setState({ user });
  }, [chat, user]);

  return chat;
}
