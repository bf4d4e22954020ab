/** How the content manager files its items: in groups of rows. */

import type { ModuleEntry, ProgramEntry } from '@/core/data/catalogue/entries';
import { findByValue, stripValueVariant } from '@/core/data/catalogue/lookups';
import { PUBLIC_EDITION } from '@/core/data/catalogue/publicEdition';
import { fitList } from '@/core/data/gateway/fitList';
import { countsAsFilled } from '@/core/data/storedText';
import { textsIn } from '@/core/data/storedValues';
import type { ContentItem } from '@/features/content/ContentItem';
import { modulesOf } from '../ownCatalogue';

export type Rows = Map<string, ContentItem[]>;
export type Groups = Map<string, Rows>;

export const QUOTES = 'Quotes';
export const NO_MODULE = 'undefined';
const PAGE_SIZE = 10;

/** The programs that can take articles: those of the creator's own editions, then the public ones by their id. */
export function offeredPrograms(programs: ProgramEntry[]): ProgramEntry[] {
  const active = programs.filter(({ active, value }) => active === true && value !== 'default');
  const isPublic = ({ program }: ProgramEntry) => program === PUBLIC_EDITION;
  return [
    ...active.filter((program) => !isPublic(program)),
    ...active.filter(isPublic).sort((a, b) => (a.cid < b.cid ? -1 : 1)),
  ];
}

/** Where one page will not do, the first holds none of the public programs. */
export function pagesOf(programs: ProgramEntry[]): ProgramEntry[][] {
  if (programs.length <= PAGE_SIZE) return [programs];
  const first = programs.filter(({ program }) => program !== PUBLIC_EDITION).slice(0, PAGE_SIZE);
  const others = programs.filter((program) => !first.includes(program));
  const pages = first.length > 0 ? [first] : [];
  while (others.length > 0) pages.push(others.splice(0, PAGE_SIZE));
  return pages;
}

function entryOf<V>(map: Map<string, V>, key: string, empty: V): V {
  if (!map.has(key)) map.set(key, empty);
  return map.get(key) as V;
}

/** By program and module. `items` come by title, descending; a row reads its program's own ones first, ascending. */
export function groupContents(
  items: ContentItem[],
  programs: ProgramEntry[],
  modules: ModuleEntry[],
): Groups {
  const groups: Groups = new Map();
  const rowsOf = (group: string) => entryOf(groups, group, new Map() as Rows);
  const row = (group: string, key: string) => entryOf(rowsOf(group), key, []);

  for (const program of programs) {
    for (const key of [QUOTES, ...modulesOf(modules, program).map(({ valueID }) => valueID)])
      row(program.value, key);
  }
  for (const item of items) {
    const { leadership_category: home = '', category, title } = item;
    if (!title || !programs.some(({ value }) => value === home)) continue;
    const keys = new Set(stripValueVariant(textsIn(item.leadership_quality)));

    if (category === 'quotes') row(home, QUOTES).push(item);
    if (category !== 'tips') continue;
    if (keys.size === 0) row(home, NO_MODULE).push(item);
    for (const key of keys) {
      const program = findByValue(modules, key)?.category;
      if (countsAsFilled(program) && program !== home) row(program, key).push(item);
      else row(home, key).unshift(item);
    }
  }
  return groups;
}

/** The items that carry an intent, under each of their labels. The intent's own row is the first. */
export function rowsByLabel(items: ContentItem[], intent: string): Rows {
  const rows: Rows = new Map([[intent, []]]);
  for (const item of items.filter(({ title }) => title)) {
    for (const label of textsIn(item.utteranceClass)) entryOf(rows, label, []).push(item);
  }
  return rows;
}

/** The labels that go along with an intent, those of more than two items first. */
export function coLabels(rows: Rows, intent: string): string[] {
  const others = [...rows.keys()].filter((label) => label !== intent);
  const isCommon = (label: string) => (rows.get(label)?.length ?? 0) > 2;
  return fitList([...others.filter(isCommon).reverse(), ...others.filter((label) => !isCommon(label))]);
}
