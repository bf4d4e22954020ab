import { ANY_TOPIC, type Parser } from '@cloud/agents/parser/createParser';
import { isFieldName } from '@/core/data/isFieldName';
import { intentPath } from '@/features/conversation/vocabulary/intentName';
import type { Article } from './readArticle';

const MOST_TOPICS = 3;
/** The chat asks for this kind while no answer has told it more. */
const OPENING_KIND = 'sentiment';

/** The intents of the topics that an article speaks of, and their names taken apart as the chat's search does. */
export function labelsOf({ title, subtitle, paragraphs }: Article, parse: Parser) {
  const votes = new Map<string, number>();
  // The title votes twice.
  for (const sentence of [title, title, subtitle, ...paragraphs.flat()]) {
    const { topic } = parse(sentence);
    if (topic) votes.set(topic, (votes.get(topic) ?? 0) + 1);
  }
  const leading = [...votes].sort(([, a], [, b]) => b - a).slice(0, MOST_TOPICS);
  const topics = leading.length > 0 ? leading.map(([topic]) => topic) : [ANY_TOPIC];

  const known = parse(title).candidates.map(({ intent }) => intent);
  const intents = topics.flatMap((topic) => known.filter(({ intent }) => intentPath(intent) === topic));
  const once = (words: string[]) => [...new Set(words)].filter(isFieldName);

  return {
    descriptions: {
      utter: intents.map(({ intent }) => intent),
      response: intents.map(({ intent, description }) => description || intent),
    },
    words: once(topics.flatMap((topic) => topic.split('_'))),
    kinds: once([...intents.map(({ intent }) => intent.split('_')[1] ?? ''), OPENING_KIND]),
  };
}
