/** The queries and deeds of the texts that wait for an intent. */
import { isGone } from '@/core/data/errors/codeOf';
import type { FirebaseGateway } from '@/core/data/gateway/createGateway';
import {
  limit,
  orderBy,
  query,
  remove,
  serverTimestamp,
  update,
  type WithId,
  where,
} from '@/core/data/gateway/database';
import { READING_FIELDS } from '@/core/data/records/recognisedIntent';
import { recordReader, text, time } from '@/core/data/records/recordReader';
import type { TrainingExampleRecord } from '@/core/data/records/training';
import { isUnderstood } from '@/features/conversation/vocabulary/isUnderstood';
import { askParser, PARSER_FAILED_TEXT } from '../checks/askParser';
import { takenHere } from './holdRows';

export type TrainingText = WithId<TrainingExampleRecord>;

export const readTrainingText = recordReader<TrainingText>({
  ...READING_FIELDS,
  id: text,
  createdAt: time,
  updatedAt: time,
});

export const ALL_CLASSES = 'all';

const ofClass = (gateway: FirebaseGateway, sentiment: string, order: 'asc' | 'desc', most: number) =>
  query(gateway.trainingData(), where('sentiment', '==', sentiment), orderBy('accuracy', order), limit(most));

/** The newest texts, or those of one class from either end of their accuracies. */
export const listedTexts = (gateway: FirebaseGateway, sentiment: string, order: 'asc' | 'desc') =>
  sentiment === ALL_CLASSES
    ? query(gateway.trainingData(), orderBy('createdAt', 'desc'), limit(100))
    : ofClass(gateway, sentiment, order, 100);

export const textsToSearch = (gateway: FirebaseGateway, sentiment: string) =>
  ofClass(gateway, sentiment, 'asc', 5000);

export const weakestTextsOf = (gateway: FirebaseGateway, intent: string) =>
  query(gateway.trainingData(), where('intent', '==', intent), orderBy('accuracy'), limit(20));

export const openTextsOf = (gateway: FirebaseGateway, intent: string) =>
  query(gateway.trainingData(), where('intent', '==', intent), orderBy('accuracy', 'desc'));

/** Each text that is weaker than all before it goes to the front; the others keep their order. */
export function weakestToFront<T extends { accuracy?: number }>(texts: T[]): T[] {
  const ordered: T[] = [];
  let lowest = 1;
  for (const text of texts) {
    if (text.accuracy !== undefined && text.accuracy < lowest) {
      lowest = text.accuracy;
      ordered.unshift(text);
    } else ordered.push(text);
  }
  return ordered;
}

export function deleteText(gateway: FirebaseGateway, { id }: { id: string }) {
  takenHere.add(id);
  return remove(gateway.trainingDataItem(id));
}

export const markFalse = (gateway: FirebaseGateway, { id }: TrainingText) =>
  update(gateway.trainingDataItem(id), { accuracy: 0.1 });

/** Has the parser read the texts again. Those that it now understands go; a failure leaves its text as it was. */
export async function retrain(gateway: FirebaseGateway, texts: TrainingText[]) {
  async function readAgain({ id, text = '', intent }: TrainingText) {
    const result = await askParser(gateway, text);
    if (!result) throw new Error(PARSER_FAILED_TEXT);
    const ref = gateway.trainingDataItem(id);
    if (result.intent !== intent) takenHere.add(id);
    if (isUnderstood(result.accuracy)) await deleteText(gateway, { id });
    else await update(ref, { ...result, updatedAt: serverTimestamp(), createdAt: serverTimestamp() });
    return isUnderstood(result.accuracy);
  }

  const understood: TrainingText[] = [];
  const kept: TrainingText[] = [];
  const failures: unknown[] = [];
  const sent = texts.filter(({ text }) => text);
  await Promise.all(
    sent.map((text) =>
      readAgain(text).then(
        (isClear) => (isClear ? understood : kept).push(text),
        // Somebody may have given it to an intent meanwhile.
        (error) => isGone(error) || failures.push(error),
      ),
    ),
  );
  return { understood, failures, kept: kept.length };
}
