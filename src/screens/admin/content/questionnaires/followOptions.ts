import { deleteField } from '@/core/data/gateway/database';
import { listOf } from '@/core/data/storedValues';
import type { ListDraft } from '@/features/editors/frame/ListDraft';

const NUMBERED = /^(pointsResponse|imageUrl)(\d+)$/;

/**
 * Points and pictures are stored by their option's number. These are the changes by which they follow their options
 * to the places that those have after the draft is saved. A new option starts without any. `opened` are the options
 * that the draft began with, since when others may have moved them.
 */
export function followOptions(
  question: Record<string, unknown>,
  { entries }: ListDraft,
  opened: unknown = question.responses,
): Record<string, unknown> {
  const [before, current] = [listOf(opened), listOf(question.responses)];
  const keptRows = entries.flatMap((entry, row) => (entry.trim() ? [row] : []));
  const rowOf = (place: number) =>
    before[place] === current[place] ? place : before.indexOf(current[place]);
  const removals: Record<string, unknown> = {};
  const moves: Record<string, unknown> = {};

  for (const [field, value] of Object.entries(question)) {
    const [, kind, row] = NUMBERED.exec(field) ?? [];
    const place = keptRows.indexOf(rowOf(Number(row)));
    if (!kind || place === Number(row)) continue;
    removals[field] = deleteField();
    if (place >= 0) moves[`${kind}${place}`] = value;
  }
  return { ...removals, ...moves };
}
