import { anything, list, number, only, text } from './recordReader';
import type { RecognisedIntent } from './training';

export const recognisedIntent = only<RecognisedIntent>({
  intent: text,
  entities: list(anything),
  text,
  sentiment: text,
  accuracy: number,
});
