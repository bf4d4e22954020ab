import type { Plain } from '@cloud/core/Reader';
import type { IntentRecord, Tense } from '@/core/data/records/training';
import { intentPath } from '@/features/conversation/vocabulary/intentName';
import { TENSE_FIELDS, TENSE_LISTS, TENSES } from '@/features/conversation/vocabulary/tenses';
import { sentimentClassOf } from './sentimentClassOf';
import { countShared, stemOf, stemsOf, wordsOf } from './words';

export type Intent = Plain<IntentRecord>;

export interface Candidate {
  intent: Intent;
  confidence: number;
  /** Where one of its examples is nearly the text: that example's tense. */
  matchedTense?: Tense;
}

export interface Reading {
  text: string;
  /** The sentiment class. */
  sentiment: string;
  /** The name of the best intent; the sentiment class where there is none. */
  intent: string;
  confidence: number;
  /** What the text is about, as "health_sleep". Missing when no word gives it away. */
  topic?: string;
  /** What a question may be about, the likeliest topic first. */
  subjects: string[];
  /** The candidate that gave the reading its intent. */
  best?: Candidate;
  /** All intents, the best first. */
  candidates: Candidate[];
}

export type Parser = (text: string) => Reading;

/** The path of the intents that take whatever has no topic of its own. */
export const ANY_TOPIC = 'everyday';

const MATCHES_FROM = 0.85;

const wordStems = (text: string) => new Set(wordsOf(text).map(stemOf));

/**
 * An intent scores for being of the text's sentiment class, for being about its topic, and for having an example
 * that is nearly the text. Such an example outweighs the rest, so staff can correct the parser by adding one.
 */
export function createParser(records: Intent[]): Parser {
  // An old record may lack its name, and then teaches nothing.
  const intents = records.filter((intent) => intent.active && intent.intent);
  const learned = intents.map((intent) => ({
    intent,
    path: intentPath(intent.intent),
    examples: TENSES.flatMap((tense) =>
      (intent[TENSE_FIELDS[tense].examples] ?? []).map((example) => ({ tense, stems: wordStems(example) })),
    ),
  }));
  const topicsOf = learnTopics(intents, false);
  const subjectsOf = learnTopics(intents, true);

  return (text) => {
    const sentiment = sentimentClassOf(text);
    const [topic] = topicsOf(text);
    const subjects = isAsked({ sentiment }) ? subjectsOf(text) : [];
    const words = wordStems(text);
    const keywords = stemsOf(text);

    const candidates = learned
      .map(({ intent, path, examples }): Candidate => {
        const topicFit = path === topic ? 0.25 : path === ANY_TOPIC ? 0.1 : 0;
        const fit = (intent.sentiment === sentiment ? 0.5 : 0) + topicFit;
        const likenesses = examples.map(({ stems }) => similarity(words, stems));
        const likeness = Math.max(0, ...likenesses);
        const nearest = examples[likenesses.indexOf(likeness)];
        // "How do I get to the station?" is not "How do I get to the point?"
        const matches =
          likeness >= MATCHES_FROM && nearest && countShared(keywords, nearest.stems) === keywords.size;
        return {
          intent,
          confidence: fit + (1 - fit) * likeness ** 4,
          matchedTense: matches ? nearest.tense : undefined,
        };
      })
      .sort((a, b) => b.confidence - a.confidence);

    const [best] = candidates;
    if (!best || best.confidence < 0.5)
      return { text, sentiment, intent: sentiment, confidence: 0.5, subjects, candidates };
    const { intent, confidence } = best;
    return {
      text,
      sentiment: intent.sentiment,
      intent: intent.intent,
      confidence,
      topic,
      subjects,
      best,
      candidates,
    };
  };
}

export const examplesOf = (intent: Intent) => TENSE_LISTS.flatMap((list) => intent[list] ?? []);

/** The responses of the tense whose example matched, then the general ones. */
export const responsesOf = ({ intent, matchedTense = 'default' }: Candidate) => [
  ...new Set([...(intent[TENSE_FIELDS[matchedTense].responses] ?? []), ...(intent.responses ?? [])]),
];

const similarity = (a: Set<string>, b: Set<string>) => (2 * countShared(a, b)) / (a.size + b.size || 1);

const isAsked = ({ sentiment }: Pick<Intent, 'sentiment'>) =>
  sentiment === 'question' || sentiment === 'chat';

/** Some subjects are named by small words alone. */
const SMALL_WORDS: [RegExp, string][] = [
  [/\b(say|tell)(ing)?( \w+){0,2} no\b/gi, 'refuse'],
  [/\bgood at\b/gi, 'talent'],
];

/**
 * A word speaks for a topic by the share of its examples that belong there; an example of one word counts most. What
 * people ask about they mention in many an answer that is about something else, so questions are learned by themselves.
 */
function learnTopics(intents: Intent[], asked: boolean) {
  const stemsIn = (text: string) =>
    stemsOf(SMALL_WORDS.reduce((plain, [words, meant]) => plain.replace(words, meant), text));
  // A question keeps to its point.
  const weightIn = (stems: Set<string>) => 1 / stems.size ** (asked ? 1 : 2);
  const uses = new Map<string, Map<string, number>>();
  for (const intent of intents.filter((each) => isAsked(each) === asked)) {
    const topic = intentPath(intent.intent);
    for (const stems of examplesOf(intent).map(stemsIn)) {
      for (const stem of stems) {
        const byTopic = uses.get(stem) ?? new Map<string, number>();
        uses.set(stem, byTopic.set(topic, (byTopic.get(topic) ?? 0) + weightIn(stems)));
      }
    }
  }

  return (text: string) => {
    const votes = new Map<string, number>();
    for (const stem of stemsIn(text)) {
      const byTopic = [...(uses.get(stem) ?? [])];
      const total = byTopic.reduce((sum, [, weight]) => sum + weight, 0.5);
      for (const [topic, weight] of byTopic) votes.set(topic, (votes.get(topic) ?? 0) + weight / total);
    }
    votes.delete(ANY_TOPIC);
    return [...votes]
      .filter(([, vote]) => vote >= 0.5)
      .sort(([, a], [, b]) => b - a)
      .map(([topic]) => topic);
  };
}
