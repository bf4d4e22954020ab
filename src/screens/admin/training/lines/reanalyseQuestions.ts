import type { FirebaseGateway } from '@/core/data/gateway/createGateway';
import { arrayUnion, serverTimestamp, update } from '@/core/data/gateway/database';
import { now } from '@/core/platform/clock';
import { intentPath } from '@/features/conversation/vocabulary/intentName';
import { isUnderstood } from '@/features/conversation/vocabulary/isUnderstood';
import { PARSER_FAILED_TEXT, parserReply } from '../checks/askParser';
import { type Line, type LineFields, lineText } from './Line';

const FRESH_FOR_MS = 6 * 60 * 60 * 1000;
/** A run that is told to stop goes on until so many lines have got intents. */
const LEAST_FOLLOWED_UP = 3;

const isDue = (line: LineFields) =>
  lineText(line).length > 1 &&
  (!line.nlu?.topic || (line.updatedAt?.toMillis?.() ?? 0) < now().getTime() - FRESH_FOR_MS);

/** The intents of the answers that a question on this topic follows up. */
export function answerIntentsOf(topic: string, confidence: number, mood: LineFields['sentiment']): string[] {
  const hasPath = topic.replace(/inform_|question_|request_/g, '').includes('_');
  if (!hasPath || !isUnderstood(confidence)) return [];
  const kind = mood === 'negative' ? 'challenge' : mood === 'positive' ? 'sentiment' : 'activity';
  return [kind, 'indicator'].map((name) => `inform_${name}_${intentPath(topic)}`);
}

interface Run {
  /** The lines follow up their intents in any module. */
  asIntent?: boolean;
  isStopped?(): boolean;
}

/** Has the parser read the lines that are due, one by one, and stores its readings. Gives their number. */
export async function reanalyseQuestions(
  gateway: FirebaseGateway,
  lines: Line[],
  { asIntent, isStopped }: Run,
) {
  let analysed = 0;
  let followedUp = 0;
  for (const line of lines.filter(isDue)) {
    if (followedUp >= LEAST_FOLLOWED_UP && isStopped?.()) break;
    const reply = await parserReply(gateway, lineText(line));
    if (reply === undefined) throw new Error(`${PARSER_FAILED_TEXT} Lines analysed: ${analysed}`);

    const { name: intent = 'none', confidence: intentAcc = 0 } = reply?.intent ?? {};
    const response = reply?.response_selector?.[intent]?.response;
    const topic = response?.intent_response_key?.replace(`${intent}/`, '') || 'none';
    const topicAcc = response?.confidence ?? 0;
    const intents = answerIntentsOf(topic, topicAcc, line.sentiment);
    await update(line.ref, {
      updatedAt: serverTimestamp(),
      // A topic that is known outlasts a reading that finds no class.
      nlu: reply || !line.nlu?.topic ? { intent, intentAcc, topic, topicAcc } : undefined,
      ...(intents.length > 0 && { intents: arrayUnion(...intents) }),
      ...(asIntent && { leadership: arrayUnion('asIntent'), category: arrayUnion('asIntent') }),
    });
    analysed += 1;
    if (intents.length > 0) followedUp += 1;
  }
  return analysed;
}
