/** An intent's name is the prefix of its sentiment class and a path, and may name a tense: "inform_challenge_sleep_past". */
import type { Tense } from '@/core/data/records/training';
import { INTENT_PREFIXES } from './sentimentClasses';

export function splitTense(name: string): { intent: string; tense: Tense } {
  const tense = (['past', 'future'] as const).find((ending) => name.includes(`_${ending}`));
  return tense ? { intent: name.replace(`_${tense}`, ''), tense } : { intent: name, tense: 'default' };
}

/** What an intent is about: "success_clarity" for "inform_indicator_success_clarity". */
export function intentPath(name: string): string {
  const rest = name.replace('inform_', '').replace('question_', '').replace('request_', '');
  return rest.slice(rest.indexOf('_') + 1);
}

/** The names of the same path in the other sentiment classes. */
export const correspondingIntents = (name: string): string[] =>
  name.includes('_')
    ? INTENT_PREFIXES.map((prefix) => prefix + intentPath(name)).filter((other) => other !== name)
    : [];

/** A name without one of the prefixes stays as it is. */
export function swapIntentPrefix(newPrefix: string, name: string): string {
  const prefix = newPrefix.endsWith('_') ? newPrefix : `${newPrefix}_`;
  return INTENT_PREFIXES.reduce((swapped, old) => swapped.replace(old, () => prefix), name);
}
