import type { Reading } from '@cloud/agents/parser/createParser';
import { parseResult } from '@cloud/agents/parser/parseResult';
import { readParse } from '@/features/conversation/agent/readParse';
import { isUnderstood } from '@/features/conversation/vocabulary/isUnderstood';
import { trainingId } from '@/features/conversation/vocabulary/trainingId';

/** The record in which a text waits for staff, if the parser is unsure of it. It does not tell who said it. */
export function trainingExample(text: string, reading: Reading, createdAt: Date) {
  const id = trainingId(text);
  const result = id && !isUnderstood(reading.confidence) && readParse(parseResult(text, reading));
  return result ? { path: `agent_trainingdata/${id}`, fields: { ...result, createdAt } } : undefined;
}
