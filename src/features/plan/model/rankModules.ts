import type { ModuleEntry } from '@/core/data/catalogue/entries';
import { findByValue } from '@/core/data/catalogue/lookups';
import { SLOT_FIELDS } from '@/core/data/user/planFields';

/**
 * A plan's modules from candidates in order of rank: the main module and at most `slots` more. Each is spelled as
 * the catalogue spells it, so that "k" and "k.m" do not take two slots; one that the catalogue lacks stays as it is.
 */
export function rankModules(
  candidates: readonly (string | undefined)[],
  catalogue: readonly ModuleEntry[],
  slots = SLOT_FIELDS.length,
): string[] {
  const values = candidates.flatMap((value) => (findByValue(catalogue, value)?.value ?? value) || []);
  return [...new Set(values)].slice(0, 1 + slots);
}
