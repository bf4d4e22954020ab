import { createHash } from 'node:crypto';
import { sentencesIn } from '../sentencesIn';
import { type Marks, marksOf } from './marks';
import { SUBJECTS } from './weights';

export interface Lesson {
  subject: number;
  marks: Marks;
}

/** What the reader learns from, as it sees it. */
export const loadLessons = (): Lesson[] =>
  SUBJECTS.flatMap((name, subject) =>
    sentencesIn(`concern/sentences/${name}`).map((text) => ({ subject, marks: marksOf(text) })),
  );

/** Changes with the sentences, and with the way in which the reader sees them. */
export function checksumOf(lessons: Lesson[]): string {
  const hash = createHash('sha256');
  for (const { subject, marks } of lessons) hash.update(`${subject}:${marks.places};`);
  return hash.digest('hex');
}
