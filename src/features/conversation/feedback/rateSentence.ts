import type { FirebaseGateway } from '@/core/data/gateway/createGateway';
import { update } from '@/core/data/gateway/database';
import type { MessageRecord } from '@/core/data/records/message';
import type { ShownMessage } from '../messages/ShownMessage';

type Ratings = Pick<MessageRecord, 'voteUser' | 'voteFeedback'>;
export type Rating = { vote: 'up' | 'down' } | { comment: string };

/** By message, the lists on their way to the server. A view's copy of the message may not have them yet. */
const underWay = new Map<string, Ratings>();

/** Stores a thumb or a comment for the sentence at this place of the message's `text`. */
export async function rateSentence(
  gateway: FirebaseGateway,
  message: ShownMessage,
  position: number,
  rating: Rating,
): Promise<void> {
  const earlier = underWay.get(message.uid);
  const { voteUser, voteFeedback, text = [] } = { ...message, ...earlier };
  if ('vote' in rating && voteUser?.[position] === rating.vote) return;

  const withEntry = <T>(list: T[] = [], entry: T) =>
    text.map((_, index) => (index === position ? entry : (list[index] ?? ('' as const))));
  const changes: Ratings =
    'vote' in rating
      ? { voteUser: withEntry(voteUser, rating.vote) }
      : { voteFeedback: withEntry(voteFeedback, rating.comment) };

  const written = { ...earlier, ...changes };
  underWay.set(message.uid, written);
  try {
    await update(gateway.message(message.uid), { ...changes, voteSource: 'direct' });
  } finally {
    if (underWay.get(message.uid) === written) underWay.delete(message.uid);
  }
}
