/** The page of one program in the catalogue, and what a choice on it means. */
import type { ModuleEntry, ProgramEntry } from '@/core/data/catalogue/entries';
import { findByValue } from '@/core/data/catalogue/lookups';

export interface Preview {
  program: ProgramEntry;
  /** A module that was picked like a program: the page lists it and its sisters instead of the program's modules. */
  featured?: ModuleEntry;
  /** The value of the module that the person unfolded. */
  unfolded?: string;
}

export interface CatalogueChoice {
  program: ProgramEntry;
  module: ModuleEntry;
  /** Rank right behind the module. */
  leading?: string[];
}

const modulesOf = ({ value }: ProgramEntry, catalogue: readonly ModuleEntry[]) =>
  catalogue.filter(
    ({ active, category, categories }) => active && (category === value || categories?.includes(value)),
  );

export function listedModules(
  { program, featured }: Preview,
  catalogue: readonly ModuleEntry[],
): ModuleEntry[] {
  if (!featured) return modulesOf(program, catalogue);
  const sisters = featured.sisterQualities?.map((value) => findByValue(catalogue, value)) ?? [];
  return [
    featured,
    ...catalogue.filter(
      (module) => module.active && module.value !== featured.value && sisters.includes(module),
    ),
  ];
}

/** Until the person unfolds another, it is the featured module or the program's start module. */
export function expandedModule(
  { program, featured, unfolded }: Preview,
  catalogue: readonly ModuleEntry[],
): ModuleEntry | undefined {
  const module = findByValue(catalogue, unfolded ?? featured?.value ?? program.initialLevelQuality);
  return module?.active ? module : undefined;
}

/** "Activate All Modules": the expanded module leads, else the first. Nothing for a program without modules. */
export function wholeProgram(
  preview: Preview,
  catalogue: readonly ModuleEntry[],
): CatalogueChoice | undefined {
  const { program, featured } = preview;
  const all = modulesOf(program, catalogue);
  const module = expandedModule(preview, catalogue) ?? all[0];
  if (!module) return undefined;
  const leading = module.value === featured?.value ? module.sisterQualities : all.map(({ value }) => value);
  return { program, module, leading };
}
