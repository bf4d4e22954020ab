import type { FirebaseGateway } from '@/core/data/gateway/createGateway';
import { orderBy, query, where } from '@/core/data/gateway/database';

/** What was said in the chat of a dialogue, oldest first; its diary statements only when asked for. */
export const transcriptQuery = (
  gateway: FirebaseGateway,
  userId: string,
  dialogueId: string,
  { withStatements = false } = {},
) =>
  query(
    gateway.messages(),
    where('userId', '==', userId),
    where('dialogueId', '==', dialogueId),
    ...(withStatements ? [] : [where('messageFilter', '==', 'bot')]),
    orderBy('createdAt'),
  );
