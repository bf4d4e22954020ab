import type { ModuleEntry } from '@/core/data/catalogue/entries';
import { findByValue, stripValueVariant } from '@/core/data/catalogue/lookups';
import type { Engagements } from '@/core/data/records/insight';

/** The points that count as a fully worked module. */
export const MODULE_BENCHMARK = 400;

/** Points are kept by a module's base key, so all its variants share them. */
export const modulePoints = (engagements: Engagements | undefined, module: string): number =>
  engagements?.leadership_quality?.[stripValueVariant(module)]?.points ?? 0;

/** How far a person has come with a module, in whole per cent from 0 to 100. */
export const moduleCompletion = (
  engagements: Engagements | undefined,
  module: string,
  benchmark = MODULE_BENCHMARK,
): number => Math.min(100, Math.max(0, Math.round((modulePoints(engagements, module) * 100) / benchmark)));

/**
 * By falling points; of two equal ones the later entry comes first. A content may also be filed under modules of other
 * editions, which this catalogue can't name, so they count for nothing here.
 */
export const strongestModules = (
  engagements: Engagements | undefined,
  catalogue: readonly ModuleEntry[],
  count: number,
) =>
  Object.entries(engagements?.leadership_quality ?? {})
    .flatMap(([module, { points = 0 }]) => {
      const { text: label, backgroundColor: color } = findByValue(catalogue, module) ?? {};
      return label ? [{ module, points, label, color }] : [];
    })
    .sort((a, b) => a.points - b.points)
    .slice(-count)
    .reverse();

/** Nothing for a module that has not been begun. */
export function completionLabel(completion: number, whenComplete = 'Advanced Level'): string | undefined {
  if (completion <= 0) return undefined;
  return completion > 99 ? whenComplete : `${completion}% completed`;
}

const LEAST_PROGRAM_BENCHMARK = 600;

/** How far a person has come with a program, in whole per cent. The strongest program may raise the bar. */
export function programCompletion(engagements: Engagements | undefined, program = ''): number {
  const strongest = engagements?.['1stRank']?.leadership_category?.points ?? 0;
  const points = engagements?.leadership_category?.[program]?.points ?? 0;
  return Math.round((points / Math.max(LEAST_PROGRAM_BENCHMARK, strongest)) * 100);
}
