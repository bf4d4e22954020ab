/*
 * Turns a map of text lines into a draft, changes one line of it, and decides what is saved. Draft
 * and stored value are compared in the form that openLines gives them, so a bare text and a list
 * of that one text count as equal.
 */
import { inWriting, isSame, mapOf } from '@/core/data/storedValues';
import { refuse, SKIP, type Verdict, write } from '../frame/Verdict';
import { isTooLong, tooLongText } from './lengthLimit';

export type LinesByKey = Record<string, string[]>;

/** A key that holds a bare text counts as holding that one line. */
export const openLines = (value: unknown): LinesByKey =>
  Object.fromEntries(
    Object.entries(mapOf(value)).map(([key, lines]) => [key, [lines].flat().map(inWriting)]),
  );

export function withLine(draft: LinesByKey, key: string, position: number, text: string): LinesByKey {
  const lines = draft[key] ?? [];
  // Writing to position 2 of a key with one line makes three lines, with an empty one between.
  const length = Math.max(lines.length, position + 1);
  return { ...draft, [key]: Array.from({ length }, (_, at) => (at === position ? text : (lines[at] ?? ''))) };
}

export function decideLines(opened: unknown, draft: LinesByKey, max?: number): Verdict {
  const stored = openLines(opened);
  if (isSame(draft, stored)) return SKIP;
  const kept = Object.entries(draft)
    .map(([key, lines]) => [key, lines.map((line) => line.trim()).filter(Boolean)] as const)
    .filter(([, lines]) => lines.length > 0);
  // Only lines that the key did not hold before are measured, so an overlong stored line does not
  // block other edits.
  const edited = kept.flatMap(([key, lines]) => lines.filter((line) => !stored[key]?.includes(line)));
  return edited.some((line) => isTooLong(line, max))
    ? refuse(tooLongText(max))
    : write(Object.fromEntries(kept));
}
