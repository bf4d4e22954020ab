import type { Reading } from '@cloud/agents/parser/createParser';
import { parseResult } from '@cloud/agents/parser/parseResult';
import { readParse } from '@/features/conversation/agent/readParse';

/** A reading as staff see it, with the candidates that came next. */
export const storedReading = (text: string, reading: Reading) => readParse(parseResult(text, reading));
