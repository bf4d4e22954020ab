import { cutText } from '@/core/data/cutText';

export const MS_PER_LETTER = 10;
const LONG_SENTENCE = 400;
const SHORTEST_SPOKEN_PART = 60;
const BREATH_MS = 1000;

/** Of a very long sentence only the beginning is spoken, up to a full stop where there is one. */
export function spokenPart(sentence: string): string {
  if (sentence.length < LONG_SENTENCE) return sentence;
  const beginning = cutText(sentence, LONG_SENTENCE);
  const fullStop = beginning.lastIndexOf('. ');
  return fullStop > SHORTEST_SPOKEN_PART ? beginning.slice(0, fullStop) : beginning;
}

/** The time to hear a sentence, or to read it. Nothing else keeps two spoken sentences apart. */
export function pauseAfter(sentence: string, muted: boolean): number {
  const readingPace = sentence.length < LONG_SENTENCE ? 30 : 20;
  return spokenPart(sentence).length * (muted ? readingPace : 60) + BREATH_MS;
}

export interface TypingStep {
  /** Milliseconds after the message is first drawn. */
  at: number;
  kind: 'start' | 'complete';
  index: number;
}

/** All that happens while a message is typed, in order. */
export function typingSchedule(sentences: string[], muted: boolean): TypingStep[] {
  const steps: TypingStep[] = [];
  let start = 0;
  for (const [index, sentence] of sentences.entries()) {
    const add = (kind: TypingStep['kind'], letters: number) =>
      steps.push({ at: start + letters * MS_PER_LETTER, kind, index });
    const isLast = index === sentences.length - 1;
    const typed = isLast ? sentence.length : spokenPart(sentence).length;

    add('start', 0);
    add('complete', typed);
    start += pauseAfter(sentence, muted);
  }
  return steps;
}
