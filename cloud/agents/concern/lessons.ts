import { createHash } from 'node:crypto';
import { readFileSync } from 'node:fs';
import { inCloudFolder } from '@cloud/core/inCloudFolder';
import { type Marks, marksOf } from './marks';
import { SUBJECTS } from './weights';

export interface Lesson {
  subject: number;
  marks: Marks;
}

/** One a line. */
export const sentencesIn = (file: string): string[] =>
  readFileSync(inCloudFolder(`agents/concern/${file}.txt`), 'utf8')
    .split(/\r?\n/)
    .filter(Boolean);

/** What the reader learns from, as it sees it. */
export const loadLessons = (): Lesson[] =>
  SUBJECTS.flatMap((name, subject) =>
    sentencesIn(`sentences/${name}`).map((text) => ({ subject, marks: marksOf(text) })),
  );

/** Changes with the sentences, and with the way in which the reader sees them. */
export function checksumOf(lessons: Lesson[]): string {
  const hash = createHash('sha256');
  for (const { subject, marks } of lessons) hash.update(`${subject}:${marks.places};`);
  return hash.digest('hex');
}
