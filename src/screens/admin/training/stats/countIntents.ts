import type { MessageRecord } from '@/core/data/records/message';
import { tabName } from '@/screens/admin/frames/list/groupRows';

export interface CountedIntent {
  intent: string;
  /** That of its newest message. */
  sentiment: string;
  count: number;
  /** Each text once, the newest first. */
  examples: string[];
}

/** Counts messages, given the newest first. Every class that occurs gets a tab, even if its intents are filed elsewhere. */
export function countIntents(messages: Pick<MessageRecord, 'intentUser' | 'text'>[]) {
  const tabs = new Map<string, CountedIntent[]>();
  const counted = new Map<string, { entry: CountedIntent; seen: Set<string> }>();
  let oldestTab: string | undefined;

  for (const { intentUser, text: texts } of messages) {
    if (!intentUser) continue;
    const sentiment = tabName(intentUser.sentiment);
    const intent = tabName(intentUser.intent);
    oldestTab = sentiment;
    if (!tabs.has(sentiment)) tabs.set(sentiment, []);

    const known = counted.get(intent);
    const { entry, seen } = known ?? {
      entry: { intent, sentiment, count: 0, examples: [] as string[] },
      seen: new Set<string>(),
    };
    if (!known) {
      counted.set(intent, { entry, seen });
      tabs.get(sentiment)?.push(entry);
    }
    entry.count += 1;

    const [text] = [texts].flat();
    if (typeof text !== 'string' || seen.has(text) || (known && !text.trim())) continue;
    seen.add(text);
    entry.examples.push(text);
  }
  return { tabs, oldestTab };
}
