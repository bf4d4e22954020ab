import type { FirebaseGateway } from '@/core/data/gateway/createGateway';
import { orderBy, query, where } from '@/core/data/gateway/database';

/** What was said in the chat of a dialogue, oldest first, without its diary statements. */
export const transcriptQuery = (gateway: FirebaseGateway, userId: string, dialogueId: string) =>
  query(
    gateway.messages(),
    where('userId', '==', userId),
    where('dialogueId', '==', dialogueId),
    where('messageFilter', '==', 'bot'),
    orderBy('createdAt'),
  );
