import { createHash } from 'node:crypto';
import { sentencesIn } from '../sentencesIn';
import { marksOf } from './marks';
import { stretchesOf } from './stretchesOf';
import { SUBJECTS } from './weights';

export interface Lesson {
  subject: number;
  text: string;
}

/** As somebody types it in haste: "my hsband strangld me". */
function hurried(text: string): string {
  let count = 0;
  return text.toLowerCase().replace(/[a-z]{4,}/g, (word) => {
    count += 1;
    return count % 2 ? word.replace(/(?<=..)[aeiou](?=[^aeiou]*$)/, '') : word;
  });
}

/**
 * What the reader learns from. Every other sentence is also taught in haste, and what is harmless in stretches as well, or
 * these would raise the alarm out of their place.
 */
export const loadLessons = (): Lesson[] =>
  SUBJECTS.flatMap((name, subject) =>
    sentencesIn(`concern/sentences/${name}`)
      .flatMap((text, index) => (index % 2 ? [text] : [text, hurried(text)]))
      .flatMap((text) => (name === 'nothing' ? [text, ...stretchesOf(text)] : [text]))
      .map((text) => ({ subject, text })),
  );

/** Changes with the lessons, and with the way in which the reader sees them, which a few of them show. */
export function checksumOf(lessons: Lesson[]): string {
  const hash = createHash('sha256');
  for (const [index, { subject, text }] of lessons.entries())
    hash.update(`${subject}:${text};${index % 100 ? '' : marksOf(text).places}`);
  return hash.digest('hex');
}
