import { useEffect } from 'react';
import { useGateway } from '@/core/data/gateway/GatewayContext';
import { inBackground } from '@/core/data/inBackground';
import { useDocument } from '@/core/data/live/useDocument';
import { useQuery } from '@/core/data/live/useQuery';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import { asText } from '@/core/data/storedText';
import { listOf } from '@/core/data/storedValues';
import { usePageVisible } from '@/core/platform/screen/usePageVisible';
import { type Conversation, markAsRead, messagesOf, teamOf } from './supportConversation';

/** Lets the device know a team's owners when somebody writes to them without a connection. */
export function useTeamAtHand(coachId: string | undefined) {
  useDocument(teamOf(useGateway(), coachId));
}

/** The messages of a conversation, live. What is on screen counts as read. */
export function useSupportConversation(conversation: Conversation) {
  const gateway = useGateway();
  const reader = useSessionUser();
  const { data, status, retry } = useQuery(messagesOf(gateway, conversation));
  useTeamAtHand(conversation.coachId);

  const isOnScreen = usePageVisible() && status === 'ready';
  useEffect(() => {
    if (isOnScreen) inBackground(gateway, markAsRead(gateway, reader, conversation.id), 'markAsRead');
  }, [gateway, reader, conversation.id, isOnScreen]);

  // The other side has written these, in whatever form it liked.
  const messages = data
    .map((message) => ({
      ...message,
      uid: message.id,
      // The rules have checked `coachId` alone: people can store any words as their coach's, by any name.
      username: message.isCoach && !message.coachId ? undefined : message.username,
      text: sentencesIn(message.text),
      utteranceClass: sentencesIn([message.utteranceClass].flat()),
    }))
    .filter(({ text }) => text.length > 0);
  return { messages, status, retry };
}

const sentencesIn = (list: unknown): string[] => listOf(list).map(asText).filter(Boolean);
