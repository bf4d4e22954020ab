import { useState } from 'react';
import { ContentCarousel } from '@/features/content/ContentCarousel';
import type { ContentItem } from '@/features/content/ContentItem';
import { AvatarLine } from '@/features/conversation/messages/AvatarLine';
import { HistoryPanel, type HistoryProps } from '@/features/conversation/messages/HistoryPanel';
import { MessageColumn } from '@/features/conversation/messages/MessageColumn';
import type { ShownMessage } from '@/features/conversation/messages/ShownMessage';
import { StaticBubble } from '@/features/conversation/messages/StaticBubble';
import type { TypingProps } from '@/features/conversation/messages/typing/useTyping';
import { giveWayAbove } from '../screen/giveWayAbove';
import { CoachTurn, type SentenceAids } from './CoachTurn';
import { TipsStrip } from './TipsStrip';

interface Props extends TypingProps, HistoryProps, SentenceAids {
  /** Oldest first. */
  messages: ShownMessage[];
  /** The id of the first message that is not folded away. By default only the last answer and its reply are open. */
  unfoldedFrom?: string;
  /** Tips that suit the person's answer; they stand between it and the reply. */
  recommendations?: ContentItem[];
}

/** The running session: earlier turns folded away, the person's last answer, and the coach's reply as it is typed. */
export function Conversation({
  messages,
  unfoldedFrom,
  recommendations = [],
  autoHideHistory,
  expandedState,
  ...turn
}: Props) {
  const [showsWholeAnswers, setShowsWholeAnswers] = useState(false);

  const last = messages.at(-1);
  if (!last) return null;
  // What stands whole, between the history and the words that are being typed.
  const end = last.isCoach ? messages.length - 1 : messages.length;
  const lastAnswer = messages[end - 1]?.isCoach === false ? end - 1 : end;
  const unfolded = unfoldedFrom ? messages.findLastIndex(({ uid }) => uid === unfoldedFrom) : -1;
  const start = unfolded < 0 ? lastAnswer : Math.min(unfolded, lastAnswer);
  return (
    <MessageColumn>
      {start > 0 && messages.length > 2 && (
        <HistoryPanel
          messages={messages}
          count={start}
          autoHideHistory={autoHideHistory}
          expandedState={expandedState}
        />
      )}
      {messages.slice(start, end).map((message) => (
        <StaticBubble
          key={message.uid}
          message={message}
          onUnfold={message.isCoach || showsWholeAnswers ? undefined : () => setShowsWholeAnswers(true)}
        />
      ))}
      {last.isCoach && recommendations.length > 0 && (
        <TipsStrip ref={giveWayAbove}>
          <ContentCarousel
            contentSelection={recommendations}
            messageSubmit={turn.messageSubmit}
            contentOpened={turn.contentOpened}
          />
        </TipsStrip>
      )}
      <AvatarLine />
      {last.isCoach && <CoachTurn key={last.uid} message={last} {...turn} />}
    </MessageColumn>
  );
}
