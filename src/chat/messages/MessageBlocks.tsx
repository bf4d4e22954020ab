import Box from '@mui/material/Box';
import { useEffect, useEffectEvent } from 'react';
import { AvatarLine } from './AvatarLine';
import { Bubble } from './Bubble';

export interface ShownMessage {
  uid: string;
  isCoach: boolean;
  /** The sentences; each gets a bubble of its own. */
  text: string[];
}

interface Props {
  messages: ShownMessage[];
  showAvatar?: boolean;
  /** Shows everything at once. */
  typingBotFinishTypingNow?: boolean;
  /** The last sentence is fully shown. May come more than once for one message. */
  typingDoneHandler?: () => void;
}

const SENTENCE_GAP_MS = 250;

/** The bot's newest message, as chat bubbles. */
export function MessageBlocks({ messages, showAvatar, typingBotFinishTypingNow, typingDoneHandler }: Props) {
  const last = messages.at(-1);
  const message = last?.isCoach ? last : undefined;
  const reportDone = useEffectEvent(() => typingDoneHandler?.());

  useEffect(() => {
    if (message?.uid) reportDone();
  }, [message?.uid]);

  if (!message) return null;
  const sentences = [...message.text.entries()].filter(([, sentence]) => sentence?.length > 1);
  return (
    <Box sx={{ display: 'grid', justifyItems: 'start', gap: 0.75, textAlign: 'left' }}>
      {showAvatar && <AvatarLine />}
      {sentences.map(([position, sentence]) => (
        <Bubble
          key={`${message.uid} ${position}`}
          delay={typingBotFinishTypingNow ? 0 : position * SENTENCE_GAP_MS}
        >
          {sentence}
        </Bubble>
      ))}
    </Box>
  );
}
