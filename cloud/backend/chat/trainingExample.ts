import type { Reading } from '@cloud/agents/parser/createParser';
import { isUnderstood } from '@/features/conversation/vocabulary/isUnderstood';
import { trainingId } from '@/features/conversation/vocabulary/trainingId';
import { storedReading } from './storedReading';

/** The record in which a text waits for staff, if the parser is unsure of it. It does not tell who said it. */
export function trainingExample(text: string, reading: Reading, createdAt: Date) {
  const id = trainingId(text);
  const result = id && !isUnderstood(reading.confidence) && storedReading(text, reading);
  return result ? { path: `agent_trainingdata/${id}`, fields: { ...result, createdAt } } : undefined;
}
