import type { FirebaseGateway } from '@/core/data/gateway/createGateway';
import { limit, orderBy, query, type where } from '@/core/data/gateway/database';

/** Everybody's, which only ADMIN may ask for. */
export const newestDialogues = (
  gateway: FirebaseGateway,
  most: number,
  ...filters: ReturnType<typeof where>[]
) => query(gateway.dialogues(), ...filters, orderBy('createdAt', 'desc'), limit(most));
