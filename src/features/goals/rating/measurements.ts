import { getCache, setCache } from '@/core/data/cache';
import type { FirebaseGateway } from '@/core/data/gateway/createGateway';
import { batch } from '@/core/data/gateway/database';
import type { SessionUser } from '@/core/data/records/user';
import { type Measurement, writeMeasurement } from '@/core/data/user/writeMeasurement';
import { noteChoice } from '@/features/diary/noteChoice';

/** What is rated: a module, the vision or a goal. */
export interface Subject {
  key: string;
  text: string | undefined;
  question: string;
}

const SATISFACTION_STATEMENTS = [
  [90, 'I am extremely satisfied with: '],
  [70, 'I am doing well with: '],
  [55, 'It is kind of okay with: '],
  [35, 'I should improve: '],
  [20, 'I am challenged with: '],
  [0, 'I am very disappointed with: '],
] as const;

const SATISFACTION = { scale: '100%', measure: 'satisfaction' } as const;
const REMEMBERED_MINUTES = 600;
const utteranceClass = 'utter_ask_assessment';

const cacheKey = (uid: string, key: string) => `newAssess_goals_${key}_${uid}`;

export function ratingOf(userId: string, { key, text, question }: Subject, value: number): Measurement {
  return { ...SATISFACTION, userId, key, value, question, response: text, category: 'goals', type: 'scale' };
}

/** The rating of a module or the vision that was given on this device in the last hours. */
export function recentRating(uid: string, key: string): number | undefined {
  const { cacheData, isCacheExpired } = getCache<number>(cacheKey(uid, key));
  return isCacheExpired ? undefined : cacheData || undefined;
}

/** Stores the day's rating of a module or the vision, and tells the diary. */
export async function saveRating(
  gateway: FirebaseGateway,
  user: SessionUser,
  subject: Subject,
  value: number,
): Promise<void> {
  const written = batch(gateway, (writes) =>
    writeMeasurement(gateway, writes, ratingOf(user.uid, subject, value)),
  );
  const remember = (rating = 0) => setCache(cacheKey(user.uid, subject.key), rating, REMEMBERED_MINUTES);
  const standing = recentRating(user.uid, subject.key);
  remember(value);
  written.catch(() => remember(standing));
  const [, opening = ''] = SATISFACTION_STATEMENTS.find(([from]) => value >= from) ?? [];
  noteChoice(gateway, user, {
    question: subject.question,
    answer: opening + (subject.text ?? ''),
    utteranceClass,
  });
  await written;
}

/** Stores the day's note on a module or the vision, and tells the diary. */
export async function saveNote(
  gateway: FirebaseGateway,
  user: SessionUser,
  { key, text = '' }: Omit<Subject, 'question'>,
  comment: string,
): Promise<void> {
  const note = { ...SATISFACTION, userId: user.uid, key, comment, messageId: key };
  const written = batch(gateway, (writes) => writeMeasurement(gateway, writes, note));
  noteChoice(gateway, user, { question: `What is the status of: ${text}`, answer: comment, utteranceClass });
  await written;
}
