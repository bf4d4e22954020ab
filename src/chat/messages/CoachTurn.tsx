import type { WithId } from '@/core/data/gateway/database';
import type { ContentRecord } from '@/core/data/records/content';
import type { DialogueRecord } from '@/core/data/records/dialogue';
import { DialogueStageStepper } from './DialogueStageStepper';
import type { ShownMessage } from './ShownMessage';
import { TypedMessage } from './TypedMessage';
import type { TypingProps } from './useTyping';

export interface SentenceAids {
  /** Gives the stages, the question's explanation, and the module for the tips. */
  dialogue?: DialogueRecord;
  /** The stage stepper, and each sentence's controls. */
  allowInteraction?: boolean;
  /** Each sentence's controls, without the stepper. */
  allowFeedback?: boolean;
  /** Tips among the controls. */
  showExtraTips?: boolean;
  /** Asks for another question. */
  switchHandler?: () => void;
  /** The person has taken a text from a tip for their answer. */
  messageSubmit?: (text: string) => void;
  /** The tips that were found for a sentence. */
  itemsSubmit?: (items: WithId<ContentRecord>[]) => void;
}

interface Props extends TypingProps, SentenceAids {
  message: ShownMessage;
}

/** The coach's newest message with what stands around its sentences. */
export function CoachTurn(props: Props) {
  const { message, dialogue, allowInteraction } = props;
  const showsStages = allowInteraction && Boolean(message.utteranceClass?.length);
  return (
    <TypedMessage
      {...props}
      frame={({ bubble, isLast }) => (
        <>
          {isLast && showsStages && (
            <DialogueStageStepper stages={dialogue?.dialogueStage} chatPaddingProfile />
          )}
          {bubble}
        </>
      )}
    />
  );
}
