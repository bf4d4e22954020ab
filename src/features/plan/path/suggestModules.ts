/*
 * Turns the tips of recent chats into at most two module suggestions. Mentions are looked up in
 * the catalogue, those not on offer are dropped, and the rest add up in a map keyed by catalogue
 * entry. The totals are then sorted, cut to whole per cent and filtered by rank.
 */
import type { ModuleEntry } from '@/core/data/catalogue/entries';
import { findByValue, stripValueVariant } from '@/core/data/catalogue/lookups';
import type { DialogueRecord } from '@/core/data/records/dialogue';
import type { Engagements } from '@/core/data/records/insight';
import type { UserRecord } from '@/core/data/records/user';
import { MODULE_BENCHMARK, modulePoints } from '@/features/xp/completion';

interface Suggestion {
  module: ModuleEntry;
  /** How much the recent chats point to the module, in whole per cent. */
  overlap: number;
}

const OVERLAP_FOR_A_SECOND = 30;
const TOKEN_OVERLAP = 5;

const shownOverlap = (score: number) => (score < 0 ? TOKEN_OVERLAP : Math.min(100, score));

/** The one or two modules that the tips of the recent chats point to most, of those that the person may take up. */
export function suggestModules(
  user: UserRecord,
  dialogues: readonly Pick<DialogueRecord, 'contentSelection'>[],
  catalogue: readonly ModuleEntry[],
  engagements: Engagements | undefined,
): Suggestion[] {
  const taken = [user.currentLeadershipQuality, user.todaysLeadershipQuality].map((value) =>
    stripValueVariant(value),
  );
  // Without `programs` on the user nothing is on offer, and the result is empty.
  const isOnOffer = ({ active, program, valueID }: ModuleEntry) =>
    active && user.programs?.includes(program) && !taken.includes(valueID);

  // Keyed by entry, so two spellings of a module share a total. A map keeps insertion order and
  // the sort is stable, so the module met first wins a tie.
  const scores = new Map<ModuleEntry, number>();
  for (const content of dialogues.flatMap(({ contentSelection }) => contentSelection ?? [])) {
    for (const value of content.leadership_quality ?? []) {
      const module = findByValue(catalogue, value);
      if (!module || !isOnOffer(module)) continue;
      const isMastered = modulePoints(engagements, module.value) >= MODULE_BENCHMARK;
      // A mention adds 1 plus its overlap: 50 gives 51. A mastered module is set back to 1 at each
      // mention, so it can't climb by repetition.
      scores.set(module, isMastered ? 1 : (scores.get(module) ?? 0) + 1 + (content.overlap_length ?? 0));
    }
  }

  // The score is truncated before the threshold is applied: 29.5 + 1 = 30.5 becomes 30, which is
  // not above 30, so no second module is shown.
  return [...scores]
    .sort(([, a], [, b]) => b - a)
    .map(([module, score]) => ({ module, overlap: shownOverlap(Math.trunc(score)) }))
    .filter(({ overlap }, rank) => rank === 0 || (rank === 1 && overlap > OVERLAP_FOR_A_SECOND));
}
