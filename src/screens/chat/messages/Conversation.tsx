import { useState } from 'react';
import { ContentCarousel } from '@/features/content/ContentCarousel';
import type { ContentItem } from '@/features/content/ContentItem';
import { AvatarLine } from '@/features/conversation/messages/AvatarLine';
import { HistoryPanel, type HistoryProps } from '@/features/conversation/messages/HistoryPanel';
import { MessageColumn } from '@/features/conversation/messages/MessageColumn';
import type { ShownMessage } from '@/features/conversation/messages/ShownMessage';
import { StaticBubble } from '@/features/conversation/messages/StaticBubble';
import type { TypingProps } from '@/features/conversation/messages/typing/useTyping';
import { CoachTurn, type SentenceAids } from './CoachTurn';
import { TipsStrip } from './TipsStrip';

interface Props extends TypingProps, HistoryProps, SentenceAids {
  /** Oldest first. */
  messages: ShownMessage[];
  /** Tips that suit the person's answer; they stand between it and the reply. */
  recommendations?: ContentItem[];
}

/** The running session: earlier turns folded away, the person's last answer, and the coach's reply as it is typed. */
export function Conversation({
  messages,
  recommendations = [],
  autoHideHistory,
  expandedState,
  ...turn
}: Props) {
  const [showsWholeAnswers, setShowsWholeAnswers] = useState(false);

  const last = messages.at(-1);
  if (!last) return null;
  const answer = messages.slice(-2).findLast(({ isCoach }) => !isCoach);
  return (
    <MessageColumn>
      {messages.length > 2 && (
        <HistoryPanel
          messages={messages}
          count={messages.length - (last.isCoach ? 2 : 1)}
          autoHideHistory={autoHideHistory}
          expandedState={expandedState}
        />
      )}
      {answer && (
        <StaticBubble
          message={answer}
          onUnfold={showsWholeAnswers ? undefined : () => setShowsWholeAnswers(true)}
        />
      )}
      {last.isCoach && recommendations.length > 0 && (
        <TipsStrip>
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
