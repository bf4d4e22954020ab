import { useEffect, useRef, useState } from 'react';
import type { DialogueRecord } from '@/core/data/records/dialogue';
import { isMobile } from '@/core/platform/screen/isMobile';
import type { ContentItem } from '@/features/content/ContentItem';
import type { ReaderProps } from '@/features/content/useContentReader';
import { SentenceFeedback } from '@/features/conversation/feedback/SentenceFeedback';
import type { ShownMessage } from '@/features/conversation/messages/ShownMessage';
import { type ShownSentence, TypedMessage } from '@/features/conversation/messages/typing/TypedMessage';
import type { TypingProps } from '@/features/conversation/messages/typing/useTyping';
import { DialogueStageStepper } from '@/features/results/DialogueStageStepper';
import { SentenceFrame } from './SentenceFrame';
import { SentenceTips } from './SentenceTips';
import { controlsOf, tipIntentOf } from './sentenceTips';

export interface SentenceAids extends ReaderProps {
  /** Gives the stages, the question's explanation, and the module for the tips. */
  dialogue?: DialogueRecord;
  /** The dialogue has no stages yet, but is about to get them. */
  awaitsStages?: boolean;
  /** The stage stepper, and each sentence's controls. */
  allowInteraction?: boolean;
  /** Each sentence's controls, without the stepper. */
  allowFeedback?: boolean;
  /** Tips among the controls. */
  showExtraTips?: boolean;
  /** Asks for another question. */
  switchHandler?: () => void;
  /** The tips that were found for a sentence. */
  itemsSubmit?: (items: ContentItem[]) => void;
}

interface Props extends TypingProps, SentenceAids {
  message: ShownMessage;
}

/** The coach's newest message with what stands around its sentences. Give it the message's uid as its key. */
export function CoachTurn(props: Props) {
  const { message, dialogue, allowInteraction, allowFeedback, showExtraTips } = props;
  const [selected, setSelected] = useState<number>();
  const [opened, setOpened] = useState([0]);
  const [tipCounts, setTipCounts] = useState<Record<number, number>>({});

  function select(position: number) {
    setSelected(position);
    setOpened([position, ...opened]);
  }

  const feedOf = (position: number, intent: string) => (
    <SentenceTips
      intent={intent}
      dialogue={dialogue}
      messageSubmit={props.messageSubmit}
      contentOpened={props.contentOpened}
      itemsSubmit={props.itemsSubmit}
      resultCounter={(count) => setTipCounts((counts) => ({ ...counts, [position]: count }))}
    />
  );

  function frame({ bubble, position, isLast, isDone }: ShownSentence) {
    const hasControls = isDone && (allowInteraction || allowFeedback);
    const intent = hasControls && showExtraTips ? tipIntentOf(message, position) : undefined;
    const tips = !intent ? 'noIntent' : tipCounts[position] === 0 ? 'noneFound' : 'offered';
    const selection = selected === undefined ? 'none' : selected === position ? 'this' : 'other';
    const isOpen = opened.includes(position);
    const showsStages = isLast && allowInteraction && Boolean(message.utteranceClass?.length);
    return (
      <>
        {showsStages && (
          <DialogueStageStepper
            stages={dialogue?.dialogueStage}
            isAwaited={props.awaitsStages}
            chatPaddingProfile
          />
        )}
        <SentenceFrame
          bubble={bubble}
          isLast={isLast}
          controls={hasControls ? controlsOf({ isLast, selection, isOpen, tips }) : {}}
          isSelected={selection === 'this'}
          onSelect={hasControls ? () => select(position) : undefined}
          tips={intent && (isOpen || isLast) && feedOf(position, intent)}
          feedback={
            <SentenceFeedback
              message={message}
              position={position}
              switchHandler={isLast ? props.switchHandler : undefined}
              onRated={() => setSelected(undefined)}
            />
          }
          explanation={dialogue?.currentExplanation}
        />
      </>
    );
  }

  return (
    <div ref={useFocusAfterAnswer()} tabIndex={-1}>
      <TypedMessage {...props} frame={frame} />
    </div>
  );
}

/** On a phone the field for the next answer would bring up the keyboard, over the words that it is to answer. */
function useFocusAfterAnswer() {
  const words = useRef<HTMLDivElement>(null);
  useEffect(() => {
    // What a dialog or a field holds is left alone.
    const isFree = document.activeElement?.matches('body, main :not(input, textarea)');
    if (isMobile() && isFree) words.current?.focus({ preventScroll: true });
  }, []);
  return words;
}
