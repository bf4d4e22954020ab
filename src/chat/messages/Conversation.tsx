/*
 * Lays out the session from one list: the history panel, the person's latest answer, tips, and the
 * coach's reply. The last message decides the shape: tips and CoachTurn appear only when it is the
 * coach's, while AvatarLine stands there in either case. CoachTurn is keyed by `uid`, so a new
 * message mounts it afresh.
 */
import { useState } from 'react';
import { ContentCarousel } from '@/content/ContentCarousel';
import type { ContentRecord } from '@/core/data/records/content';
import { AvatarLine } from './AvatarLine';
import { CoachTurn, type SentenceAids } from './controls/CoachTurn';
import { TipsStrip } from './controls/TipsStrip';
import { HistoryPanel, type HistoryProps } from './HistoryPanel';
import { MessageColumn } from './MessageColumn';
import type { ShownMessage } from './ShownMessage';
import { StaticBubble } from './StaticBubble';
import type { TypingProps } from './typing/useTyping';

interface Props extends TypingProps, HistoryProps, SentenceAids {
  /** Oldest first. */
  messages: ShownMessage[];
  /** Tips that suit the person's answer; they stand between it and the reply. */
  recommendations?: ContentRecord[];
}

/** The running session: earlier turns folded away, the person's last answer, and the coach's reply as it is typed. */
export function Conversation({
  messages,
  recommendations = [],
  autoHideHistory,
  expandedState,
  ...turn
}: Props) {
  // Held here and not per answer: after one unfolding, `onUnfold` is withheld for later answers
  // too.
  const [showsWholeAnswers, setShowsWholeAnswers] = useState(false);

  const last = messages.at(-1);
  if (!last) return null;
  // Looks at the last two messages only: [coach, answer] and [answer, coach] both give the answer,
  // two coach messages in a row give none. Of five messages ending with the coach's, HistoryPanel
  // gets a `count` of 3.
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
