import Skeleton from '@mui/material/Skeleton';
import type { ReactNode } from 'react';
import type { Person } from '@/core/data/records/user';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import { LoadFailure } from '@/core/widgets/status/LoadFailure';
import type { ShownMessage } from '@/features/conversation/messages/ShownMessage';
import { StaticMessages } from '@/features/conversation/messages/StaticMessages';
import { writesAsCoach } from './sides';
import type { Conversation } from './supportConversation';
import { useStoredName } from './useStoredName';
import { useSupportConversation } from './useSupportConversation';

interface Props {
  conversation: Conversation;
  /** The record of the conversation's user. */
  user?: Person;
  /** Only the last two, without the folded rest. */
  endOnly?: boolean;
  /** Stands above the messages, when there are some. */
  lead?: ReactNode;
}

const isFarewell = ({ utteranceClass }: ShownMessage) => utteranceClass?.includes('utter_goodbye');

export const MessagesSkeleton = () => (
  <Skeleton role="status" aria-label="Loading" variant="rounded" height={48} />
);

/**
 * A conversation with the reader's own words on the right. Showing it marks it as read. The log is there before its
 * messages, since a screen reader announces only what comes into a region that it knows.
 */
export const ConversationMessages = (props: Props) => (
  <div role="log" aria-label="Messages" aria-relevant="additions" style={{ display: 'contents' }}>
    <Messages {...props} />
  </div>
);

function Messages({ conversation, user, endOnly, lead }: Props) {
  const asCoach = writesAsCoach(useSessionUser(), conversation.userId);
  const nameOf = useStoredName(conversation.userId, user);
  const { messages, status, retry } = useSupportConversation(conversation);
  if (status === 'loading') return <MessagesSkeleton />;
  if (status === 'failed') return <LoadFailure what="The conversation" onRetry={retry} />;
  if (messages.length === 0) return null;

  const shown = endOnly ? messages.filter((each) => !isFarewell(each)).slice(-2) : messages;
  return (
    <>
      {lead}
      <StaticMessages
        messages={shown.map((each) =>
          each.isCoach || !each.username ? each : { ...each, username: nameOf(each.username) },
        )}
        invertCoach={asCoach}
      />
    </>
  );
}
