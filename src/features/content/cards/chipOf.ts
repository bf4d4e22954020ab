import type { CatalogueLists } from '@/core/data/catalogue/entries';
import { findByValue } from '@/core/data/catalogue/lookups';
import type { ContentRecord } from '@/core/data/records/content';

/** What an item's avatar shows: the host's module, else the item's only module, else its program. */
export function chipOf(content: ContentRecord, lists: CatalogueLists, overWriteQualityValue = '') {
  const { leadership_quality: modules = [], leadership_category: program } = content;
  const module =
    overWriteQualityValue.length > 3 ? overWriteQualityValue : modules.length === 1 && modules[0];
  return module
    ? { item: module, dict: lists.leadershipQualities, textBlock: 'Module' }
    : { item: program, dict: lists.leadershipCategories, textBlock: 'Program' };
}

/** The entry on a card's ribbon: the person's module where the item has it, else any of its modules, else its program. */
export function ribbonEntry(
  content: ContentRecord,
  lists: CatalogueLists,
  currentModule: string,
  chance: number,
) {
  const { leadership_quality: modules = [], leadership_category: program } = content;
  if (modules.length === 0) return findByValue(lists.leadershipCategories, program);
  const module = modules.includes(currentModule)
    ? currentModule
    : modules[Math.floor(chance * modules.length)];
  return findByValue(lists.leadershipQualities, module);
}
