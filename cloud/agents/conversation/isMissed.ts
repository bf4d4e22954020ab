import type { Reading } from '../parser/createParser';
import { learnKinds } from '../parser/learnKinds';
import { wordStems } from '../parser/words';
import { PROMISE_CLASS } from '../questionClasses';
import { sentencesIn } from '../sentencesIn';
import type { Conversation } from './Conversation';

const weigh = learnKinds(
  ['kept', 'missed'].flatMap((kind) =>
    sentencesIn(`conversation/promises/${kind}`).map((text) => ({ kind, text })),
  ),
  wordStems,
);

/** Asked for the day's promise, the person tells that it was not kept. How it felt does not count. */
export function isMissed({ question }: Conversation, { text }: Reading) {
  if (question?.attachment.utterance_class !== PROMISE_CLASS) return false;
  const weights = weigh(text);
  return (weights.get('missed') ?? 0) > (weights.get('kept') ?? 0);
}
