import { AvatarLine } from './AvatarLine';
import { MessageColumn } from './MessageColumn';
import type { ShownMessage } from './ShownMessage';
import { TypedMessage } from './typing/TypedMessage';
import type { TypingProps } from './typing/useTyping';

interface Props extends TypingProps {
  messages: ShownMessage[];
  showAvatar?: boolean;
}

/**
 * Types out the last message, when it is the coach's: for greetings, intros and the sign-in pages, which it keeps
 * light. Its siblings draw the rest of a chat: `Conversation` the running session, `TypingIndicator` the wait for a
 * reply, `ClosingWords` the end, and `StaticMessages` a conversation between people.
 */
export function MessageBlocks({ messages, showAvatar, ...typing }: Props) {
  const last = messages.at(-1);
  if (!last) return null;
  return (
    <MessageColumn>
      {showAvatar && <AvatarLine />}
      {last.isCoach && <TypedMessage key={last.uid} message={last} {...typing} />}
    </MessageColumn>
  );
}
