/*
 * Declares how a stored intent is read, with a reader for each field by its type. IntentsAdminPage
 * applies it to the rows of its query.
 */
import type { WithId } from '@/core/data/gateway/database';
import { flag, list, mapTo, only, recordReader, text, time } from '@/core/data/records/recordReader';
import type { IntentRecord } from '@/core/data/records/training';

/**
 * The figures in `accuracy` are read as text because storeAccuracy writes them so, for example
 * '0.71', and they sit beside the time of the last check. The names of the example lists have to
 * match IntentList, since IntentLists looks them up on the record by those names.
 */
export const readIntent = recordReader<WithId<IntentRecord>>({
  id: text,
  intent: text,
  class: text,
  sentiment: text,
  description: text,
  guide: text,
  author: list(text),
  active: flag,
  tenses: list(text),
  createdAt: time,

  examples: list(text),
  examplesPast: list(text),
  examplesFuture: list(text),
  examplesLow: list(text),
  examplesFalse: list(text),
  examplesAuto: list(text),
  examplesBad: list(text),

  responses: list(text),
  responsesPast: list(text),
  responsesFuture: list(text),
  responseUtterances: list(text),

  accuracy: only({ examples: text, examplesPast: text, examplesFuture: text, updatedAt: time }),
  clean: flag,

  intentText: text,
  intentTitle: text,
  category: text,
  qualities: list(text),
  lookup: flag,
  entity: text,
  synonymActive: flag,
  synonym: text,
  program: text,
  intentTags: mapTo(flag),
});
