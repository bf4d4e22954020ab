import { HistoryPanel, type HistoryProps } from './HistoryPanel';
import { MessageColumn } from './MessageColumn';
import type { ShownMessage } from './ShownMessage';
import { StaticBubble } from './StaticBubble';

interface Props extends HistoryProps {
  messages: ShownMessage[];
  /** The reader is the coach: the sides are swapped. */
  invertCoach?: boolean;
}

/** A conversation between people: the last two messages with name and date, under the folded rest. */
export function StaticMessages({ messages, invertCoach, ...history }: Props) {
  const layout = { invertCoach, showDetail: true };
  return (
    <MessageColumn>
      {messages.length > 2 && (
        <HistoryPanel messages={messages} count={messages.length - 2} {...history} {...layout} />
      )}
      {messages.slice(-2).map((message) => (
        <StaticBubble key={message.uid} message={message} {...layout} />
      ))}
    </MessageColumn>
  );
}
