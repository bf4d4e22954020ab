import type { FirebaseGateway } from '@/core/data/gateway/createGateway';
import { orderBy, query, where } from '@/core/data/gateway/database';
import type { IntentRecord } from '@/core/data/records/training';
import { shorten } from '@/core/widgets/text/shorten';
import type { Option } from '@/features/editors/options';

export const activeIntents = (gateway: FirebaseGateway) =>
  query(gateway.agentIntentClasses(), where('active', '==', true), orderBy('intent'), orderBy('sentiment'));

/** The intents of short answers, which are those that a line follows up. `tags` narrow the ones that have tags. */
export const intentOptions = (intents: IntentRecord[], tags: string[] = []): Option<string>[] =>
  intents
    .filter(({ sentiment }) => sentiment.includes('_short') && !/_past|_future/.test(sentiment))
    .filter(({ intentTags }) => tags.length === 0 || !intentTags || tags.some((tag) => intentTags[tag]))
    .map(({ class: value, intent, sentiment, responses }) => ({
      value,
      text: `${intent} - ${shorten(responses?.[0] ?? 'n/a', 30, 30)}`,
      group: sentiment,
    }));
