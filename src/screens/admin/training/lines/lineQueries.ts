import { stripValueVariant } from '@/core/data/catalogue/lookups';
import type { FirebaseGateway } from '@/core/data/gateway/createGateway';
import { limit, query, where } from '@/core/data/gateway/database';

/** The lines of all classes whose list holds any of the values. */
export const linesNaming = (
  gateway: FirebaseGateway,
  list: 'leadership' | 'category' | 'intents',
  values: string[],
) => query(gateway.agentUttersCollection(), where(list, 'array-contains-any', [...new Set(values)]));

/** A module's base key, and the dotted value that older lines may hold. */
export const moduleForms = (value: string) => [stripValueVariant(value), value];

export const linesWithIds = (gateway: FirebaseGateway, ids: string[]) =>
  query(gateway.agentUttersCollection(), where('mongodb_id', 'in', ids));

export const linesSaying = (gateway: FirebaseGateway, texts: string[]) =>
  query(gateway.agentUttersCollection(), where('template.text', 'in', texts));

/** The ten texts that sort at or after this one. */
export const linesFrom = (gateway: FirebaseGateway, text: string) =>
  query(gateway.agentUttersCollection(), where('template.text', '>=', text), limit(10));
