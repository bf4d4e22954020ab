/*
 * Renders the end of a session: earlier messages in a closed panel, then the coach's last message
 * as a static bubble. Nothing is typed out here, so `LastMessage` reports typing as done on mount,
 * while `useReadOut` speaks the sentences at the times typing would have started them.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { namesHelp } from '../distress';
import type { Speech } from '../speech/createSpeech';
import { AvatarLine } from './AvatarLine';
import { HistoryPanel } from './HistoryPanel';
import { MessageColumn } from './MessageColumn';
import { type ShownMessage, sentencesOf } from './ShownMessage';
import { StaticBubble } from './StaticBubble';
import { typingSchedule } from './typing/typingSchedule';
import type { TypingProps } from './typing/useTyping';

interface Props extends Pick<TypingProps, 'speech' | 'typingBotFinishTypingNow' | 'typingDoneHandler'> {
  messages: ShownMessage[];
  /** The last words are not cut short. Nor are those that name help. */
  isWhole?: boolean;
}

/** The end of a session: the conversation folded away, and the coach's last words, cut short but read out whole. */
export function ClosingWords({ messages, ...rest }: Props) {
  const last = messages.at(-1);
  if (!last) return null;
  // With one or two messages only the avatar line appears.
  const wasConversation = messages.length > 2;
  return (
    <MessageColumn>
      {wasConversation && <HistoryPanel messages={messages} count={messages.length - 1} />}
      <AvatarLine />
      {wasConversation && last.isCoach && <LastMessage key={last.uid} message={last} {...rest} />}
    </MessageColumn>
  );
}

function LastMessage({
  message,
  isWhole: isWholeAtFirst = false,
  ...props
}: Omit<Props, 'messages'> & { message: ShownMessage }) {
  // Read on mount only; the `key` by `uid` gives a new last message a fresh state.
  const [isWhole, setIsWhole] = useState(isWholeAtFirst || namesHelp(message));
  // Calls the newest handler without making it a dependency, so a changed handler causes no second
  // report.
  const reportDone = useEffectEvent(() => props.typingDoneHandler?.());
  useEffect(() => {
    reportDone();
  }, []);
  useReadOut(message, props.speech, props.typingBotFinishTypingNow);
  return <StaticBubble message={message} onUnfold={isWhole ? undefined : () => setIsWhole(true)} />;
}

function useReadOut(message: ShownMessage, speech: Speech | undefined, isFast = false) {
  // Kept from the first render, so that a new copy of the same message does not start the reading
  // again.
  const [sentences] = useState(() => sentencesOf(message));
  // Returns `cancel` itself as the cleanup, for unmounting or a change of `speech`.
  useEffect(() => speech?.cancel, [speech]);
  useEffect(() => {
    // The cleanup of the previous run has already cleared the timers of sentences still to come.
    if (isFast) return speech?.stop();
    if (!speech || speech.isMuted()) return;
    const timers = typingSchedule(sentences, false)
      .filter(({ kind }) => kind === 'start')
      .map(({ at, index }) => setTimeout(() => speech.say(sentences[index] ?? ''), at));
    return () => timers.forEach(clearTimeout);
  }, [sentences, speech, isFast]);
}
