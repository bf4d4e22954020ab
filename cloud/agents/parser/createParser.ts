import type { Plain } from '@cloud/core/Reader';
import type { IntentRecord, Tense } from '@/core/data/records/training';
import { intentPath } from '@/features/conversation/vocabulary/intentName';
import { TENSE_FIELDS, TENSE_LISTS, TENSES } from '@/features/conversation/vocabulary/tenses';
import { learnKinds } from './learnKinds';
import { sentimentClassOf } from './sentimentClassOf';
import { countShared, stemsOf, wordStems } from './words';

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
  /** What the text is about if it is a question, the likeliest topic first. */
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
/** Where no more than this tells two subjects apart, both fit. */
const FITS_WITHIN = 1;

/** Whether it asks for an answer or for advice. */
export const asksMentor = ({ sentiment }: Pick<Intent, 'sentiment'>) =>
  sentiment === 'question' || sentiment === 'chat';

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
  // What people ask about they mention in many an answer that is about something else.
  const topicOf = learnTopics(intents.filter(({ sentiment }) => sentiment !== 'question'));
  const subjectsOf = learnSubjects(intents.filter(asksMentor));

  return (text) => {
    const sentiment = sentimentClassOf(text);
    const topic = topicOf(text);
    const subjects = subjectsOf(text);
    const words = wordStems(text);

    const candidates = learned
      .map(({ intent, path, examples }): Candidate => {
        const topicFit = path === topic ? 0.25 : path === ANY_TOPIC ? 0.1 : 0;
        const fit = (intent.sentiment === sentiment ? 0.5 : 0) + topicFit;
        const likenesses = examples.map(({ stems }) => similarity(words, stems));
        const likeness = Math.max(0, ...likenesses);
        const matchedTense =
          likeness >= MATCHES_FROM ? examples[likenesses.indexOf(likeness)]?.tense : undefined;
        return { intent, confidence: fit + (1 - fit) * likeness ** 4, matchedTense };
      })
      .sort((a, b) => b.confidence - a.confidence);

    const [best] = candidates;
    const seen = { text, subjects, candidates };
    if (!best || best.confidence < 0.5) return { ...seen, sentiment, intent: sentiment, confidence: 0.5 };
    const { intent, confidence } = best;
    return { ...seen, sentiment: intent.sentiment, intent: intent.intent, confidence, topic, best };
  };
}

export const examplesOf = (intent: Intent) => TENSE_LISTS.flatMap((list) => intent[list] ?? []);

/** The responses of the tense whose example matched, then the general ones. */
export const responsesOf = ({ intent, matchedTense = 'default' }: Candidate) => [
  ...new Set([...(intent[TENSE_FIELDS[matchedTense].responses] ?? []), ...(intent.responses ?? [])]),
];

const similarity = (a: Set<string>, b: Set<string>) => (2 * countShared(a, b)) / (a.size + b.size || 1);

/** A word speaks for a topic by the share of its examples that belong there; an example of one word counts most. */
function learnTopics(intents: Intent[]) {
  const uses = new Map<string, Map<string, number>>();
  for (const intent of intents) {
    const topic = intentPath(intent.intent);
    for (const stems of examplesOf(intent).map(stemsOf)) {
      for (const stem of stems) {
        const byTopic = uses.get(stem) ?? new Map<string, number>();
        uses.set(stem, byTopic.set(topic, (byTopic.get(topic) ?? 0) + 1 / stems.size ** 2));
      }
    }
  }

  return (text: string) => {
    const votes = new Map<string, number>();
    for (const stem of stemsOf(text)) {
      const byTopic = [...(uses.get(stem) ?? [])];
      const total = byTopic.reduce((sum, [, weight]) => sum + weight, 0.5);
      for (const [topic, weight] of byTopic) votes.set(topic, (votes.get(topic) ?? 0) + weight / total);
    }
    votes.delete(ANY_TOPIC);
    const [topic, vote = 0] = [...votes].sort(([, a], [, b]) => b - a)[0] ?? [];
    return vote >= 0.5 ? topic : undefined;
  };
}

function learnSubjects(questions: Intent[]) {
  const weigh = learnKinds(
    questions.flatMap((intent) =>
      examplesOf(intent).map((text) => ({ kind: intentPath(intent.intent), text })),
    ),
    stemsOf,
  );

  return (text: string) => {
    const weights = weigh(text);
    const most = Math.max(...weights.values());
    return [...weights]
      .filter(([, weight]) => weight > (weights.get(ANY_TOPIC) ?? 0) && weight >= most - FITS_WITHIN)
      .sort(([, a], [, b]) => b - a)
      .map(([subject]) => subject);
  };
}
