import { isDenied, isGone } from '@/core/data/errors/codeOf';
import type { FirebaseGateway } from '@/core/data/gateway/createGateway';
import { serverTimestamp, transaction, update } from '@/core/data/gateway/database';
import { inBackground } from '@/core/data/inBackground';
import { isDocumentId } from '@/core/data/isDocumentId';
import type { Entry } from './journalDays';

interface Correction {
  uid: string;
  /** The id of the journal week that holds the entry. */
  week: string;
  entry: Entry;
  text: string;
}

/** Changes an answer in the journal, and then where it was said. Settles when the journal has it. */
export async function correctAnswer(
  gateway: FirebaseGateway,
  { uid, week, entry, text }: Correction,
): Promise<void> {
  const { messageId, dialogueId, message = '' } = entry;
  const record = gateway.insightsWordsArchiveMessages(uid, week);
  // Others add to the same list at any time.
  await transaction(gateway, async (writes) => {
    const stored = (await writes.get(record))?.messages ?? [];
    writes.update(record, {
      messages: stored.map((each) => (each.messageId === messageId ? { ...each, message: text } : each)),
    });
  });

  const changedAt = serverTimestamp();
  const follow = (write: Promise<void>) => inBackground(gateway, write.catch(unlessMissing), 'correctAnswer');
  if (isDocumentId(messageId))
    follow(update(gateway.message(messageId), { changedAt, text: [text], textOriginal: [message] }));
  if (isDocumentId(dialogueId)) follow(update(gateway.dialogue(dialogueId), { changedAt }));
}

/** The journal outlives its chats. The rules can't tell whose a missing record was, and so refuse it. */
function unlessMissing(error: unknown) {
  if (!isDenied(error) && !isGone(error)) throw error;
}
