import { deleteField } from '@/core/data/gateway/database';
import type { ListDraft } from '@/features/editors/frame/ListDraft';

const NUMBERED = /^(pointsResponse|imageUrl)(\d+)$/;

/**
 * Points and pictures are stored by their option's number. These are the changes by which they follow their options
 * to the places that those have after the draft is saved. A new option starts without any.
 */
export function followOptions(question: object, { entries }: ListDraft): Record<string, unknown> {
  const keptRows = entries.flatMap((entry, row) => (entry.trim() ? [row] : []));
  const removals: Record<string, unknown> = {};
  const moves: Record<string, unknown> = {};

  for (const [field, value] of Object.entries(question)) {
    const [, kind, row] = NUMBERED.exec(field) ?? [];
    const place = keptRows.indexOf(Number(row));
    if (!kind || place === Number(row)) continue;
    removals[field] = deleteField();
    if (place >= 0) moves[`${kind}${place}`] = value;
  }
  return { ...removals, ...moves };
}
