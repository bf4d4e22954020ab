import { useEffect, useEffectEvent, useState } from 'react';
import { useLocation } from 'react-router';
import { useGateway } from '@/core/data/gateway/GatewayContext';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import { chatsOf } from '@/core/data/user/counters';
import { askPushPermission } from '@/core/platform/push/setupPush';
import { detectTimezone } from '@/core/platform/timezone';
import { useScreenView } from '@/core/platform/useScreenView';
import { openChat } from '../opening/openChat';
import type { Chat } from '../session/Chat';

/** The chat that is due, open for as long as the screen is shown. */
export function useChatVisit(): Chat | undefined {
  const gateway = useGateway();
  const user = useSessionUser();
  const { state: routeState } = useLocation();
  const [chat, setChat] = useState<Chat>();

  useScreenView('PageRoutine');
  const open = useEffectEvent(() => {
    detectTimezone(gateway, user);
    if (chatsOf(user) < 2) askPushPermission(gateway, user.uid);
    return openChat(gateway, user, routeState?.guidedChat === true);
  });

  useEffect(() => {
    const opened = open();
    setChat(opened);
    return opened.lifetime.end;
  }, []);

  useEffect(() => {
    chat?.setState({ user });
  }, [chat, user]);

  return chat;
}
