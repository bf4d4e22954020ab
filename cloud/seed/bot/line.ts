import { exampleButton } from '@cloud/agents/conversation/exampleButton';
import type { Line } from '@cloud/agents/conversation/Scene';
import { UNFILTERED } from '@/features/conversation/vocabulary/lineDefaults';

export type LineDraft = Omit<Line, 'mongodb_id'>;

/** A text alone, or a question with its explanation and example answers. */
export type Wording = string | [text: string, explanation: string, ...examples: string[]];

export const MORNING = { agent: ['priming'] };
export const EVENING = { agent: ['reflection'] };
export const LOW = { sentiment: 'negative' } as const;
export const HIGH = { sentiment: 'positive' } as const;

/** Lines of one class. Unless `filters` narrow them, they suit every person at any time. */
export function lines(utteranceClass: string, filters: Partial<Line>, ...wordings: Wording[]): LineDraft[] {
  return wordings.map((wording) => {
    const [text, explanation, ...examples] = typeof wording === 'string' ? [wording] : wording;
    const event = utteranceClass.startsWith('utter_goodbye') ? 'dialogue_end' : undefined;
    return {
      status: 'active',
      utterance_class: utteranceClass,
      template: {
        text,
        attachment: { utterance_class: utteranceClass, explanation, event },
        buttons: examples.length > 0 ? examples.map(exampleButton) : undefined,
      },
      agent: ['priming', 'reflection'],
      leadership: ['default'],
      category: ['default'],
      ...UNFILTERED,
      ...filters,
    };
  });
}
