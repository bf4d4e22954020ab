import { matchesValueVariant } from '@/core/data/catalogue/lookups';
import type { DialogueRecord } from '@/core/data/records/dialogue';

/** The tips on a module that these dialogues (newest first) proposed, each once, the earliest first. */
export function recentContentIds(
  dialogues: Pick<DialogueRecord, 'contentSelection'>[],
  module: string,
): string[] {
  const ids = dialogues
    .flatMap(({ contentSelection = [] }) => contentSelection)
    .filter(({ leadership_quality }) => matchesValueVariant(module, leadership_quality))
    .flatMap(({ contentId }) => contentId || []);
  return [...new Set(ids)].reverse();
}
