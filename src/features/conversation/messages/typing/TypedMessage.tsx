import { keyframes, styled } from '@mui/material/styles';
import { Fragment, type ReactNode } from 'react';
import { Bubble } from '../Bubble';
import { type ShownMessage, sentencesOf } from '../ShownMessage';
import { TypedText } from './TypedText';
import { type TypingProps, useTyping } from './useTyping';

export interface ShownSentence {
  bubble: ReactNode;
  /** Its place in the message's `text`. */
  position: number;
  isLast: boolean;
  /** The whole message is shown. */
  isDone: boolean;
}

interface Props extends TypingProps {
  message: ShownMessage;
  /** Draws a sentence with whatever belongs around it. */
  frame?: (sentence: ShownSentence) => ReactNode;
}

const rise = keyframes({ from: { opacity: 0, transform: 'translateY(6px)' } });

const Sentences = styled('div')({
  display: 'grid',
  gridTemplateColumns: 'minmax(0, 1fr)',
  gap: 6,
  '@media (prefers-reduced-motion: no-preference)': { '& > *': { animation: `${rise} 200ms ease-out` } },
});

/** One message of the coach, a bubble for each sentence. Give it the message's uid as its key. */
export function TypedMessage({ message, frame = ({ bubble }) => bubble, ...typing }: Props) {
  const sentences = sentencesOf(message);
  const { started, completed } = useTyping(sentences, typing);
  const positions = (message.text ?? []).flatMap((sentence, position) => (sentence ? [position] : []));

  return (
    <Sentences aria-live="polite">
      {positions.slice(0, started).map((position, index) => {
        const text = sentences[index] ?? '';
        const bubble = text.length > 1 && (
          <Bubble>
            <TypedText text={text} isTyping={index >= completed} />
          </Bubble>
        );
        const isLast = index === sentences.length - 1;
        const isDone = completed >= sentences.length;
        return <Fragment key={position}>{bubble && frame({ bubble, position, isLast, isDone })}</Fragment>;
      })}
    </Sentences>
  );
}
