/*
 * Builds the query for the newest messages, newest first, an order that countIntents relies on.
 */
import type { FirebaseGateway } from '@/core/data/gateway/createGateway';
import { limit, orderBy, query } from '@/core/data/gateway/database';

export const COUNTED_MESSAGES = 10_000;

export const countedMessages = (gateway: FirebaseGateway) =>
  query(gateway.messages(), orderBy('createdAt', 'desc'), limit(COUNTED_MESSAGES));
