import ExpandMoreIcon from '@mui/icons-material/ExpandMore';
import ButtonBase from '@mui/material/ButtonBase';
import { useState } from 'react';
import { Bubble } from './Bubble';
import { MessageColumn } from './MessageColumn';
import { type ShownMessage, sentencesOf } from './ShownMessage';
import { type BubbleLayout, StaticBubble } from './StaticBubble';

export interface HistoryProps {
  /** False keeps the earlier messages open when a new one comes. */
  autoHideHistory?: boolean;
  /** The person has opened or closed the earlier messages. */
  expandedState?: (isOpen: boolean) => void;
}

interface Props extends HistoryProps, BubbleLayout {
  messages: ShownMessage[];
  /** How many of them, from the oldest on, belong to the history. */
  count: number;
}

/** The earlier messages, folded away. While it is closed, its cost does not grow with their number. */
export function HistoryPanel({ messages, count, autoHideHistory = true, expandedState, ...layout }: Props) {
  const [choice, setChoice] = useState<{ isOpen: boolean; atLength: number }>();
  const choiceHolds = choice && (!autoHideHistory || choice.atLength === messages.length);
  const isOpen = choiceHolds ? choice.isOpen : !autoHideHistory;

  function toggle() {
    setChoice({ isOpen: !isOpen, atLength: messages.length });
    expandedState?.(!isOpen);
  }

  const newest = messages[count - 1];
  const lastQuestion = newest?.isCoach && !layout.invertCoach ? sentencesOf(newest).at(-1) : undefined;
  return (
    <MessageColumn>
      <ButtonBase
        aria-label="Earlier messages"
        aria-expanded={isOpen}
        onClick={toggle}
        focusRipple
        sx={{ justifyContent: 'flex-end', gap: 1, minHeight: 40, borderRadius: '18px' }}
      >
        {!isOpen && <Bubble sx={{ flex: 1, maxWidth: 'none', opacity: 0.8 }}>{lastQuestion || '...'}</Bubble>}
        <ExpandMoreIcon sx={{ margin: 0.5, color: 'mutedText', rotate: isOpen ? '180deg' : '0deg' }} />
      </ButtonBase>
      {isOpen &&
        messages
          .slice(0, count)
          .map((message) => (
            <StaticBubble
              key={message.uid}
              message={message}
              separator={message.isCoach ? '\n\n' : ' '}
              {...layout}
            />
          ))}
    </MessageColumn>
  );
}
