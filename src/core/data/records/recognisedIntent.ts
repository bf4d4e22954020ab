import { anything, flag, list, mapTo, number, only, type Readers, text, withDefaults } from './recordReader';
import type { IntentCandidate, NluExampleResult, RecognisedIntent } from './training';

const candidate = withDefaults(
  only<IntentCandidate>({ sentiment: text, name: text, confidence: number, text }),
  { sentiment: '', name: '' },
);

export const READING_FIELDS: Readers<RecognisedIntent> = {
  text,
  entities: list(anything),
  sentiment: text,
  intent: text,
  confidence: withDefaults(
    only<NluExampleResult['confidence']>({
      intent: list((stored) => text(stored) ?? candidate(stored)),
      sentiment: list(only({ name: text, confidence: number })),
      criteria: mapTo(flag),
    }),
    { intent: [], sentiment: [] },
  ),
  response: text,
  accuracy: number,
  approved: flag,
  setaccuracy: number,
};

export const recognisedIntent = only(READING_FIELDS);
