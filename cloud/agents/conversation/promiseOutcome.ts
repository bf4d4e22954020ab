import type { Reading } from '../parser/createParser';
import { learnKinds } from '../parser/learnKinds';
import { wordStems } from '../parser/words';
import { PROMISE_CLASS } from '../questionClasses';
import { sentencesIn } from '../sentencesIn';
import { type Conversation, isAsked } from './Conversation';

/** So much more has to speak for one outcome than for the other. */
const CLEAR_FROM = 0.5;

const learnOutcomes = () =>
  learnKinds(
    ['kept', 'missed'].flatMap((kind) =>
      sentencesIn(`conversation/promises/${kind}`).map((text) => ({ kind, text })),
    ),
    wordStems,
  );

/** Learned for the first answer that needs it, since every start would wait for it. */
let weigh: ReturnType<typeof learnOutcomes> | undefined;

/** What became of the day's promise, if that was asked. How it felt does not count. */
export function promiseOutcome(conversation: Conversation, { text }: Reading) {
  if (!isAsked(conversation, PROMISE_CLASS)) return undefined;
  weigh ??= learnOutcomes();
  const weights = weigh(text);
  const lead = (weights.get('kept') ?? 0) - (weights.get('missed') ?? 0);
  if (Math.abs(lead) < CLEAR_FROM) return 'unclear';
  return lead > 0 ? 'kept' : 'missed';
}
