import type { Reading } from '@cloud/agents/parser/createParser';
import type { RecognisedIntent } from '@/core/data/records/training';

export function recognisedIntent(text: string, { intent, sentiment, confidence }: Reading): RecognisedIntent {
  return { text, intent, sentiment, accuracy: confidence, entities: [] };
}
